/*
 * Offers hats on a small stage and repeats the offer until the child confirms one. Run sets the
 * scene and calls OfferHats in a loop; each round presents the hats, waits for a touch, and has
 * TryOn put the hat on the avatar and ask. A yes sets _isKept, which ends the loop and makes the
 * hat the child's own, while another answer brings the old hat back. The stage and the selected
 * hat are static, and Chosen translates the selection into its outfit data.
 */
using System.Collections;
using System.Collections.Generic;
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

/// <summary>Lets the child try on one or two hats until it keeps one. It runs for whoever creates it; no flow of the game does.</summary>
public sealed class RewardHatSequence(OutfitData hatAData, OutfitData? hatBData, bool overridePlayerMovingDenial)
    : SequenceScope<RewardHatSequence>(keepScreenActive: false)
{
    private const int ZoomMs = 1000;
    private const int ShowOffMs = 2000;

    private readonly List<Effect> _sparkles = [];
    /// <summary>
    /// Set only by the prompt's confirmation and never taken back, since it ends the loop in Run.
    /// </summary>
    private bool _isKept;

    static RewardHatSequence() => StaticState.Register(static () =>
    {
        Controller = null!;
        SelectedHat = null;
    });

    /// <summary>
    /// Each new sequence replaces this in CreatePhysicals, and SelectHat reads it, so it must be
    /// set before hats can be picked.
    /// </summary>
    public static RewardHatController Controller { get; private set; } = null!;

    /// <summary>None while the child chooses.</summary>
    public static StudentHat? SelectedHat { get; set; }

    /// <summary>
    /// Has meaning only after a selection: with none it would fall through to the second hat's
    /// data, which is null when one hat is offered.
    /// </summary>
    private OutfitData Chosen => SelectedHat == Controller.HatA ? hatAData : hatBData!;

    /// <summary>The hat that was touched in this frame.</summary>
    public static StudentHat? SelectHat()
    {
        if (!VelmontInput.GetMouseButtonDown(0))
            return null;
        var ray = GameCamera.GetMainCamera().RayThrough(VelmontInput.mousePosition);
        // The ray may meet other interactive objects first, so hits that belong to no hat are
        // passed over.
        foreach (var hit in Physics.RayCastAll(ray, float.MaxValue, Layers.INTERACT.ToMask()))
        {
            if (Controller.HatAt(hit.Collider.SceneObject) is { } hat)
                return hat;
        }

        return null;
    }

    protected override void CreatePhysicals()
    {
        Controller = new RewardHatController(this, hatAData, hatBData);
        Effect.Initialize(this, Sparks.HatDisappearEffect, Sparks.HatFlyingTrailEffect, Sparks.HatIdleSparkleEffect, Sparks.HatIdleWearingSparkleEffect);
    }

    protected override IEnumerator Run()
    {
        var child = Avatar.Player;
        var mode = CommonUI.CurrentDisplayMode;
        var music = new FMODEvent(FMOD.Banks.GMSequence.bgm.Activities.GMSequence.boxwaitingBGM, this, playOnLoad: true, fadeOutOnStop: true);
        FMODEvent.PlayOneShot(this, Sounds.ChooseHatsAppear);
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        // With the parameter true, moving is denied here and allowed again at the end. With false,
        // both steps leave the value as it was.
        child.Controller.DenialOfMoving |= overridePlayerMovingDenial;
        yield return child.Controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentSpellfightingAnimController);

        Avatar.Play(KidMoves.HatChooseEnter);
        Controller.Instantiate(child.Position, child.Rotation);
        while (!_isKept)
            yield return OfferHats();

        music.StopEvent();
        // The stage is still playing the zoom out that OfferHats started last, and the avatar's
        // controller is popped only after it.
        yield return AnimationUtility.GetCurrentAnimationLength(Controller.Animator);
        yield return child.Controller.PopAnimationController();
        // The pattern rejects both null and an empty list, so a hat without dances skips the show
        // and RandomItem gets at least one entry.
        if (OutfitData.ParseToStudentAnimations(Chosen.Param2) is { Count: > 0 } dances)
        {
            // The moves that go with hats are those of the wardrobe.
            yield return child.Controller.PushAnimatorController(Client.Assets.World.Physicals.Actors_.Player.StudentWardrobeAnimController);
            Avatar.Play(Rand.RandomItem(dances));
            yield return ShowOffMs;
            yield return child.Controller.PopAnimationController();
        }

        CommonUI.SetVisible(mode);
        child.Controller.DenialOfMoving &= !overridePlayerMovingDenial;
        Avatar.Play(ActorAnimations.Default);
    }

    private static IEnumerator Wear(object? hat)
    {
        // Null takes the hat off. The change is synced before it is applied, so callers have to
        // wait for this coroutine to see the result.
        Avatar.Player.Data.Hat = hat;
        yield return Avatar.Player.SyncOutfit();
        Avatar.Player.ApplyOutfits();
    }

    private IEnumerator OfferHats()
    {
        // Clears the choice of a rejected round; otherwise the loop below would take it at once
        // without a new touch.
        SelectedHat = null;
        foreach (var hat in Controller.Hats)
            Present(hat);
        // Touches count only after the stage's current animation, which from the second round on
        // is the zoom out of the round before.
        yield return AnimationUtility.GetCurrentAnimationLength(Controller.Animator);
        // A selection set from outside through the property is kept, and SelectHat is asked only
        // while there is none.
        while ((SelectedHat ??= SelectHat()) == null)
            yield return null;

        FMODEvent.PlayOneShot(this, Sounds.SelectHat);
        // With a single hat there is no other one, and nothing needs to vanish.
        if ((SelectedHat == Controller.HatA ? Controller.HatB : Controller.HatA) is { } other)
            Vanish(other);
        // Remembered before the head is bared, so that a refusal can restore it; it may be null if
        // the child wore no hat.
        var oldHat = Avatar.Player.Data.Hat;
        yield return Wear(null);
        AnimationUtility.Play(Controller.Animator, StageMoves.ZoomingInToKid);
        yield return ZoomMs;

        yield return TryOn();
        if (_isKept)
        {
            // The hat is marked as owned before the outfit is saved; the avatar already wears it
            // from TryOn.
            PlayerOutfitsOwn.Instance[Chosen.Asset] = true;
            Avatar.Player.SaveOutfits();
        }
        else
        {
            yield return Wear(oldHat);
            Avatar.Play(KidMoves.HatReturn);
        }

        AnimationUtility.Play(Controller.Animator, StageMoves.ZoomingOutFromKidCancel);
    }

    private IEnumerator TryOn()
    {
        Vanish(SelectedHat!);
        // Present adds two effects per hat in each round, so the list holds four for two hats.
        // Emptying it here keeps old effects from piling up over the rounds.
        _sparkles.ForEach(static sparkle => sparkle.Delete());
        _sparkles.Clear();
        yield return Wear(Chosen.Object);
        var glitter = Effect.Spawn(this, Sparks.HatIdleWearingSparkleEffect, Avatar.Player.Layout.HeadJoint.SceneObject);
        Avatar.Play(KidMoves.HatChosenEnter);
        var prompt = SetDependant(YesNoPrompt.Create());
        prompt.SnapButtonGroupToTheBottom();
        prompt.Confirmed += () => _isKept = true;
        // Waits until the prompt is gone. Without a confirmation _isKept stays false, and
        // OfferHats treats that as a refusal.
        yield return prompt;
        glitter.Delete();
    }

    private void Present(StudentHat hat)
    {
        // Needed from the second round on, because Vanish switched the hats off in the round
        // before.
        hat.SetActive(true);
        foreach (var key in new[] { Sparks.HatFlyingTrailEffect, Sparks.HatIdleSparkleEffect })
        {
            _sparkles.Add(Effect.Spawn(this, key, hat));
            _sparkles[^1].SetParent(hat);
        }
    }

    private void Vanish(StudentHat hat)
    {
        Effect.Spawn(this, Sparks.HatDisappearEffect, hat, deleteWhenFinished: true);
        hat.SetActive(false);
    }
}
