using System;
using Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.PurpleRibbon;
using Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.UnitIconRoot;
using Client.Layouts.Sequences.UnitStart.Physicals.UnitStart.UnitStart;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences.UnitStart.Physicals;

/// <summary>The ribbon that announces a new unit.</summary>
public sealed class UnitStart(Scope scope) : Physical(scope)
{
    private bool _exiting;

    public override object PrefabKey => Assets.Sequences.UnitStart.Physicals.UnitStart.UnitStart;

    public override bool CanvasObject => true;

    /// <summary>Leaves and deletes itself, if it is shown.</summary>
    public void Exit()
    {
        if (_exiting || !IsInstatiated)
            return;
        _exiting = true;
        var layout = new UnitStartLayout(SceneObject);
        NewScheduleOnce(
            Math.Max(
                Play(layout.PurpleRibbonAnimator, PurpleRibbonAnimations.UnitStartRibbonExit),
                Play(layout.UnitIconRootAnimator, UnitIconRootAnimations.UnitIconExiting)),
            Delete);
    }

    /// <returns>Its length in milliseconds.</returns>
    private static int Play(Animator animator, Animation animation)
    {
        AnimationUtility.Play(animator, animation);
        return AnimationUtility.GetAnimationLength(animator, animation.Name);
    }
}
