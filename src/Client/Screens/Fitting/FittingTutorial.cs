using Client.Activities.Common.UITutorial;
using Client.CharacterCustomization;
using Client.Screens.Fitting.Tutorials;
using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting;

/// <summary>The tutorial of the wardrobe, which points at the next thing to try until each has been done once.</summary>
public sealed class FittingTutorial(FittingScreen screen) : UITutorialSpots(screen)
{
    public FittingScreen Screen => screen;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        AddSequencesForColourPage();
        var layout = screen.Interface.Layout;
        layout.HeaderColourToggle.Changed += isOn =>
        {
            if (isOn)
                AddSequencesForColourPage();
        };
        TeachItems(layout.HeaderHairToggle, OutfitSlot.Hair);
        TeachItems(layout.HeaderTopToggle, OutfitSlot.Top);
        TeachItems(layout.HeaderBottomToggle, OutfitSlot.Bottom);
        TeachItems(layout.HeaderShoesToggle, OutfitSlot.Shoes);
        TeachItems(layout.HeaderExtrasToggle, OutfitSlot.Extras);
    }

    /// <summary>Queues the steps that can begin on the colour page, and starts the first one unless a step is running.</summary>
    private void AddSequencesForColourPage()
    {
        SelectingColour.Add(this, screen.Interface.SkinColourToggles, InGameFlags.FittingTutorial_DidSelectSkinColour);
        SelectingColour.Add(this, screen.Interface.EyeColourToggles, InGameFlags.FittingTutorial_DidSelectEyesColour);
        SelectingColour.Add(this, screen.Interface.HairColourToggles, InGameFlags.FittingTutorial_DidSelectHairColour);
        SwitchingTabs.Add(this);
        BuyingOutfit.Add(this);
        NextSequence();
    }

    private void TeachItems(UiToggle tab, OutfitSlot slot) => tab.Changed += isOn =>
    {
        if (!isOn)
            return;
        SelectingItem.Add(this, slot);
        NextSequence();
    };
}
