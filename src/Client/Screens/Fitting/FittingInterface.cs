using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Animations.Screens.AvatarCustomisation.Internals.Animations.ButtonGreen;
using Client.Areas.Generated;
using Client.Assets.Screens;
using Client.Character;
using Client.CharacterCustomization;
using Client.EditorWorldData;
using Client.Enums;
using Client.GameData.Common;
using Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisationNew;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using static Client.Screens.Fitting.ItemSlot;

namespace Client.Screens.Fitting;

/// <summary>What is seen of the wardrobe: the mirror, the coins, and behind tabs the colours and the outfits on offer.</summary>
public sealed class FittingInterface(FittingScreen screen) : Physical(screen)
{
    private const int MinimumItemSlotSpacing = 20;
    private const int MinimumItemSlotPadding = 20;
    private const int Rows = 2;

    /// <summary>Half the height that the mirror shows, in metres.</summary>
    private const float MirrorSize = 0.88f;

    private readonly ItemSlot _slotMaster = new(screen);
    private PhysicalPool<ItemSlot> _slotPool = null!;
    private OutfitData? _onOffer;

    /// <summary>Raised before the new tab is filled.</summary>
    public event Action? TabChanged;

    /// <summary>The outfit is null if the child takes something off.</summary>
    public event Action<OutfitSlot, OutfitData?>? ItemChosen;

    public event Action<OutfitData>? PurchaseWanted;

    public override object PrefabKey => AvatarCustomisation.AvatarCustomisationNew;

    public override bool CanvasObject => true;

    public AvatarCustomisationNewLayout Layout { get; private set; } = null!;

    public SwatchRow Skins { get; private set; } = null!;

    public SwatchRow Eyes { get; private set; } = null!;

    public SwatchRow Hairs { get; private set; } = null!;

    public Dictionary<OutfitSlot, UiToggle> ItemTabs { get; private set; } = [];

    /// <summary>Null while the colours are shown.</summary>
    public OutfitSlot? CurrentOutfitSlot { get; private set; }

    public List<ItemSlot> ItemSlots { get; } = [];

    public int Coins => Pellora.WorldService!.FlagStore.GetValue(InGameFlags.Coins, 0);

    private ScrollRectSnap Pager => Layout.GenericScrollRectSnap;

    public bool IsUnlocked(OutfitData outfit) => screen.IsEditingNpcOutfit || outfit.Cost == 0 || PlayerOutfitsOwn.Instance[outfit.Asset];

    public ItemSlotState GetItemSlotState(OutfitData? data) =>
        data == null ? ItemSlotState.RemoveButton
        : IsUnlocked(data) ? ItemSlotState.Unlocked
        : OutfitData.GetDeal(data.Category) == OutfitDeal.Award ? ItemSlotState.LockedAward
        : Coins < data.Cost ? ItemSlotState.LockedNotEnoughCoins
        : ItemSlotState.AvailableToPurchase;

    public bool IsItemInTheVisibleFrame(ItemSlot itemSlot) => Pager.CurrentPoint == itemSlot.InPage;

    /// <summary>What a tab lists, the child's own things first. Null stands for taking off.</summary>
    public List<OutfitData?> GetContents(OutfitSlot slot)
    {
        var look = screen.Data;
        var outfits = OutfitData.GetOutfitData(slot, OutfitData.SuitOf(look.Gender), playerOutfitOnly: !screen.IsEditingNpcOutfit);
        var hat = slot == OutfitSlot.Hair ? OutfitData.GetDataByOutfitObject(look.Hat) : null;
        if (OutfitData.ParseToStudentHairs(hat?.Param1, look.Gender) is { Count: > 0 } fitting)
            outfits = outfits.FindAll(hair => fitting.Contains(hair.Object));
        List<OutfitData?> contents = [.. outfits.OrderBy(static outfit => !PlayerOutfitsOwn.Instance[outfit.Asset])];
        if (hat != null || slot is OutfitSlot.Hat or OutfitSlot.Extras)
            contents.Insert(0, null);
        return contents;
    }

    /// <summary>Counts to a new balance; to be called while the account still has the old one.</summary>
    public void ShowCoins(int coins) => CommonUIGameWorld.RunValue(Scope, Coins, coins, Layout.PointsText);

    /// <summary>While the child tries on something that it could buy, it has to buy that or take it off before it can leave.</summary>
    public void Offer(OutfitData? outfit)
    {
        // Not by the state of its slot, which may be older than the last purchase.
        var isForSale = GetItemSlotState(outfit) == ItemSlotState.AvailableToPurchase;
        _onOffer = isForSale ? outfit : null;
        Layout.BuyButton.Interactable = Layout.RevertButton.SceneObject.Active = isForSale;
        Layout.ExitButton.SceneObject.Active = !isForSale;
        AnimationUtility.Play(Layout.BuyButtonAnimator, isForSale ? ButtonGreenAnimations.ButtonBumping : ButtonGreenAnimations.None);
    }

    /// <summary>Fills the open tab anew.</summary>
    public void RefreshItems()
    {
        ItemSlots.ForEach(_slotPool.Release);
        ItemSlots.Clear();
        if (CurrentOutfitSlot is not { } slot)
            return;
        var contents = GetContents(slot);
        var perPage = ArrangeGrid(contents.Count);
        foreach (var outfit in contents)
        {
            var item = _slotPool.Get();
            item.SetParentAndReset(Layout.GenericIconGroupRect.Transform);
            item.Transform.MoveToLast();
            item.Toggle.Group = Layout.GenericToggleGroup;
            item.InPage = ItemSlots.Count / perPage;
            item.SetOutfitData(GetItemSlotState(outfit), outfit);
            item.Chosen = () => ItemChosen?.Invoke(outfit == null && slot == OutfitSlot.Hair ? OutfitSlot.Hat : slot, outfit);
            ItemSlots.Add(item);
        }

        ShowWhatIsWorn();
        UiLayout.RebuildNow(Layout.GenericContent);
        Pager.SetScreens(ItemSlots.Count == 0 ? 1 : ItemSlots[^1].InPage + 1);
    }

    public void ShowWhatIsWorn()
    {
        if (CurrentOutfitSlot is not { } slot)
            return;
        foreach (var item in ItemSlots)
        {
            item.ShowAsWorn(Equals(item.OutfitData?.Object, screen.Data.GetOutfit(slot)));
            if (item.ItemState == ItemSlotState.RemoveButton)
                item.ShowWhatItRemoves(slot == OutfitSlot.Extras ? OutfitSlot.Extras : OutfitSlot.Hat, screen.Data);
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new AvatarCustomisationNewLayout(SceneObject);
        _slotPool = new PhysicalPool<ItemSlot>(Scope, _slotMaster, 0);
        Skins = new SwatchRow(Layout.Colour1Skin1, static (row, i) => StudentCustomizer.SkinColorOf(row.ValueOf(i)));
        Eyes = new SwatchRow(Layout.Colour1EyeBlack, static (row, i) => StudentCustomizer.EyeColorOf(row.ValueOf(i)));
        Hairs = new SwatchRow(Layout.HairColour1Blonde, static (_, i) => StudentCustomizer.TintOf((HairColor)i));
        Layout.PointsText.Text = Coins.ToString(CultureInfo.InvariantCulture);
        Layout.BuyButton.Clicked += () => PurchaseWanted?.Invoke(_onOffer!);
        BindTabs();
        BindPager();
        HangTheMirror();
        Offer(null);
    }

    private void BindTabs()
    {
        ItemTabs = new Dictionary<OutfitSlot, UiToggle>
        {
            [OutfitSlot.Hair] = Layout.HeaderHairToggle,
            [OutfitSlot.Hat] = Layout.HeaderHatsToggle,
            [OutfitSlot.Top] = Layout.HeaderTopToggle,
            [OutfitSlot.Bottom] = Layout.HeaderBottomToggle,
            [OutfitSlot.Shoes] = Layout.HeaderShoesToggle,
            [OutfitSlot.Extras] = Layout.HeaderExtrasToggle,
        };
        Layout.HeaderColourToggle.Changed += isOn => OnTab(isOn, null);
        foreach (var (slot, tab) in ItemTabs)
            tab.Changed += isOn => OnTab(isOn, slot);
    }

    private void OnTab(bool isOn, OutfitSlot? slot)
    {
        if (!isOn)
            return;
        CurrentOutfitSlot = slot;
        Layout.ColourPanel.Active = slot == null;
        Layout.GenericPanel.Active = slot != null;
        Layout.GenericPanelTitle.Text = slot is OutfitSlot.Hat or OutfitSlot.Top or OutfitSlot.Bottom ? $"{slot}s" : $"{slot}";
        TabChanged?.Invoke();
        Offer(null);
        RefreshItems();
    }

    private void BindPager()
    {
        var left = Layout.GenericPanel.Find("Left")!.Get<UiButton>()!;
        var right = Layout.GenericPanel.Find("Right")!.Get<UiButton>()!;
        left.Clicked += Pager.Left;
        right.Clicked += Pager.Right;
        Tick += () =>
        {
            left.Interactable = Pager.CurrentPoint > 0;
            right.Interactable = Pager.CurrentPoint < Pager.screens - 1;
        };
    }

    /// <summary>Spaces the columns evenly, and pads the last page to a whole one.</summary>
    /// <returns>The slots of a page.</returns>
    private int ArrangeGrid(int count)
    {
        var grid = Layout.GenericLayoutGroup;
        var width = Layout.GenericScrollView.Size.X;
        var columns = Math.Max(1, (int)((width - MinimumItemSlotPadding) / (grid.CellSize.X + MinimumItemSlotSpacing)));
        var gap = width / columns - grid.CellSize.X;
        var pages = Math.Max(1, (count + Rows * columns - 1) / (Rows * columns));
        grid.Spacing = grid.Spacing with { X = gap };
        grid.Padding = grid.Padding with { Left = (int)(gap / 2) };
        Layout.GenericContent.SizeDelta = Layout.GenericContent.SizeDelta with { X = pages * width };
        return Rows * columns;
    }

    /// <summary>The camera of the world draws into the mirror for as long as the wardrobe hides all else.</summary>
    private void HangTheMirror()
    {
        var camera = GameCamera.VirtualCameraRender;
        var viewport = camera.Viewport;
        var target = camera.Target;
        var pixels = Layout.CharacterRenderer.Get<UiRect>()!.Size * GameCanvas.CanvasResolution.X / GameCanvas.CanvasWidth;
        var picture = new ManagedRenderTexture(Scope, (int)pixels.X, (int)pixels.Y, 24).RenderTexture;
        var shot = new RuntimeObjectCamera(BedroomAreaData.Global.CustomizerCam);
        shot.ClippingPlanes = shot.ClippingPlanes with { Y = Vector3.Distance(shot.Position, BedroomAreaData.Global.PlayerPos.Position) };
        GameCamera.Cinecamera.SetCamera(shot, LerpMode.Snap);
        GameCamera.Instance!.SetOrthographic(true, MirrorSize);
        camera.Viewport = new Rect(0, 0, 1, 1);
        camera.Target = picture;
        Layout.CharacterRenderer.Texture = picture;
        Deleted += _ =>
        {
            // The window may have changed its size meanwhile, and the canvas its texture.
            camera.Viewport = viewport;
            camera.Target = target.Exists() ? target : GameCanvas.RenderTexture;
            GameCamera.Instance?.SetOrthographic(false, 0);
        };
    }
}
