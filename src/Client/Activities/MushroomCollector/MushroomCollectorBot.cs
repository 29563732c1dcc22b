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

    /// <summary>The distance from a bed's middle, where the child stands, to the place of a classmate.</summary>
    private const float RoomForTheChild = 0.75f;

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
        ActorController.Warp(GetRandomPosition(entrance.Position, SpawnRange), entrance.Rotation);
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
        NewScheduleOnce(CollectionDelay, () => WalkTo(MakeSurroundingPosition(bed.Position, Centre, RoomForTheChild)));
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

    private void WalkToMiddle() => WalkTo(GetRandomPosition(Centre, MiddleRange));

    private IEnumerator WalkBackToTeacher()
    {
        yield return MinReactionTime + Rand.NextFloat();
        // Nobody can walk while being pulled to the middle. Without the walk, all three would then stand inside one another.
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

    private IEnumerator PickNearest()
    {
        while (!IgnoreMushroom && Mushroom.NearestTo(Position) is { } mushroom)
        {
            if (mushroom.IsBotCloseEnough(this))
            {
                mushroom.Interact(this);
                yield break;
            }

            yield return CanWalk ? WalkTo(mushroom.Position, () => !mushroom.CanCollect || mushroom.IsBotCloseEnough(this)) : null;
        }
    }
}
