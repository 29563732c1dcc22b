/*
 * Supplies the letters, cases and colours for the match master rounds, while the base class runs
 * the rounds, the dragging and the checking. GetVocabPhysicalData hands over the alphabet without
 * pictures or audio. For each row InitRowData picks the side that is upper-case, and
 * CreateVocabPhysical then builds the three tiles of the row from that choice. The colours given
 * out are remembered until ClearAndReset ends the round.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using Looks = Client.Assets.Activities.Common.UI;
using Templates = Client.Assets.Activities.DigitalActivities.LetterMatch.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>A game in which each letter is dragged to its upper-case or lower-case form. All colours differ, so they give no hint.</summary>
public sealed class LetterMatchActivity(WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementRegister)
    : MatchMasterActivity(activityData, activity, learningElementRegister)
{
    private const string Alpha = "abcdefghijklmnopqrstuvwxyz";

    /// <summary>The brightness of a letter's outline as a share of the letter's own.</summary>
    private const float OutlineShade = 0.5f;

    private const float OutlineWidth = 0.03f;

    /// <summary>The outline of a black letter, which has no darker shade.</summary>
    private static readonly Color BlackLetterOutline = Color.FromHex("#A9B4D0");

    private static readonly List<Color> PossibleColors =
    [
        Color.Black, new Color(0.5f, 0.5f, 0.5f), Color.FromHex("#4842F4"), Color.FromHex("#20B2AA"),
        Color.FromHex("#9828C1"), Color.FromHex("#AF1313"), Color.FromHex("#32CD32"), Color.FromHex("#FF9933"),
    ];

    /// <summary>
    /// Colours given out in the current round. The largest round has three rows with two coloured
    /// letters each, so it needs six of the eight entries in PossibleColors.
    /// </summary>
    private readonly List<Color> _usedColors = [];
    private Sprite _transparentPlaceHolder = null!;
    private bool _capitalizeTarget;

    protected override string Title => "Match Master Letters";

    protected override object ReadyScreenPrefabKey => Templates.LetterMatchReadyScreen;

    protected override IEnumerator LoadAllContent()
    {
        var transparent = Asset.LoadAsync<Sprite>(Looks.Transparent, this);
        yield return transparent;
        _transparentPlaceHolder = transparent.Value;
        yield return base.LoadAllContent();
    }

    protected override IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        vocabDataRetrieved([.. Alpha.Select(static letter => new VocabPhysicalData($"{letter}", null, null))]);
        yield break;
    }

    protected override void InitRowData() => _capitalizeTarget = Rand.NextBool(LetterMatchActivitySettings.CaptilizeChance);

    protected override VocabPhysical CreateVocabPhysical(
        VocabPhysical masterPhysical, string text, Sprite? sprite, AudioClip? audioClip, VocabTileType vocabTileType)
    {
        var tile = base.CreateVocabPhysical(masterPhysical, text, sprite, audioClip, vocabTileType);
        // Letters come without a picture, so the renderer is switched off for each tile type and
        // the transparent sprite replaces the null one.
        tile.Layout.SpriteRenderer.Enabled = false;
        tile.Sprite = _transparentPlaceHolder;
        if (vocabTileType == VocabTileType.EmptyPlaceholder)
            return tile;
        // The card is upper-case if the flag is true, and the dragged tile if it is false, so a
        // row always shows both cases. For a Selectable tile with the flag false, false == false
        // gives true, and "a" becomes "A".
        var isCapital = _capitalizeTarget == (vocabTileType == VocabTileType.Target);
        var colour = GetRandomColor();
        tile.SetText(isCapital ? text.ToUpperInvariant() : text, colour, LetterMatchActivitySettings.MaxFontSize);
        AddOutline(tile.GetTypesetObject()!, colour);
        return tile;
    }

    protected override void ClearAndReset()
    {
        base.ClearAndReset();
        // Frees the palette for the next round. Two rounds of two rows already take 4 + 4 = 8
        // colours, which is all of them.
        _usedColors.Clear();
    }

    /// <summary>Draws an edge in a darker shade, without which green and orange letters would be too faint on white.</summary>
    private static void AddOutline(WorldText label, Color colour)
    {
        // Halves each channel, so a grey of 0.5 gets an edge of 0.25. Black would stay at 0, hence
        // the fixed colour in the next step.
        var darker = new Color(colour.R * OutlineShade, colour.G * OutlineShade, colour.B * OutlineShade);
        label.OutlineColor = colour == Color.Black ? BlackLetterOutline : darker;
        label.OutlineWidth = OutlineWidth;
    }

    private Color GetRandomColor()
    {
        var color = Rand.RandomItem(PossibleColors, _usedColors);
        _usedColors.Add(color);
        return color;
    }
}
