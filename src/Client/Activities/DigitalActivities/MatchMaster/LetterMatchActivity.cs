using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.General;
using Templates = Client.Assets.Activities.DigitalActivities.LetterMatch.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>Each letter is dragged to its big or small partner. No two have the same colour, so only their shapes tell.</summary>
public sealed class LetterMatchActivity(ActivitySequence activity) : MatchMasterActivity(WordListActivityData.DefaultWordListActivityData, activity)
{
    private const string Alphabet = "abcdefghijklmnopqrstuvwxyz";
    private const float MaxFontSize = 7;
    private const float CaptilizeChance = 0.5f;

    private static readonly Color[] PossibleColors =
        [.. new[] { "#000000", "#808080", "#4842F4", "#20B2AA", "#9828C1", "#AF1313", "#32CD32", "#FF9933" }.Select(Color.FromHex)];

    private List<Color> _freeColors = [.. PossibleColors];

    protected override string Title => "Match Master Letters";

    protected override object ReadyScreenPrefabKey => Templates.LetterMatchReadyScreen;

    protected override IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        // A big I looks like a small l, so one of the two stays out.
        var left = Rand.NextBool(0.5f) ? 'i' : 'l';
        vocabDataRetrieved([.. Alphabet.Where(letter => letter != left).Select(static letter => new VocabPhysicalData($"{letter}", null, null))]);
        yield break;
    }

    protected override void Dress(VocabPhysicalData item, VocabPhysical tile, VocabPhysical card)
    {
        var (big, small) = Rand.NextBool(CaptilizeChance) ? (card, tile) : (tile, card);
        big.SetText(item.Text.ToUpperInvariant(), Rand.PopRandom(_freeColors), MaxFontSize);
        small.SetText(item.Text, Rand.PopRandom(_freeColors), MaxFontSize);
    }

    protected override void ClearAndReset()
    {
        base.ClearAndReset();
        _freeColors = [.. PossibleColors];
    }
}
