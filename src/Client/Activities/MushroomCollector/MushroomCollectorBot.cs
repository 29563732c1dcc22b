using System;
using System.Collections;
using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector;

/// <summary>A classmate in the mushroom game, who is sent to a bed in each round and picks mushrooms without further orders.</summary>
public sealed class MushroomCollectorBot : StudentBot
{
    /// <summary>The shortest time in seconds between the end of a round and a classmate's walk back to the middle.</summary>
    public const float MinReactionTime = 1;

    /// <summary>The milliseconds before a classmate runs to its bed.</summary>
    public const int CollectionDelay = 1500;

    // Distances in metres.
    private const float SpawnRange = 1;
    private const float MiddleRange = 1.5f;
    private const float GroundReach = 10;

    /// <summary>The distance of classmates to the side of a bed's middle, where the child stands.</summary>
    /// <remarks>Together with <see cref="InFrontOfSign"/>, it must stay within the radius of a bed. Otherwise, the classmates would stand in none.</remarks>
    private const float RoomForTheChild = 1.1f;

    /// <summary>Classmates stand this much nearer to the camera than the middle of a bed, so that they don't walk behind its sign.</summary>
    private const float InFrontOfSign = 0.45f;

    /// <summary>The distance of a waiting classmate to the side of the centre, where the child stands.</summary>
    private const float ElbowRoomMetres = 1;

    /// <summary>A classmate takes the mushroom nearest to a point that is this many metres behind its own place, as seen from the camera.</summary>
    private const float FarSidePreference = 1.2f;

    /// <summary>The greatest distance of a waiting classmate behind the centre. From farther back, its way to a bed could lead behind a sign.</summary>
    private const float FarthestBehind = 0.5f;

    private const float Acceleration = 10;

    private static readonly Animation[] Dazed = [Moves.MushroomStun, Moves.MushroomStunIdle, Moves.MushroomStunRecover];

    private readonly MushroomActivity _mushroomActivity;

    /// <param name="data">The look of the classmate; null for the usual one of the actor.</param>
    public MushroomCollectorBot(MushroomActivity activity, ActorNames actorName, StudentData? data) : base(activity, actorName)
    {
        _mushroomActivity = activity;
        if (data != null)
            Data = new StudentData(data) { Hat = data.Hat };
    }

    /// <summary>The routine that picks mushrooms, for as long as the classmate lives. Not used at present.</summary>
    public Coroutine? CollectingCoro { get; private set; }

    /// <summary>The latest routine that has waited for the end of a round and then sent the classmate back to the middle. Not used at present.</summary>
    public Coroutine? ReturnToTeacherCoro { get; private set; }

    /// <summary>Whether the classmate leaves the mushrooms to the child, as in tutorials.</summary>
    public bool IgnoreMushroom { get; set; }

    /// <summary>Whether the classmate has a magnet. Not used at present: it walks and picks as usual, and the magnet takes what comes near.</summary>
    public bool JustWalkToMushroom { get; set; }

    public MushroomCollectorState UserState => MushroomActivityGameState.GetUserState(this);

    private Vector3 Centre => _mushroomActivity.AreaDetail.Centre.Position;

    private bool IsFirst => _mushroomActivity.Collectors.Collectors[0] == this;

    /// <summary>The horizontal direction from the teacher to the centre.</summary>
    /// <remarks>
    /// Used instead of the camera's direction, because the camera may still be elsewhere when the classmates enter. Later, the teacher stands between
    /// it and the centre.
    /// </remarks>
    private Vector3 AwayFromTeacher => Vector3.Normalize((Centre - _mushroomActivity.AreaDetail.Squirrel.Position).SetY(0));

    private bool CanWalk => !ActorController.IsStatic && !ActorController.DenialOfMoving && !IsStillStunning();

    /// <summary>Returns a random point of the navmesh near a position, or the position itself if the navmesh is out of reach.</summary>
    public static Vector3 GetRandomPosition(Vector3 center, float range, float groundReach = GroundReach)
    {
        var wish = center + new Vector3(Rand.NextFloat(-range, range), 0, Rand.NextFloat(-range, range));
        return Navigation.NearestPoint(wish, groundReach, NavMeshMasks.AllAreas, out var ground) ? ground : center;
    }

    /// <summary>Appears, walks to the middle, and from then on picks whatever grows.</summary>
    public void Start()
    {
        var entrance = _mushroomActivity.AreaDetail.StudentSpawnPoint;
        SetActive(true);
        // The second classmate enters on the other side, so that its way does not lead past the child.
        var place = IsFirst ? entrance.Position : entrance.Position - 2 * Beside(entrance.Position);
        ActorController.Warp(GetRandomPosition(place, SpawnRange), entrance.Rotation);
        ActorController.Acceleration = Acceleration;
        ActorController.SpeedMultiplier = Settings.RunSpeed;
        WalkToMiddle();
        // Taps go through classmates, to the mushrooms behind them.
        SceneObject.SetLayerRecursively(0);
        CollectingCoro = NewCoroutine(Collect);
    }

    public void RunToGardenBed(GardenBed bed)
    {
        UserState.SelectedIndex = bed.Index;
        NewScheduleOnce(CollectionDelay, () => WalkTo(PlaceBesideTheChild(bed)));
    }

    /// <summary>Returns to the classmate's place in its bed, so that the child and the mushrooms can be seen.</summary>
    public void StandAside()
    {
        var bed = GardenBed.GetGardenBedThatWeAreNextTo(Position);
        if (bed != GardenBed.None && CanWalk)
            WalkTo(PlaceBesideTheChild(GardenBed.All[bed]));
    }

    public void ReturnToTeacher() => ReturnToTeacherCoro = NewCoroutine(WalkBackToTeacher);

    public bool IsStillStunning() => IsPlayingAnimation(Dazed);

    /// <returns>The walk; null while the classmate is frozen or may not move.</returns>
    public Journey? WalkTo(Vector3 place, Func<bool>? closeEnough = null) =>
        ActorController.IsStatic ? null : ActorController.WalkToWorldPoint(place, allowPartialPath: true, closeEnough: closeEnough);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ApplyOutfits();
        SetActive(false);
    }

    private static Vector3 CameraRight() => Vector3.Normalize(GameCamera.GetMainCamera().Transform.Right.SetY(0));

    /// <summary>The horizontal direction in which the camera looks.</summary>
    private static Vector3 AwayFromCamera() => Vector3.Normalize(GameCamera.GetMainCamera().Transform.Forward.SetY(0));

    /// <summary>The classmate's place in a bed: left or right of the child, who stands in the middle and must stay in view.</summary>
    private Vector3 PlaceBesideTheChild(GardenBed bed) =>
        bed.Position + CameraRight() * (IsFirst ? -RoomForTheChild : RoomForTheChild) - AwayFromCamera() * InFrontOfSign;

    /// <summary>Walks to a random place near the centre, on the side on which the classmate has entered, so that nobody there hides anybody.</summary>
    private void WalkToMiddle()
    {
        var firstSide = Vector3.Normalize(Beside(_mushroomActivity.AreaDetail.StudentSpawnPoint.Position));
        var place = Centre
            + (IsFirst ? firstSide : -firstSide) * Rand.NextFloat(ElbowRoomMetres, MiddleRange)
            + AwayFromTeacher * Rand.NextFloat(0, FarthestBehind);
        WalkTo(GetRandomPosition(place, range: 0));
    }

    /// <summary>The horizontal way to a place from the line through the teacher and the centre.</summary>
    private Vector3 Beside(Vector3 place)
    {
        var fromCentre = (place - Centre).SetY(0);
        return fromCentre - AwayFromTeacher * Vector3.Dot(fromCentre, AwayFromTeacher);
    }

    private IEnumerator WalkBackToTeacher()
    {
        yield return MinReactionTime + Rand.NextFloat();
        // Everybody is being pulled to the same point, from where the classmates must step aside.
        while (ActorController.DenialOfMoving)
            yield return null;
        WalkToMiddle();
    }

    private IEnumerator Collect()
    {
        while (true)
        {
            while (Mushroom.Mushrooms.Count == 0)
                yield return null;
            yield return Rand.NextFloat(Settings.StudentWaitMin, Settings.StudentWaitMax);
            yield return PickNearest();
        }
    }

    /// <summary>Returns the mushroom to pick next, preferably one on the classmate's side of its bed.</summary>
    /// <remarks>Those between the child and the camera come last, because a classmate there would hide the child and the other mushrooms.</remarks>
    private Mushroom? NextMushroom()
    {
        var bed = GardenBed.GetGardenBedThatWeAreNextTo(Position);
        var place = bed == GardenBed.None ? Position : PlaceBesideTheChild(GardenBed.All[bed]);
        return Mushroom.NearestTo(place + AwayFromCamera() * FarSidePreference);
    }

    private IEnumerator PickNearest()
    {
        while (!IgnoreMushroom && NextMushroom() is { } mushroom)
        {
            if (mushroom.IsBotCloseEnough(this))
            {
                mushroom.Interact(this);
                yield break;
            }

            yield return CanWalk ? WalkTo(mushroom) : null;
        }
    }

    private Journey? WalkTo(Mushroom mushroom) => WalkTo(mushroom.Position, () => !mushroom.CanCollect || mushroom.IsBotCloseEnough(this));
}
