using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Client.Account;
using Client.Animations.Screens.AvatarCustomisation.Internals.Animations.ButtonGreen;
using Client.Areas.Generated;
using Client.Assets.Screens;
using Client.Character;
using Client.CharacterCustomization;
using Client.EditorWorldData;
using Client.Enums;
using Client.FMOD;
using Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisationNew;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;

namespace Client.Screens.Fitting;

/// <summary>The UI of the wardrobe: a mirror, the coin counter, and tabs with colours and outfits.</summary>
public sealed partial class FittingInterface : Physical
{
    private const int PreparedItemSlots = 60;
    private const float HalfMirrorHeightMetres = 0.72f;

    /// <summary>The depth in metres of the part of the room that the mirror shows behind the avatar: the whole rug, but not the wardrobe.</summary>
    private const float DepthBehindAvatar = 0.85f;

    /// <summary>The depth in metres that the mirror shows in front of the avatar: the outstretched arms, but no coins that lie in the room.</summary>
    private const float DepthInFrontOfAvatar = 0.8f;

    private readonly bool _everythingUnlocked;
    private readonly ItemSlot _slotTemplate;
    private PhysicalPool<ItemSlot> _itemSlotPool = null!;
    private Action<int, int>? _coinsChanged;
    private Action? _buyClicked;
    private Action? _revertClicked;

    public FittingInterface(Scope scope, bool everythingUnlocked) : base(scope)
    {
        _everythingUnlocked = everythingUnlocked;
        _slotTemplate = new ItemSlot(scope);
    }

    public override object PrefabKey => AvatarCustomisation.AvatarCustomisationNew;

    public override bool CanvasObject => true;

    public AvatarCustomisationNewLayout Layout { get; private set; } = null!;

    public SceneObject MirrorFrame => Layout.MirrorFrame;

    public UiSlider SkinColourSlider => Layout.SkinColourSlider;

    public UiSlider EyesColourSlider => Layout.EyesColourSlider;

    /// <summary>The tabs, in the order colours, hats, hair, tops, bottoms, shoes and extras.</summary>
    public UiToggle[] TabToggles { get; private set; } = [];

    public SwatchRow Skins { get; private set; } = null!;

    public SwatchRow Eyes { get; private set; } = null!;

    public SwatchRow Hairs { get; private set; } = null!;

    public List<UiToggle> SkinColourToggles => Skins.Toggles;

    /// <summary>Not used at present.</summary>
    public List<WorldUISound> SkinColourSounds => Skins.Sounds;

    /// <summary>The toggles for black, brown, hazel, green, blue and grey eyes.</summary>
    public List<UiToggle> EyeColourToggles => Eyes.Toggles;

    /// <summary>Not used at present.</summary>
    public List<WorldUISound> EyeColourSounds => Eyes.Sounds;

    /// <summary>The toggles for hair colours, in the order of <see cref="HairColor"/>.</summary>
    public List<UiToggle> HairColourToggles => Hairs.Toggles;

    /// <summary>Not used at present.</summary>
    public List<WorldUISound> HairColourSounds => Hairs.Sounds;

    /// <summary>The number on the coin counter, which counts up or down to a new value.</summary>
    public int Coins
    {
        get;
        set
        {
            _coinsChanged?.Invoke(field, value);
            field = value;
        }
    }

    /// <summary>Enables or disables the buttons that buy or take off an unpaid outfit. While they are enabled, the exit button is hidden.</summary>
    public void SetBuyButton(bool enabled, Action? buyClicked = null, Action? revertClicked = null)
    {
        _buyClicked = buyClicked;
        _revertClicked = revertClicked;
        Layout.BuyButton.Interactable = enabled;
        AnimationUtility.Play(Layout.BuyButtonAnimator, enabled ? ButtonGreenAnimations.ButtonBumping : ButtonGreenAnimations.None);
        Layout.RevertButton.SceneObject.Active = enabled;
        Layout.ExitButton.SceneObject.Active = !enabled;
    }

    /// <summary>Makes each tab show its contents when it is opened: the colours in a panel of their own, and the outfits in the grid.</summary>
    public void SetContentsOnTheFly()
    {
        Layout.HeaderColourToggle.Changed += isOn =>
        {
            Layout.ColourPanel.Active = isOn;
            Layout.GenericPanel.Active = !isOn;
            if (isOn)
                SetBuyButton(false);
        };
        FillFrom(Layout.HeaderHairToggle, OutfitSlot.Hair);
        FillFrom(Layout.HeaderHatsToggle, OutfitSlot.Hat);
        FillFrom(Layout.HeaderTopToggle, OutfitSlot.Top);
        FillFrom(Layout.HeaderBottomToggle, OutfitSlot.Bottom);
        FillFrom(Layout.HeaderShoesToggle, OutfitSlot.Shoes);
        FillFrom(Layout.HeaderExtrasToggle, OutfitSlot.Extras);
        NewCoroutine(PreloadIcons);

        void FillFrom(UiToggle tab, OutfitSlot slot) => tab.Changed += isOn =>
        {
            if (!isOn)
                return;
            SetBuyButton(false);
            NewCoroutine(() => UpdateContentsInternal(slot));
        };
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _itemSlotPool = new PhysicalPool<ItemSlot>(Scope, _slotTemplate, PreparedItemSlots);
        Layout = new AvatarCustomisationNewLayout(SceneObject);
        Layout.GenericPanel.Active = false;
        SetUpMirror();
        Layout.BuyButton.Clicked += () => _buyClicked?.Invoke();
        Layout.RevertButton.Clicked += () => _revertClicked?.Invoke();
        SetBuyButton(false);
        TabToggles =
        [
            Layout.HeaderColourToggle, Layout.HeaderHatsToggle, Layout.HeaderHairToggle, Layout.HeaderTopToggle,
            Layout.HeaderBottomToggle, Layout.HeaderShoesToggle, Layout.HeaderExtrasToggle,
        ];
        Skins = new SwatchRow(Layout.Colour1Skin1, static (row, i) => StudentCustomizer.SkinColorOf(row.ValueOf(i)));
        Eyes = new SwatchRow(Layout.Colour1EyeBlack, static (row, i) => StudentCustomizer.EyeColorOf(row.ValueOf(i)));
        Hairs = new SwatchRow(Layout.HairColour1Blonde, static (_, i) => StudentCustomizer.TintOf((HairColor)i));
        BindPager();
        UpdateCoins();
        Layout.PointsText.Text = Coins.ToString(CultureInfo.InvariantCulture);
        _coinsChanged = (before, now) => CommonUIGameWorld.RunValue(Scope, before, now, Layout.PointsText);
        var flags = Pellora.WorldService!.FlagStore;
        flags.Updated += UpdateCoins;
        Deleted += _ => flags.Updated -= UpdateCoins;
    }

    private void UpdateCoins() => Coins = Pellora.WorldService!.FlagStore.GetValue(InGameFlags.Coins, 0);

    private void BindPager()
    {
        var pager = Layout.GenericScrollRectSnap;
        var left = Layout.GenericPanel.Require("Left").Get<UiButton>()!;
        var right = Layout.GenericPanel.Require("Right").Get<UiButton>()!;
        left.Clicked += pager.Left;
        right.Clicked += pager.Right;
        Tick += () =>
        {
            left.Interactable = pager.CurrentPoint > 0;
            right.Interactable = pager.CurrentPoint < pager.screens - 1;
        };
    }

    /// <summary>Makes the world's camera draw into the mirror until the wardrobe closes, since the wardrobe hides everything else.</summary>
    private void SetUpMirror()
    {
        var camera = GameCamera.VirtualCameraRender;
        var pixels = Layout.CharacterRenderer.Get<UiRect>()!.Size * GameCanvas.CanvasResolution.X / GameCanvas.CanvasWidth;
        var target = new ManagedRenderTexture(Scope, (int)pixels.X, (int)pixels.Y, depth: 24).RenderTexture;
        var view = new RuntimeObjectCamera(BedroomAreaData.Global.CustomizerCam);
        var avatarDistance = Vector3.Distance(view.Position, BedroomAreaData.Global.PlayerPos.Position);
        view.ClippingPlanes = new Vector2(avatarDistance - DepthInFrontOfAvatar, avatarDistance + DepthBehindAvatar);
        GameCamera.Cinecamera.SetCamera(view, LerpMode.Snap);
        GameCamera.Instance!.SetOrthographic(true, HalfMirrorHeightMetres);
        // The avatar's shadow is hardly visible here, but rendering the shadow map would take a quarter of each frame.
        camera.DrawsShadows = false;
        Layout.CharacterRenderer.Texture = target;
        DrawIntoMirror();
        // When the window changes its size, the canvas resets the camera's target.
        GameCanvas.OnEnforceAspectRatio += DrawIntoMirror;
        Deleted += _ =>
        {
            GameCanvas.OnEnforceAspectRatio -= DrawIntoMirror;
            camera.Viewport = GameCanvas.FullViewPort;
            camera.Target = GameCanvas.RenderTexture;
            camera.DrawsShadows = true;
            GameCamera.Instance?.SetOrthographic(false, 0);
        };

        void DrawIntoMirror()
        {
            camera.Viewport = new Rect(0, 0, 1, 1);
            camera.Target = target;
        }
    }
}
