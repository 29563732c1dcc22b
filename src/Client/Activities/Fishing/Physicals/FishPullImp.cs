using System;
using System.Numerics;
using Client.Activities.Fishing.Variants;
using Client.Physicals;
using Tech.Engine.Motions;
using OtterMoves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish that can be flung to the otter, or to a pelican and back.</summary>
public abstract class FishPullImp : FishBase
{
    private const float SplashHeightMetres = 0.124f;
    private const int OtterEatMs = 100;
    private const int BurstMs = 10;

    // The fish shrinks in flight, so that it fits into the mouth.
    private const float HalfwayScale = 0.75f;
    private const float MouthScale = 0.5f;

    private readonly FishingActivity _activity;

    protected FishPullImp(FishingActivity activity) : base(activity)
    {
        _activity = activity;
        var variant = activity.ActivityVariant;
        Effect.Initialize(
            activity, variant.ParticlePelicanPerfect, variant.ParticlePelicanEat, variant.ParticlePelicanReject, variant.ParticleOtterEat);
        Bubbles.Prepare(activity);
        _ = new Splash(activity);
    }

    /// <summary>Raised when a fish sets off for a pelican; true if it is a fish that the pelican wants.</summary>
    public static event Action<bool>? FishOnTapped;

    protected FishingActivityVariant Variant => _activity.ActivityVariant;

    public override void PullToPelican(
        Vector3 mouthPosition, PelicanManager pelicanManager, FishingControl fishRod, Action onPelicanResponseAnimated, Action<bool> onComplete)
    {
        if (FishListOnTheWayToPelican.Contains(this))
            return;
        var path = GetFishProjectedPositions(mouthPosition);
        FishListOnTheWayToPelican.Add(this);
        StartFlight();
        FishOnTapped?.Invoke(pelicanManager.CurrentPelican!.IsCorrect(this));
        Fly(path, mouthPosition, CleanBeforeGoingToPelicanMouth, () => pelicanManager.CurrentPelican?.Animate(PelicanMoves.ActiveEat), ReachPelican);

        void ReachPelican()
        {
            FishListOnTheWayToPelican.Remove(this);
            var pelican = pelicanManager.CurrentPelican!;
            if (pelican.IsCorrect(this))
            {
                Burst(pelicanManager, () => onComplete(true));
                pelican.WillDelete += onPelicanResponseAnimated;
            }
            else
            {
                pelican.ContinueAnnoucing();
                FlyBack(path, fishRod.RodStringAnchorPoint.Y, () => onComplete(false));
            }

            if (FishListOnTheWayToPelican.Count == 0)
                pelicanManager.UpdatePelicanAnimation(onPelicanResponseAnimated);
        }
    }

    public override void PullToOtter(Vector3 mouthPosition, FishingOtter fishingOtter, FishingControl fishRod)
    {
        var path = GetFishProjectedPositions(mouthPosition);
        StartFlight();
        Fly(path, mouthPosition, null, () => fishingOtter.Animate(OtterMoves.FishingSpecialFishWaitingToEat), () =>
        {
            Effect.Spawn(_activity, Variant.ParticleOtterEat, Position, deleteWhenFinished: true);
            _activity.Play(Sounds.success);
            NewScheduleOnce(OtterEatMs, () =>
            {
                Delete();
                fishingOtter.Eat();
            });
        });
    }

    public override void Burst(PelicanManager pelicanManager, Action? onCorrectFish)
    {
        var particles = Perfect ? Variant.ParticlePelicanPerfect : Variant.ParticlePelicanEat;
        Effect.Spawn(_activity, particles, Position, deleteWhenFinished: true);
        _activity.Play(Sounds.success);
        onCorrectFish?.Invoke();
        Succeeded = true;
        pelicanManager.MarkAsFishAte();
        NewScheduleOnce(BurstMs, Delete);
    }

    public FishProjectedPositions GetFishProjectedPositions(Vector3 mouthPosition) => new(Position, Transform.Euler, mouthPosition);

    private void StartFlight()
    {
        StopAllMotions();
        ActionState = FishActonState.Flying;
        Catch();
    }

    /// <param name="leaveWater">Called at the surface.</param>
    /// <param name="halfway">Called in the middle of the flight.</param>
    /// <param name="arrive">Called at the mouth.</param>
    private void Fly(FishProjectedPositions path, Vector3 mouth, Action? leaveWater, Action halfway, Action arrive)
    {
        var bubbles = AttachBubbles();
        var seconds = path.DurationCurving;
        RunMotion(
        [
            new MoveTo(path.Position0, path.DurationFromOriginalToPosition0),
            new Callback(_ =>
            {
                BreakSurface(bubbles);
                leaveWater?.Invoke();
            }),
            new Parallel(
            [
                new BezierCurveTo(path.Position0, path.Position1, path.Position2, mouth, seconds),
                new Sequence(
                [
                    new ScaleTo(new Vector3(HalfwayScale), seconds / 2),
                    new Callback(_ => halfway()),
                    new ScaleTo(new Vector3(MouthScale), seconds / 2),
                ]),
            ]),
            new Callback(_ => arrive()),
        ]);
    }

    private void BreakSurface(Bubbles bubbles)
    {
        _activity.Play(Sounds.fishfly);
        bubbles.Die();
        Splash.Spawn<Splash>(_activity, Position with { Y = SplashHeightMetres });
        InTheAir = true;
    }

    private void FlyBack(FishProjectedPositions path, float rodHeight, Action arrive)
    {
        Effect.Spawn(_activity, Variant.ParticlePelicanReject, Position, deleteWhenFinished: true);
        _activity.Play(Sounds.drop);
        Perfect = false;
        InTheAir = false;
        FishListOnTheWayBack.Add(this);
        var aboveWater = path.OriginalPosition with { Y = rodHeight };
        var length = Vector3.Distance(Position, path.Position2)
            + Vector3.Distance(path.Position2, aboveWater) + Vector3.Distance(aboveWater, path.OriginalPosition);
        var seconds = length / FishProjectedPositions.FlySpeed;
        RunMotion(
        [
            new Parallel(
            [
                new RotateTo(path.OriginalRotation, seconds),
                new BezierCurveTo(Position, path.Position2, aboveWater, path.OriginalPosition, seconds),
                new ScaleTo(Vector3.One, seconds),
            ]),
            new Callback(_ =>
            {
                FishListOnTheWayBack.Remove(this);
                arrive();
                SwimAway();
            }),
        ]);
    }

    /// <summary>The waypoints of a flight, in world space. The surface of the water is at height 0.</summary>
    public readonly struct FishProjectedPositions
    {
        /// <summary>The speed in metres a second along the control points. The curve between them is shorter, so fish fly it more slowly.</summary>
        public const float FlySpeed = 5;

        private static readonly Vector3 Arc = new(0, 2, 0);

        public FishProjectedPositions(Vector3 position, Vector3 rotation, Vector3 mouthPosition)
        {
            OriginalPosition = position;
            OriginalRotation = rotation;
            Position0 = position with { Y = 0 };
            Position1 = Position0 + Arc;
            Position2 = mouthPosition + Arc;
            DurationFromOriginalToPosition0 = Vector3.Distance(position, Position0) / FlySpeed;
            var length = Vector3.Distance(Position0, Position1) + Vector3.Distance(Position1, Position2) + Vector3.Distance(Position2, mouthPosition);
            DurationCurving = length / FlySpeed;
        }

        public Vector3 OriginalPosition { get; }

        /// <summary>The Euler angles of the fish in degrees.</summary>
        public Vector3 OriginalRotation { get; }

        /// <summary>The point of the surface above the fish.</summary>
        public Vector3 Position0 { get; }

        /// <summary>The first control point of the curve.</summary>
        public Vector3 Position1 { get; }

        /// <summary>The second control point of the curve.</summary>
        public Vector3 Position2 { get; }

        /// <summary>The seconds that the fish needs to get to the surface.</summary>
        public float DurationFromOriginalToPosition0 { get; }

        /// <summary>The seconds that the fish needs from the surface to the mouth.</summary>
        public float DurationCurving { get; }
    }
}
