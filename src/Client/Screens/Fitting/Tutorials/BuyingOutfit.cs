using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.UITutorial;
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

    /// <summary>The time before the hand points at the buy button if the player has selected an outfit without its help.</summary>
    private const int BuyHintDelayMs = 1000;

    /// <summary>The time until the next attempt if no outfit on sale is visible.</summary>
    private const int RetryDelayMs = 1000;

    /// <summary>The position of the hand relative to the middle of an outfit's slot, in canvas units.</summary>
    private static readonly Vector3 HandOffset = new(8, -6, 0);

    /// <summary>The offset in canvas units that keeps the hand from covering the picture on the buy button.</summary>
    private static readonly Vector3 BuyButtonHandOffset = new(-36, 0, 0);

    /// <summary>The rotation in degrees with which the hand points at the buy button, below which there is no room for it.</summary>
    private static readonly Vector3 FromTheLeft = new(0, 0, -110);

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

    /// <summary>Records that the player has bought an outfit, with or without this step's help. Trying one on then needs no explanation either.</summary>
    public static void RecordPurchase(FittingTutorial tutorial)
    {
        Flags.Set(Key, true);
        Flags.Set(SelectingItem.Key, true);
        // Opening the tab queued this step, which would now point at the old clothes and invite the player to take off the new ones.
        (tutorial.GetSequence(typeof(SelectingItem)) as SelectingItem)?.Cancel();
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
        Tutorial.Hand.SetRotation(Vector3.Zero);
    }

    /// <summary>Does nothing, because the wardrobe has recorded the purchase when the player paid.</summary>
    protected override IEnumerator End()
    {
        yield break;
    }

    /// <summary>Ends with a purchase, or when the player takes off the outfit or leaves.</summary>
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
        if (View.Layout.ColourPanel.Active)
            yield return PointAtTab();
    }

    /// <summary>Points at a tab with an outfit that the player can buy, until another tab is opened.</summary>
    private IEnumerator PointAtTab()
    {
        if (GetTabsWithItemPlayerCanBuy(View).FirstOrDefault() is not { } tab)
            yield break;
        PointAt(tab, Vector3.Zero);
        Listeners.OnChange(View.TabToggles.Where(toggle => toggle != View.Layout.HeaderColourToggle), _ => _hand!.Delete());
        yield return WaitForHand();
    }

    private IEnumerator SelectItemToBuy()
    {
        while (!IsInterrupted)
        {
            // The tutorial then begins again with the tabs.
            if (View.Layout.ColourPanel.Active)
                yield break;

            var onSale = GetItemsOnSale(View.ItemSlots);
            if (onSale.Count == 0)
            {
                // The tab may only just have been opened.
                yield return RetryDelayMs;
                if (!View.Layout.ColourPanel.Active && GetItemsOnSale(View.ItemSlots).Count == 0)
                    yield return PointAtTab();
                continue;
            }

            if (onSale.Find(static item => item.Toggle.IsOn) is { } chosen)
            {
                _itemToBePurchased = chosen;
                yield return BuyHintDelayMs;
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

            var hasSelectedItem = false;
            PointAtItem(_itemToBePurchased, selected: () => hasSelectedItem = true);
            yield return WaitForHand();
            if (hasSelectedItem)
                yield break;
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
        while (!buyButton.Interactable && _itemToBePurchased.Toggle.IsOn && !View.Layout.ColourPanel.Active)
            yield return null;
        if (!buyButton.Interactable)
            yield break;
        PointAt(buyButton.SceneObject, BuyButtonHandOffset, FromTheLeft);
        Listeners.OnClick(buyButton, () =>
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

    /// <summary>Shows the pointing hand until a listener deletes it, or the player cancels the purchase.</summary>
    private void PointAt(SceneObject target, Vector3 offset, Vector3 rotationDegrees = default)
    {
        Tutorial.Hand.SetRotation(rotationDegrees);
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
