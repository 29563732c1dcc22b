using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.General;
using Templates = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>Each half of a picture is dragged to its other half.</summary>
public sealed class SliceMatchUpActivity(WordListActivityData activityData, ActivitySequence activity) : ShadowMatchUpMainLoop(activityData, activity)
{
    private MaskPhysical _maskPhysicalMaster = null!;

    protected override string Title => "Match Up Slices";

    protected override object ReadyScreenPrefabAssetKey => Templates.SliceMatchUpReadyScreen;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _maskPhysicalMaster = new MaskPhysical(vertical: Rand.NextBool(0.5f), this);
    }

    protected override void PrepareVocabPhysical(VocabPhysical tile) => _maskPhysicalMaster.Copy().ShowHalfOf(tile, side: -1);

    protected override void PrepareNextPhysical(VocabPhysical loose) => _maskPhysicalMaster.Copy().ShowHalfOf(loose, side: 1);

    /// <summary>The whole picture takes the place of the halves, between which a seam could show.</summary>
    protected override void FoundCorrectItem(VocabPhysical tile)
    {
        base.FoundCorrectItem(tile);
        tile.MatchingVocabPhysical!.Layout.SpriteRenderer.MaskUse = MaskUse.None;
    }
}
