using Client.Activities.Common.UITutorial;
using Client.CharacterCustomization;
using Client.Screens.Fitting.Tutorials;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting;

/// <summary>Points at the next thing to try in the wardrobe, until the child has done each of them once.</summary>
public sealed class FittingTutorial(FittingScreen screen) : UITutorialSpots(screen)
{
    public FittingScreen Screen => screen;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        screen.Interface.TabChanged += AddStepsForTheTab;
        AddStepsForTheTab();
    }

    private void AddStepsForTheTab()
    {
        var view = screen.Interface;
        if (view.CurrentOutfitSlot == null)
        {
            Queue(new SelectingColour(this, view.Skins, InGameFlags.FittingTutorial_DidSelectSkinColour));
            Queue(new SelectingColour(this, view.Eyes, InGameFlags.FittingTutorial_DidSelectEyesColour));
            Queue(new SelectingColour(this, view.Hairs, InGameFlags.FittingTutorial_DidSelectHairColour));
            Queue(new SwitchingTabs(this));
            Queue(new BuyingOutfit(this));
        }
        else if (view.CurrentOutfitSlot != OutfitSlot.Hat)
        {
            Queue(new SelectingItem(this));
        }

        NextSequence();
    }

    private void Queue(FittingStep step)
    {
        if (!step.IsWanted)
            return;
        step.Watch();
        AddSequence(step);
    }
}
