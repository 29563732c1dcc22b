using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.ItemSlot;

namespace Client.Screens.Fitting;

// The grid of item slots that the six outfit tabs share.
public sealed partial class FittingInterface
{
    private const int ItemsOnFirstPage = 8;

    private static readonly Dictionary<OutfitSlot, string> PanelTitles = new()
    {
        [OutfitSlot.Hair] = "Hair",
        [OutfitSlot.Hat] = "Hats",
        [OutfitSlot.Top] = "Tops",
        [OutfitSlot.Bottom] = "Bottoms",
        [OutfitSlot.Shoes] = "Shoes",
        [OutfitSlot.Extras] = "Extras",
    };

    /// <summary>Raised whenever the grid has been filled with the outfits of a slot.</summary>
    public event Action<OutfitSlot>? ItemSlotsCreated;

    /// <summary>Raised after an outfit tab has been opened, or refreshed after a purchase. Not used at present.</summary>
    public event Action? OnContentsUpdated;

    /// <summary>The outfit slot whose items the grid shows, or showed last if the colour tab is open.</summary>
    public OutfitSlot CurrentOutfitSlot { get; private set; }

    public List<ItemSlot> ItemSlots { get; } = [];

    public ItemSlotState GetItemSlotState(OutfitData? data)
    {
        if (data == null)
            return ItemSlotState.RemoveButton;
        if (_everythingUnlocked || data.Cost == 0 || PlayerOutfitsOwn.Instance[data.Asset])
            return ItemSlotState.Unlocked;
        if (OutfitData.GetDeal(data.Category) == OutfitDeal.Award)
            return ItemSlotState.LockedAward;
        return !PlayerOutfitsOwn.Instance.IsKnown || Pellora.WorldService!.FlagStore.GetValue(InGameFlags.Coins, 0) < data.Cost
            ? ItemSlotState.LockedNotEnoughCoins
            : ItemSlotState.AvailableToPurchase;
    }

    /// <summary>Returns the outfits of a slot that the player can own, the cheapest first. If everything is unlocked, the others are included.</summary>
    public List<OutfitData> GetOutfits(OutfitSlot slot) =>
        OutfitData.GetOutfitData(slot, OutfitData.SuitOf(GameWorldRuntime.Player.Data.Gender), playerOutfitOnly: !_everythingUnlocked);

    public void RefreshItems(OutfitSlot outfitSlot) => NewCoroutine(() => UpdateContentsInternal(outfitSlot));

    public IEnumerator UpdateContentsInternal(OutfitSlot slot)
    {
        UpdateContents(slot);
        OnContentsUpdated?.Invoke();
        yield break;
    }

    public void UpdateContents(OutfitSlot slot) => SetItemContents(slot, FindContents(slot));

    /// <summary>Updates the icon of the remove button to the outfit that it would take off.</summary>
    public void UpdateRemoveButton(OutfitSlot outfitSlot, object? outfit) =>
        ItemSlots.Find(static item => item.ItemState == ItemSlotState.RemoveButton)?.SetAsRemoveButton(outfitSlot, outfit);

    public bool IsItemInTheVisibleFrame(ItemSlot itemSlot) => Layout.GenericScrollRectSnap.CurrentPoint == itemSlot.InPage;

    /// <summary>Moves the items that the player owns to the front of the grid. Not used at present.</summary>
    public void OrderItemSlots()
    {
        foreach (var item in ItemSlots.OrderBy(static item => item.OutfitData is not { } outfit || !PlayerOutfitsOwn.Instance[outfit.Asset]))
            item.Transform.MoveToLast();
        ShowFirstPage();
    }

    /// <summary>Finds the items for the grid, the player's own ones first. Null stands for the button that takes off the worn hat or accessory.</summary>
    private List<OutfitData?> FindContents(OutfitSlot slot)
    {
        var outfits = GetOutfits(slot);
        var look = GameWorldRuntime.Player.Data;
        var hat = slot == OutfitSlot.Hair ? OutfitData.GetDataByOutfitObject(look.Hat) : null;
        if (OutfitData.ParseToStudentHairs(hat?.Param1, look.Gender) is { Count: > 0 } fitting)
            outfits = outfits.FindAll(hair => fitting.Contains(hair.Object));
        List<OutfitData?> contents = [.. outfits.OrderBy(static outfit => !PlayerOutfitsOwn.Instance[outfit.Asset])];
        if (hat != null || slot is OutfitSlot.Hat or OutfitSlot.Extras)
            contents.Insert(0, null);
        return contents;
    }

    /// <summary>Loads the icons of each tab's first page in advance, so that a tab opens with its icons visible.</summary>
    private IEnumerator PreloadIcons()
    {
        var runtime = RuntimeInstance.Runtime!;
        foreach (var slot in PanelTitles.Keys)
        {
            foreach (var outfit in FindContents(slot).Take(ItemsOnFirstPage).OfType<OutfitData>())
            {
                if (!runtime.Assets.ContainsKey(outfit.IconObject))
                    yield return Asset.LoadAsync<Sprite>(outfit.IconObject, runtime);
            }
        }
    }

    private void SetItemContents(OutfitSlot outfitSlot, List<OutfitData?> contents)
    {
        Layout.GenericPanel.Active = true;
        Layout.GenericPanelTitle.Text = PanelTitles[outfitSlot];
        CurrentOutfitSlot = outfitSlot;
        RepoolItemSlots(contents.Count);
        var grid = ArrangeGrid(contents.Count);
        for (var i = 0; i < contents.Count; i++)
        {
            var item = ItemSlots[i];
            item.Toggle.Group = Layout.GenericToggleGroup;
            item.SetPage(i / grid.ItemsPerPage);
            if (contents[i] is { } outfit)
                item.SetOutfitData(GetItemSlotState(outfit), outfit);
            else
                item.SetAsRemoveButton(outfitSlot, null);
            item.SetParentAndReset(Layout.GenericIconGroupRect.Transform);
            item.Transform.MoveToLast();
        }

        ShowFirstPage();
        var pager = Layout.GenericScrollRectSnap;
        pager.ScrollAvailable(Scope).Deleted += _ => pager.SetScreens(grid.Pages);
        ItemSlotsCreated?.Invoke(outfitSlot);
    }

    private void RepoolItemSlots(int count)
    {
        while (ItemSlots.Count > count)
        {
            _itemSlotPool.Release(ItemSlots[^1]);
            ItemSlots.RemoveAt(ItemSlots.Count - 1);
        }

        ItemSlots.ForEach(static item => item.SoftClear());
        while (ItemSlots.Count < count)
            ItemSlots.Add(_itemSlotPool.Get());
    }

    private ItemGrid ArrangeGrid(int count)
    {
        var layout = Layout.GenericLayoutGroup;
        var grid = new ItemGrid(Layout.GenericScrollView.Size.X, layout.CellSize.X, count);
        layout.Spacing = layout.Spacing with { X = grid.Gap };
        layout.Padding = layout.Padding with { Left = grid.LeftPadding, Right = grid.RightPadding };
        Layout.GenericContent.SizeDelta = Layout.GenericContent.SizeDelta with { X = grid.ContentWidth };
        return grid;
    }

    private void ShowFirstPage()
    {
        var view = Layout.GenericScrollView.Get<UiScrollView>()!;
        view.NormalizedPosition = view.NormalizedPosition with { X = 0 };
        UiLayout.RebuildNow(Layout.GenericScrollView);
    }
}
