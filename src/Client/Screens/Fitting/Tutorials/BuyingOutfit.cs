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

/// <summary>Leads to a first purchase: to a tab with something that the coins are enough for, to that thing, and to the basket.</summary>
public sealed class BuyingOutfit : FittingStep
{
    public const InGameFlags Key = InGameFlags.FittingTutorial_DidBuyOutfit;

    private const int LookAgainMs = 1000;

    /// <summary>Keeps the price in sight. In canvas units.</summary>
    private static readonly Vector3 HandOffset = new(8, -6, 0);

    private ItemSlot? _itemToBePurchased;
    private Transient? _hand;
    private bool _hasAutoScrolled;

    private BuyingOutfit(FittingTutorial tutorial) : base(tutorial)
    {
    }

    /// <returns>Whether the child still needs the step, and has the coins for it.</returns>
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
        Flags.Set(InGameFlags.FittingTutorial_DidSelectItem, true);
        yield break;
    }

    /// <summary>Ends with a purchase, or when the child takes off what it tried on: it doesn't want to buy now.</summary>
    private IEnumerator GuideToBuy()
    {
        var didBuy = false;
        while (!didBuy && !IsInterrupted)
        {
            yield return SwitchToItemTabs();
            yield return SelectItemToBuy();
            yield return BuyItem(() => didBuy = true);
        }
    }

    private IEnumerator SwitchToItemTabs()
    {
        if (!View.Layout.ColourPanel.Active || GetTabWithItemPlayerCanBuy() is not { } tab)
            yield break;
        Point(tab, Vector3.Zero);
        Listeners.OnChange(View.TabToggles.Where(toggle => toggle != View.Layout.HeaderColourToggle), _ => _hand!.Delete());
        yield return WaitForHand();
    }

    private IEnumerator SelectItemToBuy()
    {
        while (!IsInterrupted)
        {
            var onSale = View.Layout.ColourPanel.Active ? [] : GetItemsOnSale(View.ItemSlots);
            if (onSale.Count == 0)
            {
                yield return null;
                continue;
            }

            if (onSale.Find(static item => item.Toggle.IsOn) is { } chosen)
            {
                _itemToBePurchased = chosen;
                yield return LookAgainMs;
                yield break;
            }

            yield return ScrollTo(onSale[^1].InPage, () => onSale.Exists(View.IsItemInTheVisibleFrame));
            // Meanwhile the child may have opened another tab.
            _itemToBePurchased = GetItemsOnSale(View.ItemSlots).Find(View.IsItemInTheVisibleFrame);
            if (_itemToBePurchased == null)
            {
                yield return LookAgainMs;
                yield break;
            }

            var isDone = false;
            Point(_itemToBePurchased.SceneObject, HandOffset);
            Listeners.OnChange(TogglesOf(GetItemsOnSale(View.ItemSlots)), _ =>
            {
                isDone = true;
                _hand!.Delete();
            });
            Listeners.OnChange(View.TabToggles, isOn =>
            {
                _hasAutoScrolled &= !isOn;
                if (isOn)
                    _hand!.Delete();
            });
            Listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, () => _hand!.Delete());
            yield return WaitForHand();
            if (isDone)
                yield break;
        }
    }

    /// <summary>Leafs once for each tab; after that the child leafs as it likes.</summary>
    private IEnumerator ScrollTo(int lastPage, Func<bool> isThere)
    {
        var pager = View.Layout.GenericScrollRectSnap;
        while (!_hasAutoScrolled && !isThere() && pager.CurrentPoint < pager.screens)
        {
            yield return null;
            if (pager.CurrentPoint < lastPage)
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
        var basket = View.Layout.BuyButton;
        while (!basket.Interactable && _itemToBePurchased.Toggle.IsOn)
            yield return null;
        if (!basket.Interactable)
            yield break;
        Point(basket.SceneObject, Vector3.Zero);
        Listeners.OnClick(basket, () =>
        {
            done();
            _hand!.Delete();
        });
        Listeners.OnChange(View.TabToggles.Concat(TogglesOf(View.ItemSlots)), isOn =>
        {
            if (isOn)
                _hand!.Delete();
        });
        yield return WaitForHand();
    }

    private SceneObject? GetTabWithItemPlayerCanBuy()
    {
        (OutfitSlot Slot, SceneObject Tab)[] tabs =
        [
            (OutfitSlot.Hair, View.Layout.HeaderHair), (OutfitSlot.Hat, View.Layout.HeaderHats), (OutfitSlot.Top, View.Layout.HeaderTop),
            (OutfitSlot.Bottom, View.Layout.HeaderBottom), (OutfitSlot.Shoes, View.Layout.HeaderShoes), (OutfitSlot.Extras, View.Layout.HeaderExtras),
        ];
        return Array.Find(tabs, tab => View.GetOutfits(tab.Slot).Exists(IsOnSale)).Tab;

        bool IsOnSale(OutfitData outfit) => View.GetItemSlotState(outfit) == ItemSlot.ItemSlotState.AvailableToPurchase;
    }

    /// <summary>Shows the hand until a listener ends it, or the child turns back.</summary>
    private void Point(SceneObject target, Vector3 offset)
    {
        var worldOffset = offset * GameCanvas.Canvas.Transform.Scale;
        _hand = Tutorial.Hand.Gesture2DWithOffset(TutorialHand.GestureType.Tapping, target, worldOffset, follow: true);
        Listeners.OnClick(View.Layout.RevertButton, TurnBack);
        Listeners.OnClick(View.Layout.ExitButton, TurnBack);
    }

    private IEnumerator WaitForHand()
    {
        yield return _hand;
        Listeners.RemoveAll();
    }

    private void TurnBack()
    {
        IsInterrupted = true;
        _hand!.Delete();
        LeadBackToTheWardrobe();
    }

    private void HideHand() => Tutorial.Hand.GetHandGesture(TutorialHand.GestureType.None);
}
