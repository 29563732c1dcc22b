using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using GameEngine;
using Tech.Flow;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>What the steps of the wardrobe's tutorial have in common.</summary>
internal static class FittingTutorialHelper
{
    public static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static List<ItemSlot> GetItemsOnSale(List<ItemSlot> items) =>
        items.FindAll(static item => item.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase);

    public static IEnumerable<UiToggle> TogglesOf(IEnumerable<ItemSlot> items) => items.Select(static item => item.Toggle);

    /// <returns>What ends the gesture when it is deleted.</returns>
    public static Transient Tap(this TutorialHand hand, SceneObject target) => hand.Gesture2D(TutorialHand.GestureType.Tapping, target, follow: true);

    /// <summary>Lets the bedroom lead a child back that leaves without having bought anything.</summary>
    public static void LeadBackToTheWardrobe() => (AreaManager.Instance?.Current as Bedroom)?.PublicTutorial?.AddOpeningWardrobeToBuy();
}
