using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Shows that there is more behind the tabs.</summary>
public sealed class SwitchingTabs(FittingTutorial tutorial) : FittingStep(tutorial, InGameFlags.FittingTutorial_DidSwitchTabs)
{
    protected override bool IsInPlace => View.CurrentOutfitSlot == null;

    public override void Watch() => View.TabChanged += Learn;

    protected override SceneObject FindTarget() => View.Layout.HeaderHair;
}
