using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Areas.Generated;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.CharacterCustomization;
using Client.Enums;
using Client.GameData.Common;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController.StudentWardrobeAnimControllerAnimations;

namespace Client.Screens.Fitting;

/// <summary>The wardrobe: the child colours and dresses its own figure, and buys with its coins. It leaves with nothing that it doesn't own.</summary>
public sealed class FittingScreen(FittingScreen.Mode mode) : Screen
{
    private const float DegreesPerPixel = 0.5f;

    private readonly Dictionary<OutfitSlot, object?> _originalOutfits = [];
    private GeTransform _originalTransform = null!;
    private FittingTutorial _tutorial = null!;
    private Coroutine? _dressing;
    private (float PointerX, float Yaw)? _turnedFrom;
    private bool _hasLeft;

    public enum Mode
    {
        Customization,

        /// <summary>For development: everything can be worn, and nothing is saved.</summary>
        NpcDebug,
    }

    /// <summary>Raised when a purchase has been celebrated.</summary>
    public event Action? OnBuy;

    public event Action? OnItemChosen;

    public FittingInterface Interface { get; private set; } = null!;

    public StudentData Data => Player.Data;

    public bool IsEditingNpcOutfit => mode == Mode.NpcDebug;

    private static Player Player => GameWorldRuntime.Player;

    public override void HandleInput()
    {
        if (!VelmontInput.GetMouseButton(0))
            _turnedFrom = null;
        else if (_turnedFrom is var (pointerX, yaw))
            Player.LocalRotation = Rotations.FromEuler(0, yaw + (pointerX - VelmontInput.mousePosition.X) * DegreesPerPixel, 0);
    }

    /// <summary>Puts back what the child came in wherever it is only trying something on.</summary>
    public void RevertItemsWeDontOwn()
    {
        _dressing?.Delete();
        foreach (var (slot, original) in _originalOutfits)
        {
            if (OutfitData.GetDataByOutfitObject(Data.GetOutfit(slot)) is { } worn && !Interface.IsUnlocked(worn))
                Data.SetOutfit(slot, original);
        }

        Data.Apply();
    }

    public void Exit()
    {
        if (!IsEditingNpcOutfit)
        {
            RevertItemsWeDontOwn();
            Player.SaveOutfits();
            // Facing the mirror there is nothing close behind the head.
            Player.MoveToTransform(BedroomAreaData.Global.PlayerPos.Transform);
            Pellora.WorldService!.Avatar.UpdateImage(AvatarPortrait.Take(Player));
        }

        _hasLeft = true;
        GameCamera.Instance!.RevertToDefaultCameraForArea(LerpMode.Snap);
        Player.MoveToTransform(_originalTransform);
        ScreenManager.Back(this);
        Player.LookAt(GameCamera.Instance.ControllerPosition, tween: false);
        Player.NewCoroutine(ShowOff);
    }

    protected override void CreatePhysicals()
    {
        Interface = new FittingInterface(this);
        _tutorial = new FittingTutorial(this);
        Inspection.Initialize(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // It plays when this screen has gone.
        yield return Asset.LoadAsync<ObjectTemplate>(Effects.CustomisationFinishEffect, Player.Scope);
        yield return Player.Controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentWardrobeAnimController);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        foreach (var slot in Enum.GetValues<OutfitSlot>())
            _originalOutfits[slot] = Data.GetOutfit(slot);
        _originalTransform = new GeTransform(Player.Position, Player.Rotation);
        Player.KeepChangeable(this);
        Player.SetPlayerOutlineActive(false);
        Deleted += _ => LetThePlayerGo();

        Interface.Instantiate();
        Interface.Layout.MirrorFrame.Get<EngineComponentListener>()!.PointerDown +=
            _ => _turnedFrom ??= (VelmontInput.mousePosition.X, Player.Transform.LocalEuler.Y);
        Interface.Layout.ExitButton.Clicked += Exit;
        Interface.Layout.RevertButton.Clicked += Revert;
        Interface.TabChanged += RevertItemsWeDontOwn;
        Interface.ItemChosen += TryOn;
        Interface.PurchaseWanted += outfit => NewCoroutine(() => Buy(outfit));
        BindColours();
        _tutorial.Instantiate();
    }

    private static IEnumerator ShowOff()
    {
        Effect.Spawn(Player.Scope, Effects.CustomisationFinishEffect, Player, deleteWhenFinished: true);
        var pose = Player.NewAnimation(Moves.Costume);
        // The wardrobe's motions have no walk.
        while (!pose.IsDeleted && !Player.IsMoving)
            yield return null;
        if (Player.Controller.HasPushedController)
            Player.Controller.PopAnimationController();
    }

    private void LetThePlayerGo()
    {
        // In a restart the world goes first.
        if (IsNullOrDeleted(Player))
            return;
        Player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        if (!_hasLeft)
            Player.Controller.PopAnimationController();
    }

    private void BindColours()
    {
        Bind(Interface.Skins, Interface.Skins.IndexOf(Data.SkinValue), Inspection.Skin, index => Data.SkinValue = Interface.Skins.ValueOf(index));
        Bind(Interface.Eyes, Interface.Eyes.IndexOf(Data.EyeValue), Inspection.Eyes, index => Data.EyeValue = Interface.Eyes.ValueOf(index));
        Bind(Interface.Hairs, (int)Data.HairColor, Inspection.Hair, index => Data.HairColor = (HairColor)index);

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

    private void Revert()
    {
        RevertItemsWeDontOwn();
        Interface.Offer(null);
        Interface.ShowWhatIsWorn();
    }

    /// <param name="outfit">Null takes off what is worn there.</param>
    private void TryOn(OutfitSlot slot, OutfitData? outfit)
    {
        _dressing?.Delete();
        _dressing = NewCoroutine(() => Dress(slot, outfit));
        Inspection.Of(slot, outfit)?.Play(Player, this);
        Interface.Offer(outfit);
        OnItemChosen?.Invoke();
    }

    private IEnumerator Dress(OutfitSlot slot, OutfitData? outfit)
    {
        if (outfit != null && slot is not (OutfitSlot.Hair or OutfitSlot.Hat))
            yield return StudentData.LoadMaterial(outfit.Object, Player.Scope);
        Data.SetOutfit(slot, outfit?.Object);
        Data.UpdateCompatibleHairForHat();
        // Without the hat every hair is on offer again.
        if (slot != Interface.CurrentOutfitSlot)
            Interface.RefreshItems();
        Interface.ShowWhatIsWorn();
    }

    private IEnumerator Buy(OutfitData outfit)
    {
        var coins = Interface.Coins - outfit.Cost;
        Interface.ShowCoins(coins);
        Pellora.WorldService!.FlagStore.Set(InGameFlags.Coins, coins);
        PlayerOutfitsOwn.Instance[outfit.Asset] = true;
        Interface.Offer(null);
        FMODEvent.PlayOneShot(this, FMOD.Banks.UI.sfx.World.UnlockItem);
        yield return Interface.ItemSlots.FirstOrDefault(slot => slot.OutfitData == outfit)?.PlayUnlockItemSlotAnimation();
        Interface.RefreshItems();
        Player.PlayAnimation(Moves.InspectBuy, crossfadeDuration: Inspection.FadeSeconds);
        OnBuy?.Invoke();
    }
}
