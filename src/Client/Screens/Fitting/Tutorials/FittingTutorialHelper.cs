using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using GameEngine;
using Tech.Flow;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Helper methods for the steps of the wardrobe's tutorial.</summary>
internal static class FittingTutorialHelper
{
    public static List<ItemSlot> GetItemsOnSale(List<ItemSlot> items) =>
        items.FindAll(static item => item.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase);

    public static IEnumerable<UiToggle> TogglesOf(IEnumerable<ItemSlot> items) => items.Select(static item => item.Toggle);

    /// <summary>Shows a tapping hand on a target. Delete the returned transient to remove it.</summary>
    public static Transient Tap(this TutorialHand hand, SceneObject target) => hand.Gesture2D(TutorialHand.GestureType.Tapping, target, follow: true);

    /// <summary>Makes the bedroom's tutorial guide the player back to the wardrobe, to buy something another time.</summary>
    public static void AddReturnToWardrobeStep() => (AreaManager.Instance?.Current as Bedroom)?.PublicTutorial?.AddOpeningWardrobeToBuy();
}
