using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.CharacterCustomization;
using Client.FMOD;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens.Common;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using static Client.Screens.Fitting.ItemSlot;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController.StudentWardrobeAnimControllerAnimations;

namespace Client.Screens.Fitting;

// Trying on, buying and taking off outfits, and choosing colours.
public sealed partial class FittingScreen
{
    internal static readonly object HatEffect = Client.Assets.Common.Effects.HatDisappearEffect;

    /// <summary>The last change of each slot, which may still be loading its outfit.</summary>
    private readonly Dictionary<OutfitSlot, Coroutine> _dressing = [];

    /// <summary>The slot whose last chosen outfit is only tried on. If it is still loading when the player leaves its tab, it must not be put on.</summary>
    private OutfitSlot? _triedOnSlot;

    /// <summary>Raised when a purchase is complete and its item has been unlocked on the screen.</summary>
    public event Action? OnBuy;

    public List<Animation> InspectSkinColourAnims { get; } = [Moves.InspectSkin1, Moves.InspectSkin2];

    public List<Animation> InspectEyesColourAnims { get; } = [Moves.InspectEyes1, Moves.InspectEyes2];

    public List<Animation> InspectHairColourAnims { get; } = [Moves.InspectHair1, Moves.InspectHair2, Moves.InspectHair3];

    public List<Animation> InspectTopAnims { get; } = [Moves.InspectShirt1, Moves.InspectShirt2];

    public List<Animation> InspectBottomAnims { get; } = [Moves.InspectPants1, Moves.InspectPants2];

    public List<Animation> InspectShoesAnims { get; } = [Moves.InspectShoes1, Moves.InspectShoes2];

    public List<Animation> InspectWatchAnims { get; } = [Moves.InspectWatch1, Moves.InspectWatch2];

    public List<Animation> InspectGlassesAnims { get; } = [Moves.InspectGlasses1, Moves.InspectGlasses2];

    /// <summary>Returns the name under which an outfit is listed in the catalogue.</summary>
    public static string MakeKey(object outfit) => StudentData.GetOutfitOptionFromEnum(outfit);

    /// <summary>Whether the avatar wears the outfit of an item slot.</summary>
    public bool IsEquiped(OutfitSlot slot, ItemSlot itemSlot) => itemSlot.OutfitOption is { } outfit && outfit.Equals(Data.GetOutfit(slot));

    /// <summary>Marks the worn outfit in the grid, and lets each item change the avatar when it is switched on.</summary>
    public void BindItemEvents(OutfitSlot slot)
    {
        foreach (var item in Interface.ItemSlots.ToArray())
        {
            var takesOff = item.ItemState == ItemSlotState.RemoveButton;
            var isBare = takesOff && slot is OutfitSlot.Hat or OutfitSlot.Extras && Data.GetOutfit(slot) == null;
            WorldUISound.SetSilently(item.Toggle, isBare || IsEquiped(slot, item));
            if (takesOff && slot == OutfitSlot.Hair)
                item.Switched = isOn => TakeOffHatInHairTab(isOn, item);
            else
                item.Switched = isOn => ItemSlotChanged(slot, isOn, takesOff, item);
        }
    }

    /// <summary>Puts on the outfit of an item slot, or takes off the worn one.</summary>
    /// <param name="slot">The outfit slot that changes.</param>
    /// <param name="enabled">Whether the item has been switched on. Nothing happens when it is switched off, because another item is then on.</param>
    /// <param name="itemSlotIsBlank">Whether the item takes off the worn outfit.</param>
    /// <param name="itemSlot">The item that has changed.</param>
    public void ItemSlotChanged(OutfitSlot slot, bool enabled, bool itemSlotIsBlank, ItemSlot itemSlot)
    {
        if (!enabled)
            return;
        var outfit = itemSlotIsBlank ? null : itemSlot.OutfitData;
        _dressing.GetValueOrDefault(slot)?.Delete();
        _dressing[slot] = NewCoroutine(() => Dress(slot, outfit?.Object));
        if (outfit != null)
            InspectionOf(slot, outfit).Play(Player, this);
        if (slot is OutfitSlot.Hat or OutfitSlot.Extras)
            Interface.UpdateRemoveButton(slot, outfit?.Object);

        // The item slot of a bought outfit only changes its own state after the animation of the purchase.
        var state = Interface.GetItemSlotState(outfit);
        var isOwned = state is ItemSlotState.Unlocked or ItemSlotState.RemoveButton;
        _triedOnSlot = isOwned ? null : slot;
        if (isOwned)
            _wornOutfits[slot] = outfit?.Object;
        if (state == ItemSlotState.AvailableToPurchase)
            Interface.SetBuyButton(true, () => Buy(FindItemSlot(outfit!)), () => Revert(slot));
        else
            Interface.SetBuyButton(false);
    }

    public void Buy(ItemSlot itemSlot) => NewCoroutine(() => BuyInternal(itemSlot));

    public void Revert(OutfitSlot slot)
    {
        RevertItemsWeDontOwn();
        BindItemEvents(slot);
        // The outfit that is worn again may not be in the grid, so no item event disables the button.
        Interface.SetBuyButton(false);
    }

    /// <summary>Replaces each outfit that the player does not own by the one that was worn before it was tried on.</summary>
    public void RevertItemsWeDontOwn()
    {
        if (_triedOnSlot is { } triedOnSlot)
            _dressing[triedOnSlot].Delete();
        foreach (var (slot, worn) in _wornOutfits)
        {
            // An outfit that is not in the catalogue counts as owned.
            if (OutfitData.GetDataByOutfitObject(Data.GetOutfit(slot)) is { Cost: not 0 } triedOn && !PlayerOutfitsOwn.Instance[triedOn.Asset])
                Data.SetOutfit(slot, worn);
        }

        Data.Apply();
    }

    /// <summary>Returns the slot that shows an outfit now. It may not be the tapped one, because a purchase sorts the grid again.</summary>
    private ItemSlot FindItemSlot(OutfitData outfit) => Interface.ItemSlots.Find(item => item.OutfitData == outfit)!;

    private void TakeOffHatInHairTab(bool isOn, ItemSlot itemSlot)
    {
        ItemSlotChanged(OutfitSlot.Hat, isOn, itemSlotIsBlank: true, itemSlot);
        // Without a hat, all hairstyles fit again.
        if (isOn)
            Interface.UpdateContents(OutfitSlot.Hair);
    }

    private void BindColours()
    {
        Interface.SkinColourSlider.Value = Data.SkinValue;
        Interface.EyesColourSlider.Value = Data.EyeValue;
        var skin = new Inspection(InspectSkinColourAnims, Effects.InspectEffectSkin);
        var eyes = new Inspection(InspectEyesColourAnims, Effects.InspectEffectEyes);
        var hair = new Inspection(InspectHairColourAnims, Effects.InspectEffectHair);
        Bind(Interface.Skins, Interface.Skins.IndexOf(Data.SkinValue), skin, index =>
        {
            Data.SkinValue = Interface.Skins.ValueOf(index);
            Interface.SkinColourSlider.Value = Data.SkinValue;
        });
        Bind(Interface.Eyes, Interface.Eyes.IndexOf(Data.EyeValue), eyes, index =>
        {
            Data.EyeValue = Interface.Eyes.ValueOf(index);
            Interface.EyesColourSlider.Value = Data.EyeValue;
        });
        Bind(Interface.Hairs, (int)Data.HairColor, hair, index => Data.HairColor = (HairColor)index);

        void Bind(SwatchRow row, int current, Inspection inspection, Action<int> keep)
        {
            row.Show(current);
            row.Chosen += index =>
            {
                inspection.Play(Player, this);
                keep(index);
                Data.ApplyColours();
            };
        }
    }

    private Inspection InspectionOf(OutfitSlot slot, OutfitData outfit) => slot switch
    {
        OutfitSlot.Hair => new(InspectHairColourAnims, Effects.InspectEffectHair),
        OutfitSlot.Hat => new(OutfitData.ParseToStudentAnimations(outfit.Param2) is { Count: > 0 } own ? own : InspectHairColourAnims, HatEffect),
        OutfitSlot.Top => new(InspectTopAnims, Effects.InspectEffectShirt),
        OutfitSlot.Bottom => new(InspectBottomAnims, Effects.InspectEffectPants),
        OutfitSlot.Shoes => new(InspectShoesAnims, Effects.InspectEffectShoes),
        _ when outfit.Asset.Contains("Glasses") => new(InspectGlassesAnims, Effects.InspectEffectGlasses),
        _ => new(InspectWatchAnims, Effects.InspectEffectWatch),
    };

    /// <param name="outfit">The outfit to put on, or null to take off the worn one.</param>
    private IEnumerator Dress(OutfitSlot slot, object? outfit)
    {
        if (outfit != null && slot is not (OutfitSlot.Hair or OutfitSlot.Hat))
            yield return StudentData.LoadMaterial(outfit, Player.Scope);
        Data.SetOutfit(slot, outfit);
        if (slot == OutfitSlot.Hat)
            Data.UpdateCompatibleHairForHat();
    }

    private IEnumerator BuyInternal(ItemSlot itemSlot)
    {
        var outfit = itemSlot.OutfitData!;
        // Coins may have been spent in another program since the outfit was tried on.
        if (Interface.GetItemSlotState(outfit) != ItemSlotState.AvailableToPurchase)
        {
            Revert(outfit.OutfitCategory);
            Interface.UpdateContents(outfit.OutfitCategory);
            yield break;
        }

        Pay(outfit);
        PlayerOutfitsOwn.Instance[outfit.Asset] = true;
        _wornOutfits[outfit.OutfitCategory] = outfit.Object;
        _triedOnSlot = null;
        Interface.SetBuyButton(false);
        FMODEvent.PlayOneShot(this, FMOD.Banks.UI.sfx.World.UnlockItem);
        yield return itemSlot.PlayUnlockItemSlotAnimation();

        // Another tab may have been opened in the meantime.
        if (Interface.Layout.GenericPanel.Active && Interface.CurrentOutfitSlot == outfit.OutfitCategory)
            Interface.RefreshItems(outfit.OutfitCategory);
        Player.PlayAnimation(Moves.InspectBuy, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        OnBuy?.Invoke();
    }

    private void Pay(OutfitData outfit)
    {
        var flags = Pellora.WorldService!.FlagStore;
        Interface.Coins = flags.GetValue(InGameFlags.Coins, 0);
        Interface.Coins -= outfit.Cost;
        flags.Set(InGameFlags.Coins, Interface.Coins);
        (CommonUI.Instance as CommonUIGameWorld)?[CommonUI.IntValue.Coins] = Interface.Coins;
    }
}
