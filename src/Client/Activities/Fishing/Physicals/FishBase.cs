using System;
using System.Numerics;
using Client.Assets.Activities.Fishing;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Motions;
using Velmont.Curriculum.Data.Objects;
using FishMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.PikeFishAC.FishAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish: it swims along its lane and turns at the ends, until it is caught or sent away.</summary>
public abstract partial class FishBase(FishingActivity activity) : MotionPhysical(activity)
{
    /// <summary>Fish turn before the ends of their lane, where they are still seen.</summary>
    private const float TurningShare = 0.75f;

    /// <summary>And they leave far enough behind them for the widest screen.</summary>
    private const float LeavingShare = 1.4f;

    private const float LeavingSpeed = 2.5f;
    private const float EasingSeconds = 1.5f;
    private const float EasingShare = 0.15f;

    private Vector3 _laneStart;
    private Vector3 _laneEnd;
    private Effect? _fishPerfectParticle;

    /// <summary>What a fish is doing.</summary>
    public enum FishActonState
    {
        Stop,
        Swimming,
        Flying,
    }

    public FishActonState ActionState { get; private set; }

    /// <summary>The word that it carries; a special fish has none.</summary>
    public CurriculumWord? Answer { get; protected set; }

    /// <summary>In metres a second.</summary>
    public float Speed { get; set; } = 1;

    public bool Tapable { get; private set; } = true;

    public bool IsLeaving { get; private set; }

    public virtual bool IsSpecialFish => false;

    public Animator Animator { get; private set; } = null!;

    public SceneObject SkinBodyJnt { get; private set; } = null!;

    /// <summary>Its mouth.</summary>
    public SceneObject LineAnchor { get; private set; } = null!;

    /// <summary>Whether it sparkles, as every other catch does.</summary>
    public bool Perfect
    {
        get => _fishPerfectParticle != null;
        set
        {
            _fishPerfectParticle?.Delete();
            _fishPerfectParticle = value ? Attach(Particles.FishPerfect) : null;
        }
    }

    protected FishingActivity Activity { get; } = activity;

    /// <summary>The object of its template in which the joints are.</summary>
    protected abstract string RigName { get; }

    private bool GoRight => _laneEnd.X > _laneStart.X;

    // Between these two a fish turns with its face to the child.
    private Vector3 Facing => new(0, GoRight ? 90 : 270, 0);

    public void Spawn(Vector3 initial, Vector3 destination)
    {
        _laneStart = initial;
        _laneEnd = destination;
        Position = initial;
        Rotation = Rotations.FromEuler(Facing);
        Swim(durationMultiplier: 1);
    }

    public void SpeedUp() => Swim(durationMultiplier: 0.5f);

    /// <summary>It has seen the bait.</summary>
    public virtual void SlowDown()
    {
        Activity.Show(Particles.FishActivateEffect, Position);
        Swim(durationMultiplier: 2);
    }

    /// <summary>Swims off for good, unless it is in the air.</summary>
    public void Leaves()
    {
        if (IsLeaving || IsFlying)
            return;
        IsLeaving = true;
        Speed = LeavingSpeed;
        SetTapable(false);
        Attach(Particles.Bubbles);
        Swim(durationMultiplier: 1);
    }

    public virtual void SetTapable(bool tapable) => Tapable = tapable;

    /// <summary>Whether it is in the picture, or nearly.</summary>
    public bool IsVisible()
    {
        var place = GameCanvas.WorldToScreen(Position) / new Vector2(GameCanvas.ScreenWidth, GameCanvas.ScreenHeight);
        return place is { X: > -0.4f and < 1.4f, Y: > -0.4f and < 1.4f };
    }

    /// <summary>Shows particles that go with its body, and end with it.</summary>
    public Effect Attach(Particles particles)
    {
        var effect = SetDependant(Activity.Show(particles, Position));
        effect.SetParentAndReset(SkinBodyJnt);
        return effect;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Animator = SceneObject.Get<Animator>()!;
        SkinBodyJnt = SceneObject.Find(RigName + "/RIG_GROUP/skin_joints_group/skin_body_jnt")!;
        LineAnchor = SkinBodyJnt.Find("skin_head_jnt/LineAnchor")!;
    }

    private void Animate(Animation animation) => AnimationUtility.Play(Animator, animation, crossfadeDuration: FishingActivity.Crossfade);

    /// <summary>Goes on from where it is: it gathers speed, crosses, and then turns or is gone.</summary>
    private void Swim(float durationMultiplier)
    {
        StopAllMotions();
        ActionState = FishActonState.Swimming;
        Animate(FishMoves.Swim);
        var turns = !IsLeaving && !IsSpecialFish;
        var goal = _laneEnd with { X = _laneEnd.X * (turns ? TurningShare : LeavingShare) };
        var seconds = Vector3.Distance(Position, goal) / Speed * durationMultiplier;
        var easing = (goal - Position) * EasingShare;
        var easeIn = new MoveTo(Position + easing, IsLeaving ? EasingSeconds / 2 : EasingSeconds, MotionEase.InQuad);
        var setOff = new Parallel([easeIn, new RotateTo(Facing, 0.7f)]);
        RunMotion(turns
            ? [
                setOff,
                new MoveTo(goal - easing, Math.Max(EasingSeconds, seconds - 3)),
                new MoveTo(goal, EasingSeconds, MotionEase.OutQuad),
                new Callback(_ => TurnAround()),
            ]
            : [setOff, new MoveTo(goal, Math.Max(1, seconds - 1)), new Callback(_ => Delete())]);
    }

    private void TurnAround()
    {
        (_laneStart, _laneEnd) = (_laneEnd, _laneStart);
        Swim(durationMultiplier: 1);
    }
}
