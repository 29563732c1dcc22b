using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Client.Physicals;
using GameEngine;
using Tech.General;
using FishMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.PikeFishAC.FishAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>A fish that leaps out of the water in the celebration, and is deleted after its jump.</summary>
public sealed class WowMomentFish
{
    private const int RowDelayMs = 250;
    private const int MinStartDelayMs = 250;
    private const int MaxStartDelayMs = 500;
    private const int TakeOffMs = 50;
    private const int DiveMs = 600;
    private const float SplashHeight = -0.15f;

    /// <summary>The distance in metres between a fish and its splash along the Z axis.</summary>
    private const float SplashDepth = -0.15f;

    /// <summary>The height at which a small jump begins, below the surface.</summary>
    private const float SmallJumpStartHeight = -0.5f;

    // The distances in metres, along the Z axis, between fish that leap one after the other.
    private const float SmallJumpRowSpacing = 0.25f;
    private const float BigJumpRowSpacing = 0.15f;

    // The X coordinates in metres between which fish take off for a small jump, each within a metre of one end.
    private const float LeftEnd = -1;
    private const float RightEnd = 3;

    // The range of the random distance between a fish and the end from which it leaps, in metres.
    private const float MinInset = 0.25f;
    private const float MaxInset = 1;

    /// <summary>Subtracted from the random distance for a big jump, so that the fish takes off within half a metre of X = 0.</summary>
    private const float BigJumpShift = 0.5f;

    // The ranges of the random distance along the Z axis, in metres.
    private const float MinSmallJumpDepth = 0.25f;
    private const float MaxSmallJumpDepth = 0.5f;
    private const float MinBigJumpDepth = 0.1f;
    private const float MaxBigJumpDepth = 0.2f;

    // The time between leaving the water and falling back into it.
    private const int SmallJumpAirMs = 850;
    private const int BigJumpAirMs = 1100;

    private readonly FishingActivity _activity;

    public WowMomentFish(FishingActivity activity, FishBase fish)
    {
        _activity = activity;
        Fish = fish;
        fish.Position = activity.AreaDetail.WowFishCenter.Position;
    }

    public FishBase Fish { get; }

    /// <summary>A routine that loads the effects of the jumps.</summary>
    public static IEnumerator LoadSound(FishingActivity activity)
    {
        yield return Effect.Initialize(activity, activity.ActivityVariant.ParticleWowTrailSmall).Load();
        yield return Effect.Initialize(activity, activity.ActivityVariant.ParticleWowTrailBig).Load();
        yield return new SplashWithRipple(activity).Load();
    }

    public void SmallJump(bool fromLeft, int row) => _activity.NewCoroutine(() => SmallJumpFunc(fromLeft, row));

    /// <param name="onStarted">Not used.</param>
    public void BigJump(int row, Action? onStarted = null) => _activity.NewCoroutine(() => BigJumpFunc(row));

    private static int StartDelay(int row) => Rand.NextInt(MinStartDelayMs, MaxStartDelayMs) + row * RowDelayMs;

    private IEnumerator SmallJumpFunc(bool fromLeft, int row)
    {
        yield return StartDelay(row);
        var inset = Rand.NextFloat(MinInset, MaxInset);
        var depth = Fish.Position.Z - Rand.NextFloat(MinSmallJumpDepth, MaxSmallJumpDepth) - row * SmallJumpRowSpacing;
        Fish.Position = new Vector3(fromLeft ? LeftEnd + inset : RightEnd - inset, SmallJumpStartHeight, depth);
        yield return Leap(fromLeft ? 90 : -90, _activity.ActivityVariant.ParticleWowTrailSmall, FishMoves.Wow, SmallJumpAirMs);
    }

    private IEnumerator BigJumpFunc(int row)
    {
        yield return StartDelay(row);
        var depth = Fish.Position.Z - Rand.NextFloat(MinBigJumpDepth, MaxBigJumpDepth) - row * BigJumpRowSpacing;
        Fish.Position = new Vector3(Rand.NextFloat(MinInset, MaxInset) - BigJumpShift, 0, depth);
        yield return Leap(90, _activity.ActivityVariant.ParticleWowTrailBig, FishMoves.WowBig, BigJumpAirMs);
    }

    private IEnumerator Leap(float yaw, object trail, Animation animation, int airMs)
    {
        Fish.Rotation = Rotations.FromEuler(0, yaw, 0);
        Effect.Spawn(_activity, trail, Fish, deleteWhenFinished: true).SetParentAndReset(Fish.SkinBodyJnt);
        AnimationUtility.Play(Fish.Animator, animation);
        yield return TakeOffMs;
        Splash();
        _activity.Play(Sounds.fishwow);
        yield return airMs;
        Splash();
        yield return DiveMs;
        Fish.Delete();
    }

    private void Splash()
    {
        var body = Fish.SkinBodyJnt.Transform.Position;
        Physicals.Splash.Spawn<SplashWithRipple>(_activity, new Vector3(body.X, SplashHeight, body.Z + SplashDepth));
    }
}
