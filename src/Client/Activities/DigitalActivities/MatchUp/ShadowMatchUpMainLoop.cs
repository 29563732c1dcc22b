using System;
using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Materials = Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Materials;
using Templates = Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>Each picture is dragged onto its shadow.</summary>
public class ShadowMatchUpMainLoop(WordListActivityData activityData, ActivitySequence activity) : WordGame<ShadowMatchUpScene>(activityData, activity)
{
    private const int RowCount = 2;
    private const int ColumnCount = 2;

    private Material _shadowMaterial = null!;

    public MatchUpBoard Board { get; private set; } = null!;

    protected virtual string Title => "Shadow Match Up";

    protected virtual object ReadyScreenPrefabAssetKey => Templates.ReadyScreenShadowMatch;

    protected override void CreatePhysicals() => Board = new MatchUpBoard(this, ReadyScreenPrefabAssetKey);

    protected override IEnumerator LoadAllContent()
    {
        var shadow = Asset.LoadAsync<Material>(Materials.ShadowMaterial, this);
        yield return LoadWords();
        yield return shadow;
        _shadowMaterial = shadow.Value;
        yield return base.LoadAllContent();
        yield return Board.Load(ActivityScene);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return Board.Open(Title, RowCount, cell: 1.4f, gap: 0.55f);
        foreach (var word in Rand.RandomItem(Words, Math.Min(RowCount * ColumnCount, Words.Count)))
        {
            var (tile, loose) = Board.AddPair();
            tile.SetWord(AssetsOf(word));
            loose.SetWord(AssetsOf(word));
            PrepareVocabPhysical(tile);
        }

        yield return Board.Play(PrepareNextPhysical, FoundCorrectItem);
    }

    /// <summary>Dresses a tile of the grid.</summary>
    protected virtual void PrepareVocabPhysical(VocabPhysical tile) => tile.Layout.SpriteRenderer.SharedMaterial = _shadowMaterial;

    /// <summary>Dresses the loose tile that has just been dealt.</summary>
    protected virtual void PrepareNextPhysical(VocabPhysical loose)
    {
    }

    protected virtual void FoundCorrectItem(VocabPhysical tile) => tile.Layout.SpriteRenderer.Enabled = false;
}
