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

// Trying on, buying and taking off.
public sealed partial class FittingScreen
{
    internal static readonly object HatEffect = Client.Assets.Common.Effects.HatDisappearEffect;

    private Coroutine? _dressing;

    /// <summary>Raised when a purchase has been celebrated.</summary>
    public event Action? OnBuy;

    public List<Animation> InspectSkinColourAnims { get; } = [Moves.InspectSkin1, Moves.InspectSkin2];

    public List<Animation> InspectEyesColourAnims { get; } = [Moves.InspectEyes1, Moves.InspectEyes2];

    public List<Animation> InspectHairColourAnims { get; } = [Moves.InspectHair1, Moves.InspectHair2, Moves.InspectHair3];

    public List<Animation> InspectTopAnims { get; } = [Moves.InspectShirt1, Moves.InspectShirt2];

    public List<Animation> InspectBottomAnims { get; } = [Moves.InspectPants1, Moves.InspectPants2];

    public List<Animation> InspectShoesAnims { get; } = [Moves.InspectShoes1, Moves.InspectShoes2];

    public List<Animation> InspectWatchAnims { get; } = [Moves.InspectWatch1, Moves.InspectWatch2];

    public List<Animation> InspectGlassesAnims { get; } = [Moves.InspectGlasses1, Moves.InspectGlasses2];

    /// <summary>The name by which the catalogue knows an outfit.</summary>
    public static string MakeKey(object outfit) => StudentData.GetOutfitOptionFromEnum(outfit);

    /// <summary>Whether the child wears what a place on the shelf holds.</summary>
    public bool IsEquiped(OutfitSlot slot, ItemSlot itemSlot) => itemSlot.OutfitOption is { } outfit && outfit.Equals(Data.GetOutfit(slot));

    /// <summary>Marks on the shelf what is worn, and lets the child try on the rest.</summary>
    public void BindItemEvents(OutfitSlot slot)
    {
        foreach (var item in Interface.ItemSlots.ToArray())
        {
            var takesOff = item.ItemState == ItemSlotState.RemoveButton;
            var isBare = takesOff && slot is OutfitSlot.Hat or OutfitSlot.Extras && Data.GetOutfit(slot) == null;
            WorldUISound.SetSilently(item.Toggle, isBare || IsEquiped(slot, item));
            item.Toggle.Interactable = item.ItemState is ItemSlotState.Unlocked or ItemSlotState.AvailableToPurchase or ItemSlotState.RemoveButton;
            if (takesOff && slot == OutfitSlot.Hair)
                item.Switched = isOn => TakeOffHatInHairTab(isOn, item);
            else
                item.Switched = isOn => ItemSlotChanged(slot, isOn, takesOff, item);
        }
    }

    /// <param name="enabled">Nothing happens when a place is switched off, since another one is on.</param>
    /// <param name="itemSlotIsBlank">Whether the place takes off what is worn.</param>
    public void ItemSlotChanged(OutfitSlot slot, bool enabled, bool itemSlotIsBlank, ItemSlot itemSlot)
    {
        if (!enabled)
            return;
        var outfit = itemSlotIsBlank ? null : itemSlot.OutfitData;
        _dressing?.Delete();
        _dressing = NewCoroutine(() => Dress(slot, outfit?.Object));
        if (outfit != null)
            InspectionOf(slot, outfit).Play(Player, this);
        if (slot is OutfitSlot.Hat or OutfitSlot.Extras)
            Interface.UpdateRemoveButton(slot, outfit?.Object);

        // The state of the place may be older than the last purchase.
        if (outfit != null && Interface.GetItemSlotState(outfit) == ItemSlotState.AvailableToPurchase)
            Interface.SetBuyButton(true, () => Buy(PlaceOf(outfit)), () => Revert(slot));
        else
            Interface.SetBuyButton(false);
    }

    public void Buy(ItemSlot itemSlot) => NewCoroutine(() => BuyInternal(itemSlot));

    public void Revert(OutfitSlot slot)
    {
        RevertItemsWeDontOwn();
        BindItemEvents(slot);
        // What is worn again need not be on the shelf.
        Interface.SetBuyButton(false);
    }

    /// <summary>Puts back what the child came in wherever it is only trying something on.</summary>
    public void RevertItemsWeDontOwn()
    {
        _dressing?.Delete();
        foreach (var (slot, original) in _originalOutfits)
        {
            // An outfit that the catalogue doesn't know is the child's own.
            if (OutfitData.GetDataByOutfitObject(Data.GetOutfit(slot)) is { Cost: not 0 } worn && !PlayerOutfitsOwn.Instance[worn.Asset])
                Data.SetOutfit(slot, original);
        }

        Data.Apply();
    }

    /// <summary>The slot that shows an outfit now. It may differ from the tapped one, because a finished purchase sorts the shelf again.</summary>
    private ItemSlot PlaceOf(OutfitData outfit) => Interface.ItemSlots.Find(item => item.OutfitData == outfit)!;

    private void TakeOffHatInHairTab(bool isOn, ItemSlot itemSlot)
    {
        ItemSlotChanged(OutfitSlot.Hat, isOn, itemSlotIsBlank: true, itemSlot);
        // Without the hat every hair is on offer again.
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
            Interface.SkinColourSlider.Value = Data.SkinValue = Interface.Skins.ValueOf(index));
        Bind(Interface.Eyes, Interface.Eyes.IndexOf(Data.EyeValue), eyes, index =>
            Interface.EyesColourSlider.Value = Data.EyeValue = Interface.Eyes.ValueOf(index));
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

    /// <param name="outfit">Null takes off what is worn there.</param>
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
        var flags = Pellora.WorldService!.FlagStore;
        Interface.Coins = flags.GetValue(InGameFlags.Coins, 0);
        Interface.Coins -= outfit.Cost;
        flags.Set(InGameFlags.Coins, Interface.Coins);
        (CommonUI.Instance as CommonUIGameWorld)?[CommonUI.IntValue.Coins] = Interface.Coins;
        PlayerOutfitsOwn.Instance[MakeKey(outfit.Object)] = true;
        Interface.SetBuyButton(false);
        FMODEvent.PlayOneShot(this, FMOD.Banks.UI.sfx.World.UnlockItem);
        yield return itemSlot.PlayUnlockItemSlotAnimation();

        // The child may have opened another tab meanwhile.
        if (Interface.Layout.GenericPanel.Active && Interface.CurrentOutfitSlot == outfit.OutfitCategory)
            Interface.RefreshItems(outfit.OutfitCategory);
        Player.PlayAnimation(Moves.InspectBuy, crossfadeDuration: Inspection.FadeSeconds);
        OnBuy?.Invoke();
    }
}
