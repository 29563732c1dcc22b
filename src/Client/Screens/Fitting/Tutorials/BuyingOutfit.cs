using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Guides the player to a first purchase: to a tab with an affordable outfit, to the outfit, and to the buy button.</summary>
public sealed class BuyingOutfit : FittingStep
{
    public const InGameFlags Key = InGameFlags.FittingTutorial_DidBuyOutfit;

    /// <summary>The time until the next attempt if no outfit on sale is visible, or one is already selected.</summary>
    private const int RetryDelayMs = 1000;

    /// <summary>The position of the hand relative to the middle of an outfit's slot, in canvas units.</summary>
    private static readonly Vector3 HandOffset = new(8, -6, 0);

    private ItemSlot? _itemToBePurchased;
    private Transient? _hand;
    private bool _hasAutoScrolled;

    private BuyingOutfit(FittingTutorial tutorial) : base(tutorial)
    {
    }

    /// <summary>Adds the step if it has not been done yet and the player can afford something. Returns whether it was added.</summary>
    public static bool Add(FittingTutorial tutorial)
    {
        var isNeeded = !Flags.GetFlag(Key, false)
            && !tutorial.ContainsSequence(typeof(BuyingOutfit))
            && !tutorial.RunningSequence(typeof(BuyingOutfit))
            && PlayerOutfitsOwn.Instance.CanPurchaseSomething(Flags.GetValue(InGameFlags.Coins, 0));
        if (!ApplyTutorialForceSetting(isNeeded))
            return false;
        tutorial.AddSequence(new BuyingOutfit(tutorial));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield break;
    }

    protected override IEnumerator Begin()
    {
        var guide = Screen.NewCoroutine(GuideToBuy);
        Screen.OnBuy += guide.Delete;
        yield return guide;
        Screen.OnBuy -= guide.Delete;
        Listeners.RemoveAll();
        _hand?.Delete();
    }

    protected override IEnumerator End()
    {
        Flags.Set(Key, true);
        Flags.Set(SelectingItem.Key, true);
        yield break;
    }

    private IEnumerator GuideToBuy()
    {
        var didBuy = false;
        while (!didBuy)
        {
            yield return SwitchToItemTabs();
            yield return SelectItemToBuy();
            yield return BuyItem(() => didBuy = true);
        }
    }

    /// <summary>Leads from the colours to a tab with an outfit that the player can buy.</summary>
    private IEnumerator SwitchToItemTabs()
    {
        if (!View.Layout.ColourPanel.Active || GetTabWithItemPlayerCanBuy() is not { } tab)
            yield break;
        PointAt(tab, Vector3.Zero);
        Listeners.OnChange(View.TabToggles.Where(toggle => toggle != View.Layout.HeaderColourToggle), _ => _hand!.Delete());
        yield return WaitForHand();
    }

    private IEnumerator SelectItemToBuy()
    {
        var hasSelectedItem = false;
        while (!hasSelectedItem)
        {
            var onSale = View.Layout.ColourPanel.Active ? [] : GetItemsOnSale(View.ItemSlots);
            if (onSale.Count == 0)
            {
                yield return null;
                continue;
            }

            if (onSale.Exists(static item => item.Toggle.IsOn))
            {
                yield return RetryDelayMs;
                yield break;
            }

            yield return ScrollTo(onSale[^1].InPage, () => onSale.Exists(View.IsItemInTheVisibleFrame));
            // The player may have opened another tab in the meantime.
            _itemToBePurchased = GetItemsOnSale(View.ItemSlots).Find(View.IsItemInTheVisibleFrame);
            if (_itemToBePurchased == null)
            {
                yield return RetryDelayMs;
                yield break;
            }

            PointAtItem(_itemToBePurchased, selected: () => hasSelectedItem = true);
            yield return WaitForHand();
        }
    }

    /// <summary>Points at an item until an item on sale is selected, the grid is scrolled or another tab is opened.</summary>
    private void PointAtItem(ItemSlot item, Action selected)
    {
        PointAt(item.SceneObject, HandOffset);
        Listeners.OnChange(TogglesOf(GetItemsOnSale(View.ItemSlots)), _ =>
        {
            selected();
            _hand!.Delete();
        });
        Listeners.OnChange(View.TabToggles, isOn =>
        {
            if (!isOn)
                return;
            _hasAutoScrolled = false;
            _hand!.Delete();
        });
        Listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, () => _hand!.Delete());
    }

    /// <summary>Scrolls to a page, but only in the first call. Opening another tab while the hand points at an outfit allows it once more.</summary>
    private IEnumerator ScrollTo(int page, Func<bool> hasArrived)
    {
        var pager = View.Layout.GenericScrollRectSnap;
        while (!_hasAutoScrolled && !hasArrived())
        {
            yield return null;
            if (pager.CurrentPoint < page)
                pager.Right();
            else
                pager.Left();
        }

        _hasAutoScrolled = true;
    }

    private IEnumerator BuyItem(Action done)
    {
        if (_itemToBePurchased == null)
            yield break;
        var buyButton = View.Layout.BuyButton;
        while (!buyButton.Interactable)
            yield return null;
        PointAt(buyButton.SceneObject, Vector3.Zero);
        Listeners.OnClick(buyButton, () =>
        {
            done();
            _hand!.Delete();
        });
        Listeners.OnChange(View.TabToggles, isOn =>
        {
            if (isOn)
                _hand!.Delete();
        });
        yield return WaitForHand();
    }

    /// <summary>Returns the first tab with an outfit that the player does not own and has enough coins for, or null if there is none.</summary>
    private SceneObject? GetTabWithItemPlayerCanBuy()
    {
        (OutfitSlot Slot, SceneObject Tab)[] tabs =
        [
            (OutfitSlot.Hair, View.Layout.HeaderHair), (OutfitSlot.Hat, View.Layout.HeaderHats), (OutfitSlot.Top, View.Layout.HeaderTop),
            (OutfitSlot.Bottom, View.Layout.HeaderBottom), (OutfitSlot.Shoes, View.Layout.HeaderShoes), (OutfitSlot.Extras, View.Layout.HeaderExtras),
        ];
        var coins = Flags.GetValue(InGameFlags.Coins, 0);
        return Array.Find(tabs, tab => View.GetOutfits(tab.Slot).Exists(CanBuy)).Tab;

        bool CanBuy(OutfitData outfit) => outfit.Cost <= coins && !PlayerOutfitsOwn.Instance[outfit.Asset];
    }

    /// <summary>Shows the pointing hand until a listener deletes it, or the player cancels the purchase.</summary>
    private void PointAt(SceneObject target, Vector3 offset)
    {
        var worldOffset = offset * GameCanvas.Canvas.Transform.Scale;
        _hand = Tutorial.Hand.Gesture2DWithOffset(TutorialHand.GestureType.Tapping, target, worldOffset, follow: true);
        Listeners.OnClick(View.Layout.RevertButton, Interrupt);
        Listeners.OnClick(View.Layout.ExitButton, Interrupt);
    }

    private IEnumerator WaitForHand()
    {
        yield return _hand;
        Listeners.RemoveAll();
    }

    private void Interrupt()
    {
        IsInterrupted = true;
        _hand!.Delete();
        AddReturnToWardrobeStep();
    }
}
