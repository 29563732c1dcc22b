using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using KidMoves = Client.Animations.World.Physicals.Actors.Player.StudentRewardHatAnimController.StudentRewardHatAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence;
using Sparks = Client.Assets.Common.Effects;
using StageMoves = Client.Animations.Sequences.RewardHat.Physicals.RewardHatController.RewardHatControllerAnimations;

namespace Client.Sequences.RewardHat;

/// <summary>The sequence in which the player tries on one or two hats and keeps one. Not used at present.</summary>
public sealed class RewardHatSequence(OutfitData hatAData, OutfitData? hatBData, bool overridePlayerMovingDenial)
    : SequenceScope<RewardHatSequence>(keepScreenActive: false)
{
    /// <summary>The maximum number of hats that are offered. Not used at present.</summary>
    public const int HatNum = 2;

    private const float EnterCrossfadeSeconds = 0.05f;
    private const int ZoomMs = 1000;
    private const int PoseMs = 2000;

    private readonly List<Effect> _hatEffects = [];
    private FMODEvent _bgm = null!;
    private bool _isKept;

    /// <summary>Whether the sequence has loaded and is running. Not used at present.</summary>
    public static new bool IsRunning => Instance != null;

    public static RewardHatController Controller { get; private set; } = null!;

    /// <summary>The hat that the player has selected, or null while there is a choice.</summary>
    public static StudentHat? SelectedHat { get; set; }

    /// <summary>The hat that the player has not selected, or null while there is a choice or if only one hat is offered.</summary>
    public StudentHat? TheOtherHat { get; private set; }

    private OutfitData Chosen => SelectedHat == Controller.HatA ? hatAData : hatBData!;

    /// <summary>Returns the hat that has been tapped in this frame, or null.</summary>
    public static StudentHat? SelectHat()
    {
        if (!VelmontInput.GetMouseButtonDown(0))
            return null;
        var ray = GameCamera.GetMainCamera().RayThrough(VelmontInput.mousePosition);
        foreach (var hit in Physics.RayCastAll(ray, float.MaxValue, Layers.INTERACT.ToMask()))
        {
            if (Controller.HatAt(hit.Collider.SceneObject) is { } hat)
                return hat;
        }

        return null;
    }

    /// <summary>Attaches an effect to each hat.</summary>
    /// <param name="effectObject">The asset key of the effect.</param>
    /// <param name="effects">The list to which the new effects are added.</param>
    public void AddHatsVFX(object effectObject, List<Effect> effects)
    {
        foreach (var hat in Controller.Hats)
        {
            var effect = Effect.Spawn(this, effectObject, Controller);
            effect.SetParent(hat);
            effect.LocalPosition = Vector3.Zero;
            effects.Add(effect);
        }
    }

    protected override void CreatePhysicals()
    {
        _bgm = new FMODEvent(FMOD.Banks.GMSequence.bgm.Activities.GMSequence.boxwaitingBGM, this, fadeOutOnStop: true);
        Controller = new RewardHatController(this, hatAData, hatBData);
        Effect.Initialize(
            this, Sparks.HatDisappearEffect, Sparks.HatFlyingTrailEffect, Sparks.HatIdleSparkleEffect, Sparks.HatIdleWearingSparkleEffect);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _bgm.Loading;
    }

    protected override IEnumerator Run()
    {
        var player = RewardedPlayer.Player;
        var mode = CommonUI.CurrentDisplayMode;
        _bgm.Play();
        FMODEvent.PlayOneShot(this, Sounds.ChooseHatsAppear);
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        player.Controller.DenialOfMoving |= overridePlayerMovingDenial;
        var tryingOn = NewTransient("Trying on hats");
        player.KeepChangeable(tryingOn);
        // The avatar stands still for a while, and must not be included in the game of a classmate nearby.
        player.DismissWorldActivity();
        player.WorldActivity = tryingOn;
        tryingOn.Deleted += _ => player.WorldActivity = null;
        player.SetPlayerOutlineActive(false);
        // The animator controller of the monster game also contains the hat animations.
        yield return player.Controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentSpellfightingAnimController);

        RewardedPlayer.Play(KidMoves.HatChooseEnter, EnterCrossfadeSeconds);
        Controller.Instantiate(player.Position, player.Rotation);
        PresentHats();
        yield return AnimationUtility.GetCurrentAnimationLength(Controller.Animator);
        while (!_isKept)
            yield return OfferHats();

        yield return player.Controller.PopAnimationController();
        if (OutfitData.ParseToStudentAnimations(Chosen.Param2) is { Count: > 0 } dances)
            yield return Dance(Rand.RandomItem(dances));
        CommonUI.SetVisible(mode);
        tryingOn.Delete();
        player.SetPlayerOutlineActive(true, reinitialiseHighlight: true);
        player.Controller.DenialOfMoving &= !overridePlayerMovingDenial;
        RewardedPlayer.Play(ActorAnimations.Default);
    }

    private static IEnumerator Wear(object? hat)
    {
        RewardedPlayer.Player.Data.Hat = hat;
        yield return RewardedPlayer.Player.SyncOutfit();
        RewardedPlayer.Player.Data.Apply();
    }

    private static IEnumerator Dance(Animation dance)
    {
        // The dances belong to the wardrobe's animator controller.
        var controller = RewardedPlayer.Player.Controller;
        yield return controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentWardrobeAnimController);
        RewardedPlayer.Play(dance);
        yield return PoseMs;
        yield return controller.PopAnimationController();
    }

    private IEnumerator OfferHats()
    {
        SelectedHat = null;
        TheOtherHat = null;
        while (SelectedHat == null)
        {
            SelectedHat = SelectHat();
            if (SelectedHat == null)
                yield return null;
        }

        FMODEvent.PlayOneShot(this, Sounds.SelectHat);
        TheOtherHat = SelectedHat == Controller.HatA ? Controller.HatB : Controller.HatA;
        if (TheOtherHat != null)
            Vanish(TheOtherHat);
        var oldHat = RewardedPlayer.Player.Data.Hat;
        if (oldHat != null)
            yield return Wear(null);
        AnimationUtility.Play(Controller.Animator, StageMoves.ZoomingInToKid);
        yield return ZoomMs;

        yield return TryOn();
        if (_isKept)
        {
            PlayerOutfitsOwn.Instance[Chosen.Asset] = true;
            RewardedPlayer.Player.SaveOutfits();
            _bgm.StopEvent();
        }
        else
        {
            yield return Wear(oldHat);
            RewardedPlayer.Play(KidMoves.HatReturn);
        }

        AnimationUtility.Play(Controller.Animator, StageMoves.ZoomingOutFromKidCancel);
        if (!_isKept)
            PresentHats();
        yield return AnimationUtility.GetAnimationLength(Controller.Animator, StageMoves.ZoomingOutFromKidCancel.Name);
    }

    private IEnumerator TryOn()
    {
        Vanish(SelectedHat!);
        yield return Wear(Chosen.Object);
        // The effect uses the avatar's rotation, because the head joint is tilted.
        var glitter = Effect.Spawn(this, Sparks.HatIdleWearingSparkleEffect, RewardedPlayer.Player.Layout.HeadJoint.Position, RewardedPlayer.Player.Rotation);
        RewardedPlayer.Play(KidMoves.HatChosenEnter);
        var prompt = SetDependant(YesNoPrompt.Create());
        prompt.SnapButtonGroupToTheBottom();
        prompt.Confirmed += () =>
        {
            _isKept = true;
            FMODEvent.PlayOneShot(this, FMOD.Banks.UI.sfx.World.ConfirmButton);
        };
        prompt.Cancelled += () => FMODEvent.PlayOneShot(this, FMOD.Banks.UI.sfx.World.DismissButton);
        yield return prompt;
        glitter.Delete();
    }

    private void PresentHats()
    {
        foreach (var hat in Controller.Hats)
            hat.SetActive(true);
        _hatEffects.ForEach(static effect => effect.Delete());
        _hatEffects.Clear();
        AddHatsVFX(Sparks.HatFlyingTrailEffect, _hatEffects);
        AddHatsVFX(Sparks.HatIdleSparkleEffect, _hatEffects);
    }

    private void Vanish(StudentHat hat)
    {
        Effect.Spawn(this, Sparks.HatDisappearEffect, hat, deleteWhenFinished: true);
        hat.SetActive(false);
    }
}
