using System.Numerics;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using Templates = Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A game in which one half of each picture is dragged to the other half.</summary>
public sealed class SliceMatchUpActivity(WordListActivityData activityData, ActivitySequence activitySequence, ILearningElementTracker? learningElementRegister)
    : ShadowMatchUpMainLoop(activityData, activitySequence, learningElementRegister)
{
    private readonly bool _useVerticalSlices = Rand.NextBool(0.5f);
    private MaskPhysical _maskPhysicalMaster = null!;

    public enum MaskSide
    {
        /// <summary>The half that is dragged.</summary>
        AnswerSide = 0,

        /// <summary>The half in the grid.</summary>
        QuestionSide = 1,
    }

    protected override string Title => "Match Up Slices";

    protected override object ReadyScreenPrefabAssetKey => Templates.SliceMatchUpReadyScreen;

    /// <summary>Hides one half of a tile's picture.</summary>
    public void AssignMask(VocabPhysical physical, MaskSide side)
    {
        var mask = _maskPhysicalMaster.Clone();
        mask.SetLayerRange(physical.GetLowestSortingOrder(), physical.GetHighestSortingOrder());
        mask.SetParentAndReset(physical.Transform);
        var across = _useVerticalSlices ? Vector2.UnitX : Vector2.UnitY;
        var size = physical.RectTransform.Size;
        mask.Resize(size * (Vector2.One - across / 2));
        // The middle of a half is a quarter of the picture away from the picture's middle.
        mask.SetLocalPosition(across * size / (side == MaskSide.QuestionSide ? -4 : 4));
        physical.Layout.SpriteRenderer.MaskUse = MaskUse.VisibleInside;
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _maskPhysicalMaster = new MaskPhysical(_useVerticalSlices, this);
    }

    protected override void ObscurePicture(VocabPhysical gridTile) => AssignMask(gridTile, MaskSide.QuestionSide);

    protected override void PrepareNextPhysical(VocabPhysical physical) => AssignMask(physical, MaskSide.AnswerSide);

    protected override void FoundCorrectItem(VocabPhysical answerItem, VocabPhysical incorrectItem)
    {
        // Both halves stay visible, because they complete the picture together.
    }
}
