using Client.Areas;
using Client.Areas.Generated;
using Client.Screens.Fitting;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using static Tests.Support.GameState;

namespace Tests.Customisation;

/// <summary>Base of tests in which the player changes clothes in the wardrobe of the bedroom.</summary>
public abstract class WardrobeTestBase : EndToEndTestBase
{
    /// <summary>The stored value of the fourth of six colours, which is the middle of its part of the scale.</summary>
    internal const float FourthOfSixColours = (3 + 0.5f) / 6;

    protected static FittingInterface Wardrobe => ((FittingScreen)ScreenManager.Current!).Interface;

    protected static ItemSlot OnSale() => Wardrobe.ItemSlots.Find(static slot => slot.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase)!;

    protected void OpenWardrobe(int coins)
    {
        if (!AreaManager.CurrentAreaIs(AreaNames.Bedroom))
            World.GoTo(AreaNames.Bedroom);
        Flags.Set(InGameFlags.Coins, coins);
        Until(Child.Controller.IsPlayingDefaultAnimation);
        Tap(Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe).SceneObject);
        Find("MirrorPanel");
    }
}
