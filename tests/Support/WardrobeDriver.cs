using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.Screens.Fitting;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;
using static Tests.Support.GameState;

namespace Tests.Support;

/// <summary>Uses the wardrobe of the bedroom in an end-to-end test.</summary>
internal sealed class WardrobeDriver(EndToEndTestBase test)
{
    /// <summary>The stored value of the fourth of six colours, which is the middle of its part of the scale.</summary>
    public const float FourthOfSixColours = (3 + 0.5f) / 6;

    /// <summary>The slots of the open tab.</summary>
    public static List<ItemSlot> Slots => ((FittingScreen)ScreenManager.Current!).Interface.ItemSlots;

    /// <summary>The first slot with an outfit that the player can buy.</summary>
    public static ItemSlot OnSale => Slots.Find(static slot => slot.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase)!;

    /// <summary>Sets the player's coins, and taps the wardrobe. Goes to the bedroom first if necessary.</summary>
    public void Open(int coins)
    {
        if (!AreaManager.CurrentAreaIs(AreaNames.Bedroom))
            test.World.GoTo(AreaNames.Bedroom);
        Flags.Set(InGameFlags.Coins, coins);
        test.Until(Child.Controller.IsPlayingDefaultAnimation);
        test.Pointer.Tap(Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe).SceneObject);
        test.Until(static () => EndToEndTestBase.Sees("MirrorPanel"));
    }
}
