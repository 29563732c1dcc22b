using System;
using Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.PurpleRibbon;
using Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.UnitIconRoot;
using Client.Layouts.Sequences.UnitStart.Physicals.UnitStart.UnitStart;
using Tech.Engine;

namespace Client.Sequences.UnitStart.Physicals;

/// <summary>The ribbon that announces a new unit. Not used at present.</summary>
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
        var ribbonMs = layout.PurpleRibbonAnimator.PlayTimed(PurpleRibbonAnimations.UnitStartRibbonExit);
        var iconMs = layout.UnitIconRootAnimator.PlayTimed(UnitIconRootAnimations.UnitIconExiting);
        NewScheduleOnce(Math.Max(ribbonMs, iconMs), Delete);
    }
}
