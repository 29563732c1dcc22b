/*
 * Carries a hooked fish out of the water to a mouth, where it is eaten, or back down if a pelican
 * rejects it. PullToPelican and PullToOtter both run FlyTo, which lifts the fish to the surface,
 * sends it along a curve and calls back halfway and on arrival. An eaten fish ends in Burst, which
 * deletes it; a rejected one goes through FlyBack and then leaves. The two static lists track
 * pelican flights only, and Bait refuses the fish in them.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Assets.Activities.Fishing;
using Client.Physicals;
using Tech.Engine.Motions;
using Tech.General;
using FishMoves = Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.PikeFishAC.FishAnimations;
using OtterMoves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing.Physicals;

/// <summary>The flight of a hooked fish: to the otter, or to the pelican and perhaps back.</summary>
public abstract partial class FishBase
{
    private const float FlySpeed = 5;
    private const float SplashHeight = 0.124f;

    /// <summary>
    /// Raises the inner control points of a curve. The curve stays below them: between two ends at
    /// height 0 it peaks at 1.5, not 2.
    /// </summary>
    private static readonly Vector3 Arc = new(0, 2, 0);

    /// <summary>A fish sets off for the pelican; true if it is the right one.</summary>
    public static event Action<bool>? FishOnTapped;

    /// <summary>
    /// The lists and the event are static and would otherwise carry fish and subscribers over, so
    /// the registered callback empties them.
    /// </summary>
    static FishBase() => StaticState.Register(static () =>
    {
        FishOnTapped = null;
        FishListOnTheWayToPelican.Clear();
        FishListOnTheWayBack.Clear();
    });

    public static List<FishBase> FishListOnTheWayToPelican { get; } = [];

    /// <summary>The fish that a pelican has rejected and that have not landed yet.</summary>
    public static List<FishBase> FishListOnTheWayBack { get; } = [];

    /// <summary>From the hook until it is eaten or back in its lane.</summary>
    public bool IsFlying => ActionState == FishActonState.Flying;

    /// <param name="pelican">Who judges it.</param>
    /// <param name="onPelicanResponseAnimated">Called when there is no more to see of the pelican.</param>
    /// <param name="onComplete">Called when it is eaten, with true, or back.</param>
    public void PullToPelican(Pelican pelican, Action onPelicanResponseAnimated, Action<bool> onComplete)
    {
        // Place and facing are read before FlyTo moves the fish, because a rejected fish returns
        // to them.
        var place = Position;
        var facing = Facing;
        var correct = pelican.IsCorrect(this);
        FishOnTapped?.Invoke(correct);
        FishListOnTheWayToPelican.Add(this);
        // A fish deleted in mid-flight never reaches Arrive, so its deletion must also take it off
        // the lists.
        Deleted += _ => LeaveFlightLists();
        FlyTo(pelican.GetMouthPosition(), () => pelican.Animate(PelicanMoves.ActiveEat), Arrive);

        void Arrive()
        {
            FishListOnTheWayToPelican.Remove(this);
            if (correct)
            {
                pelican.WillDelete += onPelicanResponseAnimated;
                pelican.EatFish();
                // This runs before Burst, which deletes the fish, so the receiver still finds it
                // alive.
                onComplete(true);
                Burst(Perfect ? Particles.PelicanPerfect : Particles.PelicanEat);
                return;
            }

            pelican.RejectFish(onPelicanResponseAnimated);
            FlyBack(place, facing, () => onComplete(false));
        }
    }

    public void PullToOtter(FishingOtter otter) => FlyTo(otter.Actor.MouthPosition, () => otter.Animate(OtterMoves.FishingSpecialFishWaitingToEat), () =>
    {
        otter.Eat();
        Burst(Particles.OtterEat);
    });

    /// <summary>
    /// Divides the length of the line through the control points by the speed. From (0, 0, 0) to
    /// (3, 0, 0) with Arc that is (2 + 3 + 2) / 5 = 1.4 seconds. The curve itself is shorter, so
    /// the fish averages less than FlySpeed.
    /// </summary>
    private static float SecondsAlong(Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        (Vector3.Distance(a, b) + Vector3.Distance(b, c) + Vector3.Distance(c, d)) / FlySpeed;

    private void LeaveFlightLists()
    {
        FishListOnTheWayToPelican.Remove(this);
        FishListOnTheWayBack.Remove(this);
    }

    private void FlyTo(Vector3 mouth, Action halfway, Action arrive)
    {
        StopAllMotions();
        ActionState = FishActonState.Flying;
        Animate(FishMoves.Catch);
        var bubbles = Attach(Particles.Bubbles);
        var surface = Position with { Y = 0 };
        var seconds = SecondsAlong(surface, surface + Arc, mouth + Arc, mouth);
        RunMotion(
        [
            new MoveTo(surface, Vector3.Distance(Position, surface) / FlySpeed),
            new Callback(_ => LeaveWater(bubbles)),
            new Parallel(
            [
                new BezierCurveTo(surface, surface + Arc, mouth + Arc, mouth, seconds),
                new Sequence([new ScaleTo(new Vector3(0.75f), seconds / 2), new Callback(_ => halfway()), new ScaleTo(new Vector3(0.5f), seconds / 2)]),
            ]),
            new Callback(_ => arrive()),
        ]);
    }

    private void LeaveWater(Effect bubbles)
    {
        bubbles.Die();
        SetTapable(false);
        Activity.Play(Sounds.fishfly);
        Activity.Show(Particles.Splash, Position with { Y = SplashHeight });
    }

    private void Burst(Particles particles)
    {
        Activity.Show(particles, Position);
        Activity.Play(Sounds.success);
        Delete();
    }

    private void FlyBack(Vector3 place, Vector3 facing, Action arrive)
    {
        Activity.Show(Particles.PelicanReject, Position);
        Activity.Play(Sounds.drop);
        Perfect = false;
        FishListOnTheWayBack.Add(this);
        var above = place with { Y = Activity.FishingControl.RodStringAnchorPoint.Y };
        var seconds = SecondsAlong(Position, Position + Arc, above, place);
        var flight = new BezierCurveTo(Position, Position + Arc, above, place, seconds);
        RunMotion(new Parallel([new RotateTo(facing, seconds), flight, new ScaleTo(Vector3.One, seconds)]));
        // A timer ends the flight, not a callback in the motions, so both must keep using the same
        // seconds.
        NewScheduleOncef(seconds, () =>
        {
            FishListOnTheWayBack.Remove(this);
            // The state must change first, because Leaves ignores a fish that is still flying.
            ActionState = FishActonState.Stop;
            Leaves();
            arrive();
        });
    }
}
