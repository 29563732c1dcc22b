using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Areas.Generated;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.Character;
using Client.CharacterCustomization;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController.StudentWardrobeAnimControllerAnimations;

namespace Client.Screens.Fitting;

/// <summary>The wardrobe, in which players change their avatar and buy outfits. Outfits that were not bought are taken off at the end.</summary>
public sealed partial class FittingScreen(FittingScreen.Mode mode) : Screen
{
    private const float DegreesPerPixel = 0.5f;

    /// <summary>The avatar's own outfits, without those that are only tried on.</summary>
    private readonly Dictionary<OutfitSlot, object?> _wornOutfits = [];

    private GeTransform _originalTransform = null!;
    private FittingTutorial _tutorial = null!;
    private (float PointerX, float Yaw)? _turnStart;
    private bool _hasLeft;

    /// <summary>The purposes of the wardrobe.</summary>
    public enum Mode
    {
        Customization,

        /// <summary>A debug mode in which everything can be worn and nothing is saved. Not used at present.</summary>
        NpcDebug,
    }

    public FittingInterface Interface { get; private set; } = null!;

    /// <summary>Not used at present.</summary>
    public StudentCustomizer Customizer => Player.Customizer;

    public StudentData Data => Player.Data;

    public bool IsEditingNpcOutfit => mode == Mode.NpcDebug;

    private static Player Player => GameWorldRuntime.Player;

    /// <summary>Renders a new portrait of the avatar for the account.</summary>
    public static void CreateNewAvatarImage() => Pellora.WorldService!.Avatar.UpdateImage(AvatarPortrait.CreatePng(Player));

    public override void HandleInput()
    {
        if (!VelmontInput.GetMouseButton(0))
            _turnStart = null;
        if (_turnStart is not var (pointerX, yaw))
            return;
        var turn = (pointerX - VelmontInput.mousePosition.X) * DegreesPerPixel;
        Player.LocalRotation = Rotations.FromEuler(0, yaw + turn, 0);
    }

    /// <summary>Starts turning the avatar with the pointer, until it is released.</summary>
    public void MouseDownOnMirror(PointerEvent pointer) => _turnStart ??= (VelmontInput.mousePosition.X, Player.Transform.LocalEuler.Y);

    public void Exit()
    {
        if (!IsEditingNpcOutfit)
            SaveLook();
        _hasLeft = true;
        GameCamera.Instance!.RevertToDefaultCameraForArea(LerpMode.Snap);
        Player.MoveToTransform(_originalTransform);
        ScreenManager.Back(this);
        Player.LookAt(GameCamera.Instance.ControllerPosition, tween: false);
        Player.NewCoroutine(PoseInNewOutfit);
    }

    protected override void CreatePhysicals()
    {
        Interface = new FittingInterface(this, everythingUnlocked: IsEditingNpcOutfit);
        _tutorial = new FittingTutorial(this);
        Effect.Initialize<Effects>(this);
        Effect.Initialize(this, HatEffect);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // The effect plays after this screen has been deleted.
        yield return Asset.LoadAsync<ObjectTemplate>(Effects.CustomisationFinishEffect, Player.Scope);
        yield return Player.Controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentWardrobeAnimController);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        Player.KeepChangeable(this);
        Deleted += _ => ReleasePlayer();
        Interface.Instantiate();
        foreach (var slot in Enum.GetValues<OutfitSlot>())
            _wornOutfits[slot] = Data.GetOutfit(slot);
        _originalTransform = new GeTransform(Player.Position, Player.Rotation);
        Player.SetPlayerOutlineActive(false);

        Interface.MirrorFrame.Get<EngineComponentListener>()!.PointerDown += MouseDownOnMirror;
        Interface.ItemSlotsCreated += BindItemEvents;
        Interface.SetContentsOnTheFly();
        Interface.Layout.ExitButton.Clicked += () => NewCoroutine(ExitOnceDressed);
        if (!IsEditingNpcOutfit)
        {
            Pellora.WorldService!.RegisterOpenWork(this, SaveLook);
            foreach (var tab in Interface.TabToggles)
                tab.Changed += _ => RevertItemsWeDontOwn();
        }

        BindColours();
        _tutorial.Instantiate();
    }

    private void SaveLook()
    {
        RevertItemsWeDontOwn();
        Player.SaveOutfits();
        // The child may have turned the avatar away from the light, which comes from the side of the mirror.
        Player.MoveToTransform(BedroomAreaData.Global.PlayerPos.Transform);
        CreateNewAvatarImage();
    }

    private static IEnumerator PoseInNewOutfit()
    {
        Effect.Spawn(Player.Scope, Effects.CustomisationFinishEffect, Player, deleteWhenFinished: true);
        var pose = Player.NewAnimation(Moves.Costume);
        // The wardrobe's animator controller has no walk animation, so it is removed when the player starts moving.
        while (!pose.IsDeleted && !Player.IsMoving)
            yield return null;
        if (Player.Controller.HasPushedController)
            Player.Controller.PopAnimationController();
    }

    /// <summary>Leaves as soon as the chosen outfits have loaded, because leaving saves the clothes that the player is wearing.</summary>
    private IEnumerator ExitOnceDressed()
    {
        // The player may choose another outfit meanwhile.
        while (_dressing.Values.FirstOrDefault(IsNotNullAndNotDeleted) is { } dressing)
            yield return dressing;
        if (!_hasLeft)
            Exit();
    }

    private void ReleasePlayer()
    {
        // When the program restarts, the world is deleted first.
        if (IsNullOrDeleted(GameWorldRuntime.PlayerOrNull))
            return;
        Player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        if (!_hasLeft)
            Player.Controller.PopAnimationController();
    }
}
