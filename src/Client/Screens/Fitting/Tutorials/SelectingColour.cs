using GameEngine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Points at another colour of a row.</summary>
public sealed class SelectingColour(FittingTutorial tutorial, SwatchRow row, InGameFlags key) : FittingStep(tutorial, key)
{
    private SceneObject? _swatch;

    protected override bool IsInPlace => View.CurrentOutfitSlot == null;

    public override void Watch() => row.Chosen += _ => Learn();

    protected override SceneObject FindTarget() => _swatch ??= Rand.RandomItem(row.Toggles.FindAll(static toggle => !toggle.IsOn)).SceneObject;
}
