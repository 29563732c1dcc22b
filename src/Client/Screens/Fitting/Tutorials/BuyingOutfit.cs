using System.Linq;
using Client.Areas;
using Client.GameData.Common;
using Client.Physicals;
using GameEngine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Leads to a first purchase: to a tab with something that the coins are enough for, to that thing, and to the basket.</summary>
public sealed class BuyingOutfit(FittingTutorial tutorial) : FittingStep(tutorial, InGameFlags.FittingTutorial_DidBuyOutfit)
{
    private bool _hasAutoScrolled;

    public override bool IsWanted => base.IsWanted && PlayerOutfitsOwn.Instance.CanPurchaseSomething(View.Coins);

    protected override bool IsInPlace => true;

    public override void Watch() => View.PurchaseWanted += _ => Learn();

    public override void Cleanup()
    {
        base.Cleanup();
        if (IsBegan && IsWanted && Screen.IsDeleted)
            (AreaManager.Instance?.Current as Bedroom)?.PublicTutorial?.AddOpeningWardrobeToBuy();
    }

    protected override void Learn()
    {
        base.Learn();
        Flags.Set(InGameFlags.FittingTutorial_DidSelectItem, true);
    }

    protected override SceneObject? FindTarget()
    {
        if (View.Layout.BuyButton.Interactable)
            return View.Layout.BuyButton.SceneObject;
        var onSale = View.ItemSlots.FindAll(static slot => slot.ItemState == ItemSlot.ItemSlotState.AvailableToPurchase);
        if (onSale.Count == 0)
            return View.ItemTabs.FirstOrDefault(tab => View.GetContents(tab.Key).Exists(IsOnSale)).Value?.SceneObject;
        if (onSale.Find(View.IsItemInTheVisibleFrame) is { } seen)
            return seen.SceneObject;
        // Once only: after that the child leafs as it likes.
        if (!_hasAutoScrolled)
            View.Layout.GenericScrollRectSnap.ScrollToPage(onSale[0].InPage);
        _hasAutoScrolled = true;
        return null;
    }

    private bool IsOnSale(OutfitData? outfit) => View.GetItemSlotState(outfit) == ItemSlot.ItemSlotState.AvailableToPurchase;
}
