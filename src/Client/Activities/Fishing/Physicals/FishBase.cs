using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Motions;
using Velmont.Curriculum.Data.Objects;
using BubbleMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.Bubbles.FishBubbleAC.FishBubbleAnimations;
using FishMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.PikeFishAC.FishAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish that can be caught: an ordinary one swims to and fro in its lane, and a special one crosses it once.</summary>
public abstract class FishBase : MotionPhysical
{
    /// <summary>The cross-fade with which this class starts animations, as a fraction of the current state's length.</summary>
    public const float CrossfadeDuration = 0.2f;

    /// <summary>Fish turn around before the end of their lane, while they are still on the screen.</summary>
    private const float TurningShare = 0.75f;

    /// <summary>Fish that do not come back swim on past the end of their lane.</summary>
    private const float LeavingShare = 1.5f;

    /// <summary>The share of a leg in which a fish gathers speed, and in which it slows down again.</summary>
    private const float EasingShare = 0.15f;

    private const float EasingSeconds = 1.5f;
    private const float TurnSeconds = 1;

    /// <summary>The width of the strip around the screen in which a fish still counts as visible, relative to the screen.</summary>
    private const float VisibleMargin = 0.4f;

    private Vector3 _initialPosition;
    private Vector3 _destinationPosition;
    private Vector3 _destinationRotation;
    private FishPerfect? _fishPerfectParticle;
    private int _turnCount;

    protected FishBase(FishingActivity activity) : base(activity) => FishPerfect.Prepare(activity);

    /// <summary>The kinds of movement of a fish.</summary>
    public enum FishActonState
    {
        Stop = 0,
        Swimming = 1,
        Flying = 2,
    }

    /// <summary>The fish that fly to a pelican.</summary>
    public static List<FishBase> FishListOnTheWayToPelican { get; } = [];

    /// <summary>The fish that a pelican has rejected and that have not landed yet.</summary>
    public static List<FishBase> FishListOnTheWayBack { get; } = [];

    public FishActonState ActionState { get; protected set; }

    /// <summary>Not used at present.</summary>
    public LearningCategory AnswerType { get; protected set; }

    /// <summary>The word that the fish carries; null for a special fish.</summary>
    public CurriculumWord? Answer { get; protected set; }

    /// <summary>Whether the fish touches the bait.</summary>
    public bool IsOnBait { get; set; }

    /// <summary>The swimming speed in metres a second.</summary>
    public float Speed { get; set; } = 1;

    public bool GoRight { get; private set; }

    /// <summary>Whether a pelican has eaten the fish. Not used at present.</summary>
    public bool Succeeded { get; protected set; }

    /// <summary>Whether a caught fish has left the water and is not on its way back.</summary>
    public bool InTheAir { get; protected set; }

    /// <summary>The point at the mouth to which the bait moves.</summary>
    public SceneObject LineAnchor { get; protected set; } = null!;

    public SceneObject SkinBodyJnt { get; protected set; } = null!;

    public Animator Animator { get; protected set; } = null!;

    /// <summary>The animator of the answer bubble; null for a special fish.</summary>
    public Animator? BubbleAnimator { get; protected set; }

    /// <summary>Whether the fish reacts to taps at all. <see cref="Bait.Accepts"/> has further conditions, such as that the fish is not in flight.</summary>
    public bool Tapable { get; protected set; } = true;

    /// <summary>Whether the fish is swimming away for good.</summary>
    public bool IsLeaving { get; protected set; }

    public virtual bool IsSpecialFish => false;

    /// <summary>Whether the catch was a perfect one, which the fish shows by its glitter.</summary>
    public bool Perfect
    {
        get => _fishPerfectParticle != null;
        set
        {
            if (value)
            {
                _fishPerfectParticle ??= FishPerfect.SpawnAttach(this);
                return;
            }

            _fishPerfectParticle?.Delete();
            _fishPerfectParticle = null;
        }
    }

    /// <summary>Gives the fish its answer. A special fish ignores it.</summary>
    public abstract void Set(LearningCategory answerType, CurriculumWord answer, WordAssets assets);

    /// <param name="mouthPosition">The end of the flight.</param>
    /// <param name="pelicanManager">The manager of the pelican that judges the fish.</param>
    /// <param name="fishRod">The control of the rod. The height of the rod's tip shapes the curve on which a rejected fish flies back.</param>
    /// <param name="onPelicanResponseAnimated">Called when the pelican has shown what it thinks of the fish.</param>
    /// <param name="onComplete">Called with true when the fish has been eaten, and with false when it is back in the water.</param>
    public abstract void PullToPelican(
        Vector3 mouthPosition, PelicanManager pelicanManager, FishingControl fishRod, Action onPelicanResponseAnimated, Action<bool> onComplete);

    public abstract void PullToOtter(Vector3 mouthPosition, FishingOtter fishingOtter, FishingControl fishRod);

    /// <summary>Deletes the fish with the effect of being eaten, and tells the manager that the pelican has eaten.</summary>
    public abstract void Burst(PelicanManager pelicanManager, Action? onCorrectFish);

    /// <summary>Begins a leg through the lane.</summary>
    /// <param name="initial">The start of the leg.</param>
    /// <param name="destination">The end of the leg.</param>
    /// <param name="shortenDestination">Whether to turn around before the destination.</param>
    /// <param name="rotateTweenEnabled">Whether the fish is seen turning; otherwise it faces the destination at once.</param>
    public virtual void Spawn(Vector3 initial, Vector3 destination, bool shortenDestination, bool rotateTweenEnabled)
    {
        if (shortenDestination)
            destination.X *= TurningShare;
        _initialPosition = initial;
        _destinationPosition = destination;
        GoRight = destination.X > initial.X;
        Position = initial;

        // The yaw for going left is -90 degrees, but rotations read as 0 to 360, and the turn interpolates the plain numbers.
        _destinationRotation = new Vector3(0, GoRight ? 90 : 270, 0);
        if (!rotateTweenEnabled)
            Rotation = Rotations.FromEuler(_destinationRotation);
        StopAllMotions();
        CreateSwimAction(1, willTurnAround: true, attachBubbleParticle: false);

        // This comes last, because the last animation of a frame replaces the others. It leads back to swimming.
        if (rotateTweenEnabled)
            Animate(FishMoves.Turn);
    }

    /// <summary>Swims on from where the fish is.</summary>
    /// <param name="durationMultiplier">Above 1 for a slower fish, below 1 for a faster one.</param>
    /// <param name="willTurnAround">Whether the fish comes back; otherwise it is deleted at the end. A special fish never comes back.</param>
    /// <param name="attachBubbleParticle">Whether the fish leaves a trail of air bubbles.</param>
    public void CreateSwimAction(float durationMultiplier, bool willTurnAround, bool attachBubbleParticle)
    {
        if (!IsActive)
            return;
        Animate(FishMoves.Swim);
        ActionState = FishActonState.Swimming;
        var comesBack = willTurnAround && !IsSpecialFish;
        var destination = _destinationPosition;
        if (!comesBack)
            destination.X *= LeavingShare;
        var bubbles = attachBubbleParticle ? AttachBubbles() : null;
        var seconds = Vector3.Distance(Position, destination) / Speed * durationMultiplier;

        var turn = new RotateTo(_destinationRotation, TurnSeconds, GoRight ? RotateTo.Operator.INCREMENT : RotateTo.Operator.DECREMENT);
        var swim = new Sequence(CreateSwimPath(destination, seconds, comesBack));
        RunMotion([new Parallel([turn, swim]), new Callback(_ => EndLeg(bubbles, comesBack ? TurnAround : Delete))]);
    }

    public void TurnAround()
    {
        _turnCount++;
        Spawn(_destinationPosition, _initialPosition, shortenDestination: _turnCount == 1, rotateTweenEnabled: true);
    }

    /// <summary>Not used at present.</summary>
    public void SwimNormalSpeed() => SwimOn(1);

    public void SpeedUp() => SwimOn(0.5f);

    /// <summary>Swims at half speed, because the bait is coming.</summary>
    public void SlowDown()
    {
        if (BubbleAnimator != null)
            AnimationUtility.Play(BubbleAnimator, BubbleMoves.FishBubbleActivate);
        if (ActionState != FishActonState.Stop)
            SwimOn(2);
    }

    public void StopFish()
    {
        ActionState = FishActonState.Stop;
        StopAllMotions();
    }

    public void Bite()
    {
        Animate(FishMoves.OnBite);
        StopFish();
    }

    public void Catch() => Animate(FishMoves.Catch);

    /// <summary>Swims off for good. A fish in flight finishes its flight.</summary>
    public void Leaves(bool stopAll)
    {
        if (IsLeaving || ActionState == FishActonState.Flying)
            return;
        if (stopAll)
            StopAllMotions();
        SwimAway();
    }

    /// <summary>Whether the fish is on the screen, or nearly.</summary>
    public bool IsVisible()
    {
        var place = GameCanvas.WorldToScreen(Position) / new Vector2(GameCanvas.ScreenWidth, GameCanvas.ScreenHeight);
        return place is { X: > -VisibleMargin and < 1 + VisibleMargin, Y: > -VisibleMargin and < 1 + VisibleMargin };
    }

    public virtual void CleanBeforeGoingToPelicanMouth()
    {
    }

    public virtual void SetTapable(bool tapable) => Tapable = tapable;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        InTheAir = false;
        BindLayoutObjects();
    }

    /// <summary>Finds the animator and the joints in the template.</summary>
    protected abstract void BindLayoutObjects();

    /// <summary>Creates the motions that take the fish from where it is to a destination.</summary>
    /// <remarks>
    /// Override this for a fish that swims differently, in <see cref="GenericFish"/> for the ordinary kinds. It is called again in the middle of a leg
    /// when the fish changes its speed for the bait, so take the height of the lane from the destination, not from the fish.
    /// </remarks>
    /// <param name="destination">The end of the leg.</param>
    /// <param name="seconds">The time that the leg should take.</param>
    /// <param name="turnsAround">Whether the fish slows down at the destination, to come back.</param>
    protected virtual List<Motion> CreateSwimPath(Vector3 destination, float seconds, bool turnsAround)
    {
        var easing = new Vector3((destination.X - _initialPosition.X) * EasingShare, 0, 0);
        var start = new MoveTo(Position + easing, EasingSeconds, MotionEase.InQuad);
        if (!turnsAround)
        {
            // The eased start counts as one second here, so that the leg takes half a second longer.
            return [start, new MoveTo(destination, Math.Max(1, seconds - 1))];
        }

        var steadySeconds = Math.Max(EasingSeconds, seconds - 2 * EasingSeconds);
        return [start, new MoveTo(destination - easing, steadySeconds), new MoveTo(destination, EasingSeconds, MotionEase.OutQuad)];
    }

    protected Bubbles AttachBubbles()
    {
        var bubbles = Bubbles.GetClone(Scope);
        bubbles.Attach(this, dependOn: true);
        return bubbles;
    }

    protected void SwimAway()
    {
        SetTapable(false);
        CreateSwimAction(0.5f, willTurnAround: false, attachBubbleParticle: true);
        IsLeaving = true;
    }

    private void Animate(Animation animation) => AnimationUtility.Play(Animator, animation, crossfadeDuration: CrossfadeDuration);

    private void SwimOn(float durationMultiplier)
    {
        StopAllMotions();
        CreateSwimAction(durationMultiplier, willTurnAround: true, attachBubbleParticle: false);
    }

    private void EndLeg(Bubbles? bubbles, Action next)
    {
        if (bubbles == null)
        {
            next();
            return;
        }

        bubbles.Die();
        NewScheduleOnce(Bubbles.FadeMs, next);
    }
}
