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

    /// <summary>Plays the exit animation and deletes the ribbon, if it is visible.</summary>
    public void Exit()
    {
        if (_exiting || !IsInstatiated)
            return;
        _exiting = true;
        var layout = new UnitStartLayout(SceneObject);
        var ribbonMs = Play(layout.PurpleRibbonAnimator, PurpleRibbonAnimations.UnitStartRibbonExit);
        var iconMs = Play(layout.UnitIconRootAnimator, UnitIconRootAnimations.UnitIconExiting);
        NewScheduleOnce(Math.Max(ribbonMs, iconMs), Delete);
    }

    /// <summary>Plays an animation and returns its length in milliseconds.</summary>
    private static int Play(Animator animator, Animation animation)
    {
        AnimationUtility.Play(animator, animation);
        return AnimationUtility.GetAnimationLength(animator, animation.Name);
    }
}
