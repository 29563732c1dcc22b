using Client.CharacterCustomization;
using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Points at an outfit of the open tab that the child could put on.</summary>
public sealed class SelectingItem(FittingTutorial tutorial) : FittingStep(tutorial, InGameFlags.FittingTutorial_DidSelectItem)
{
    private readonly OutfitSlot? _tab = tutorial.Screen.Interface.CurrentOutfitSlot;

    protected override bool IsInPlace => View.CurrentOutfitSlot == _tab;

    public override void Watch() => Screen.OnItemChosen += Learn;

    protected override SceneObject? FindTarget() =>
        View.ItemSlots
            .Find(slot => slot is { OutfitData: not null, Toggle: { IsOn: false, Interactable: true } } && View.IsItemInTheVisibleFrame(slot))
            ?.SceneObject;
}
