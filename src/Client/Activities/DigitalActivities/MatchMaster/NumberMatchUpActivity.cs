using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Dots = Client.Assets.Activities.DigitalActivities.NumberMatchUp.Dots;
using Templates = Client.Assets.Activities.DigitalActivities.NumberMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>Each numeral is dragged to as many dots.</summary>
public sealed class NumberMatchUpActivity(ActivitySequence activity) : MatchMasterActivity(WordListActivityData.DefaultWordListActivityData, activity)
{
    private const int MaxNumbers = 15;

    private Dictionary<Dots, Sprite> _dots = [];

    protected override string Title => "Match Master Numbers";

    protected override object ReadyScreenPrefabKey => Templates.NumberMatchUpReadyScreen;

    protected override IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        var numbers = new NumbersAssetLoader();
        var dots = Asset.LoadGroupAsync<Sprite, Dots>(this);
        yield return numbers.LoadNumbersAudio(this, MaxNumbers);
        yield return numbers.LoadNumbersGraphics(this, MaxNumbers);
        yield return dots;
        _dots = dots.Value;
        vocabDataRetrieved([.. Enumerable.Range(1, MaxNumbers)
            .Select(n => new VocabPhysicalData($"{n}", numbers.GetNumberSprite(n), numbers.GetNumberAudio(n)))]);
    }

    protected override void Dress(VocabPhysicalData item, VocabPhysical tile, VocabPhysical card)
    {
        tile.Sprite = item.Sprite;
        card.Sprite = _dots[Enum.Parse<Dots>("Dot" + item.Text)];
    }
}
