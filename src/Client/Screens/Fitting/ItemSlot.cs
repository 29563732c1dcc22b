using System;
using System.Collections;
using System.Globalization;
using Client.Assets.Screens;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.CharacterCustomization;
using Client.FMOD;
using Client.GameData.Common;
using Client.Layouts.Screens.AvatarCustomisation.ItemSlot;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;

namespace Client.Screens.Fitting;

/// <summary>One outfit on the wardrobe's shelf, with its price or its lock; or the place at which something is taken off.</summary>
public sealed class ItemSlot(Scope scope) : Physical(scope), IPoolable
{
    private const float UnlockSeconds = 3;

    private static readonly Color OutOfReach = new(0.84f, 0.84f, 0.88f);

    private ItemSlotLayout _layout = null!;
    private Coroutine? _iconLoad;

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

    public ItemSlotState ItemState { get; private set; }

    public int InPage { get; set; }

    public UiToggle Toggle => _layout.Toggle;

    /// <summary>Called for the child's own taps only.</summary>
    public Action? Chosen { get; set; }

    public void SetOutfitData(ItemSlotState state, OutfitData? data)
    {
        ItemState = state;
        OutfitData = data;
        var hasPrice = state is ItemSlotState.AvailableToPurchase or ItemSlotState.LockedNotEnoughCoins;
        Toggle.Interactable = state is not (ItemSlotState.LockedNotEnoughCoins or ItemSlotState.LockedAward);
        _layout.ItemSlotImage.Color = _layout.Image.Color = _layout.PriceTagBgImage.Color = Toggle.Interactable ? Color.White : OutOfReach;
        _layout.PriceTag.Active = hasPrice || state == ItemSlotState.LockedAward;
        _layout.PriceTagBgImage.Enabled = _layout.PointsIconImage.Enabled = hasPrice;
        _layout.PriceText.Text = hasPrice ? data!.Cost.ToString(CultureInfo.InvariantCulture) : "";
        _layout.LockIconImage.Enabled = state is ItemSlotState.AvailableToPurchase or ItemSlotState.LockedAward;
        if (hasPrice)
            _layout.Animator.SetTrigger("PurchaseLocked");
        if (data != null)
            ShowIcon(data.IconObject);
    }

    public void ShowAsWorn(bool isWorn)
    {
        var chosen = Chosen;
        Chosen = null;
        WorldUISound.SetSilently(Toggle, isWorn);
        Chosen = chosen;
    }

    public void ShowWhatItRemoves(OutfitSlot slot, StudentData look) => ShowIcon(OutfitData.GetDataByOutfitObject(look.GetOutfit(slot))?.Asset switch
    {
        null => Sprites.CancelIcon,
        _ when slot == OutfitSlot.Hat => Sprites.IconRemoveHat,
        var worn when worn.Contains("Bracelet") => Sprites.IconRemoveBracelet,
        var worn when worn.Contains("Watch") => Sprites.IconRemoveWatch,
        var worn when worn.Contains("Glasses") => Sprites.IconRemoveGlasses,
        _ => Sprites.CancelIcon,
    });

    public Transient PlayUnlockItemSlotAnimation()
    {
        _layout.Animator.SetTrigger("PurchaseUnlock");
        ItemState = ItemSlotState.Unlocked;
        return NewTimerf(UnlockSeconds);
    }

    public void ReleasedFromPool() => _layout.Image.Sprite = null;

    public void ReturnedToPool()
    {
        _iconLoad?.Delete();
        Chosen = null;
        OutfitData = null;
        Toggle.Group = null;
        Toggle.IsOn = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ItemSlotLayout(SceneObject);
        Toggle.Changed += isOn =>
        {
            if (isOn)
                Chosen?.Invoke();
        };
    }

    private void ShowIcon(object key)
    {
        _iconLoad?.Delete();
        _iconLoad = NewCoroutine(Load);

        IEnumerator Load()
        {
            if (!Scope.Assets.ContainsKey(key))
                yield return LoadAsync<Sprite>(key);
            _layout.Image.Sprite = Scope.Assets.Get<Sprite>(key);
        }
    }
}
