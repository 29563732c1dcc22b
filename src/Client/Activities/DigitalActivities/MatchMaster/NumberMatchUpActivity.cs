/*
 * Supplies numerals and pictures of dots for the match master rounds, which the base class runs.
 * LoadAllContent fills two asset loaders, GetVocabPhysicalData turns the numerals into items, and
 * CreateVocabPhysical swaps the word on each card for dots.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Templates = Client.Assets.Activities.DigitalActivities.NumberMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>A game in which each numeral is dragged to the same number of dots.</summary>
public sealed class NumberMatchUpActivity(WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementRegister)
    : MatchMasterActivity(activityData, activity, learningElementRegister)
{
    private readonly NumbersAssetLoader _numbersAssetLoader = new();
    private readonly NumbersMatchAssetLoader _numbersMatchAssetLoader = new();

    protected override string Title => "Match Master Numbers";

    protected override object ReadyScreenPrefabKey => Templates.NumberMatchUpReadyScreen;

    protected override IEnumerator LoadAllContent()
    {
        // The loaders must be filled before the base method runs, because that method calls
        // GetVocabPhysicalData, which reads the sprites and clips of the numerals.
        yield return _numbersAssetLoader.LoadNumbersAudio(this, NumberMatchActivitySettings.MaxNumbers);
        yield return _numbersAssetLoader.LoadNumbersGraphics(this, NumberMatchActivitySettings.MaxNumbers);
        yield return _numbersMatchAssetLoader.LoadDominosGraphics(this, NumberMatchActivitySettings.MaxNumbers);
        yield return base.LoadAllContent();
    }

    protected override IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        vocabDataRetrieved([.. Enumerable.Range(1, NumberMatchActivitySettings.MaxNumbers).Select(
            number => new VocabPhysicalData($"{number}", _numbersAssetLoader.GetNumberSprite(number), _numbersAssetLoader.GetNumberAudio(number)))]);
        yield break;
    }

    protected override VocabPhysical CreateVocabPhysical(
        VocabPhysical masterPhysical, string text, Sprite? sprite, AudioClip? audioClip, VocabTileType vocabTileType)
    {
        var tile = base.CreateVocabPhysical(masterPhysical, text, sprite, audioClip, vocabTileType);
        // Tiles and slots keep the numeral that the base class gave them. Only the card changes.
        if (vocabTileType != VocabTileType.Target)
            return tile;
        // The base class switches the renderer off for cards, as they normally show text, so it
        // has to be switched on again for the dots.
        tile.Layout.SpriteRenderer.Enabled = true;
        // The item's text is the number itself, so "7" is parsed to 7 and gives the picture with
        // seven dots.
        tile.Sprite = _numbersMatchAssetLoader.GetDominosSprite(int.Parse(text, CultureInfo.InvariantCulture));
        tile.GetTypesetObject()!.Text = "";
        return tile;
    }
}
