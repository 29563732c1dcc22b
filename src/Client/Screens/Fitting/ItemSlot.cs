using System;
using System.Collections;
using System.Globalization;
using Client.Assets.Screens;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.CharacterCustomization;
using Client.FMOD;
using Client.GameData.Common;
using Client.Layouts.Screens.AvatarCustomisation.ItemSlot;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;

namespace Client.Screens.Fitting;

/// <summary>An item in the wardrobe's grid: an outfit with its price or lock, or a button that takes off the worn outfit.</summary>
public sealed class ItemSlot(Scope scope) : Physical(scope), IPoolable
{
    private const float UnlockSeconds = 3;

    private static readonly Color LockedTint = new(0.5f, 0.5f, 0.5f);

    private ItemSlotLayout _layout = null!;
    private Coroutine? _iconLoad;

    /// <summary>The states of an item, which determine the effect of a tap on it.</summary>
    public enum ItemSlotState
    {
        Unlocked,
        AvailableToPurchase,
        LockedNotEnoughCoins,
        LockedAward,
        RemoveButton,
    }

    public override object PrefabKey => AvatarCustomisation.ItemSlot;

    public OutfitData? OutfitData { get; private set; }

    /// <summary>The asset key of the outfit, as stored in the avatar's data.</summary>
    public object? OutfitOption => OutfitData?.Object;

    public ItemSlotState ItemState { get; private set; }

    /// <summary>The page of the grid that contains the item, counted from 0.</summary>
    public int InPage { get; private set; }

    public UiToggle Toggle => _layout.Toggle;

    public WorldUISound Sound => _layout.Sound;

    /// <summary>Called with the new state when the item is switched on or off.</summary>
    public Action<bool>? Switched { get; set; }

    public void SetOutfitData(ItemSlotState state, OutfitData data)
    {
        SetOutfitIcon(data.IconObject);
        UpdateVisuals(state, data);
    }

    /// <summary>Makes the item a button that takes off an outfit.</summary>
    /// <param name="outfitSlot">The slot of the outfit.</param>
    /// <param name="outfit">The outfit that is taken off, or null for the one that the avatar wears.</param>
    public void SetAsRemoveButton(OutfitSlot outfitSlot, object? outfit)
    {
        SetOutfitIcon(GetRemoveIconAssetKey(outfitSlot, outfit));
        UpdateVisuals(ItemSlotState.RemoveButton, null);
    }

    public void SetPage(int page) => InPage = page;

    /// <summary>Sets the item's state and outfit, and shows them. A locked item can't be switched on.</summary>
    public void UpdateVisuals(ItemSlotState state, OutfitData? data)
    {
        ItemState = state;
        OutfitData = data;
        var hasPrice = state is ItemSlotState.AvailableToPurchase or ItemSlotState.LockedNotEnoughCoins;
        var isLocked = state is ItemSlotState.LockedNotEnoughCoins or ItemSlotState.LockedAward;
        Toggle.Interactable = !isLocked;
        var tint = isLocked ? LockedTint : Color.White;
        _layout.ItemSlotImage.Color = tint;
        _layout.Image.Color = tint;
        _layout.PriceTagBgImage.Color = tint;
        _layout.PointsIconImage.Color = tint;
        _layout.PriceTagBgOutline.EffectColor = tint;
        _layout.Shine.Active = !isLocked;
        // The tint alone would make dark clothes look alike.
        _layout.Veil.Active = isLocked;
        // The lock is a child of the price tag, so for an award the tag stays active without its images.
        _layout.PriceTag.Active = hasPrice || state == ItemSlotState.LockedAward;
        _layout.PriceTagBgImage.Enabled = hasPrice;
        _layout.PriceTagPaper.Active = hasPrice;
        _layout.PointsIconImage.Enabled = hasPrice;
        _layout.PriceText.Text = hasPrice ? data!.Cost.ToString(CultureInfo.InvariantCulture) : "";
        _layout.LockIconImage.Enabled = state is ItemSlotState.AvailableToPurchase or ItemSlotState.LockedAward;
        if (hasPrice)
            _layout.Animator.SetTrigger("PurchaseLocked");
    }

    public IEnumerator PlayUnlockItemSlotAnimation()
    {
        var bought = OutfitData;
        _layout.Animator.SetTrigger("PurchaseUnlock");
        yield return NewTimerf(UnlockSeconds);
        // Another tab may have reused this item in the meantime.
        if (OutfitData == bought)
            UpdateVisuals(ItemSlotState.Unlocked, bought);
    }

    /// <summary>Resets the item so that it can show another outfit.</summary>
    public void SoftClear()
    {
        _iconLoad?.Delete();
        OutfitData = null;
        ItemState = ItemSlotState.Unlocked;
        InPage = 0;
        Switched = null;
        Toggle.Group = null;
        Toggle.Interactable = true;
        Sound.Mute = false;
    }

    public void ReleasedFromPool()
    {
    }

    public void ReturnedToPool()
    {
        _layout.Image.OverrideSprite = null;
        SoftClear();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ItemSlotLayout(SceneObject);
        Toggle.Changed += isOn => Switched?.Invoke(isOn);
    }

    private static Sprites GetRemoveIconAssetKey(OutfitSlot outfitSlot, object? outfit)
    {
        var worn = GameWorldRuntime.Player.Data;
        if (outfitSlot is OutfitSlot.Hair or OutfitSlot.Hat)
            return (outfit ?? worn.Hat) == null ? Sprites.CancelIcon : Sprites.IconRemoveHat;
        if (outfitSlot != OutfitSlot.Extras || (outfit ?? worn.Extras) is not { } extra)
            return Sprites.CancelIcon;
        return FittingScreen.MakeKey(extra) switch
        {
            var key when key.Contains("Bracelet") => Sprites.IconRemoveBracelet,
            var key when key.Contains("Watch") => Sprites.IconRemoveWatch,
            var key when key.Contains("Glasses") => Sprites.IconRemoveGlasses,
            _ => Sprites.CancelIcon,
        };
    }

    /// <summary>Shows an icon. The icon stays loaded after the wardrobe has closed.</summary>
    private void SetOutfitIcon(object icon)
    {
        var runtime = RuntimeInstance.Runtime!;
        _iconLoad?.Delete();
        _iconLoad = NewCoroutine(Load);

        IEnumerator Load()
        {
            if (!runtime.Assets.ContainsKey(icon))
            {
                _layout.Image.OverrideSprite = null;
                yield return Asset.LoadAsync<Sprite>(icon, runtime);
            }

            _layout.Image.OverrideSprite = runtime.Assets.Get<Sprite>(icon);
        }
    }
}
