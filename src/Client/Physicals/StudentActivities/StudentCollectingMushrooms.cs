using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Tech.Engine;
using Tech.General;
using Garden = Client.Areas.Generated.WorldAreaData.NPCMushroomCollection;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student walk around the garden and pick the mushrooms that grow there.</summary>
public sealed class StudentCollectingMushrooms(Area area, Student student) : StudentBehaviour(area, student)
{
    private const float GardenRadiusMetres = 7;
    private const float ArmLengthMetres = 0.5f;
    private const float MinMetresFromBed = 1;
    private const float MaxMetresFromBed = 1.5f;

    /// <summary>The distance that a new mushroom keeps from all other children, so that the collector does not hide them.</summary>
    private const float ElbowRoomMetres = 1.6f;

    private const float MinMetresFromMushroomToBed = 0.5f;
    private const float MaxMetresFromMushroomToBed = 3;
    private const int MaxTries = 12;

    private const int BeforeWalkMs = 700;

    /// <summary>The time until the pointing hand has reached the mushroom, which then disappears.</summary>
    private const int ReachMs = 300;

    private const float PointingCrossfadeSeconds = 0.05f;
    private const int MinRestMs = 1000;
    private const int MaxRestMs = 2000;

    /// <summary>The garden beds at which collectors can start. All collectors share the list, so that no bed is used again before all others.</summary>
    private static readonly List<RuntimeObject> AvailableSpots = [];

    private readonly RuntimeObject[] _mushroomSpots = [Garden.GardenBedA, Garden.GardenBedB, Garden.GardenBedC];

    protected override IEnumerator StartInternal()
    {
        yield return LoadMaster(static scope => new Mushroom(scope));
        if (Student.Position.Distance2D(Garden.Centre.Position) <= GardenRadiusMetres)
            yield break;
        if (AvailableSpots.Count == 0)
            AvailableSpots.AddRange(_mushroomSpots);
        var bed = Rand.PopRandom(AvailableSpots);
        Student.SetActive(true);
        Student.ActorController.SetAsMobile();
        var distance = Rand.NextFloat(MinMetresFromBed, MaxMetresFromBed);
        Student.ActorController.Warp(GetRandomSurroundingPosition(bed.Position, distance), bed.Rotation);
        Play(ActorAnimations.Default);
    }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        while (true)
        {
            var mushroom = Run.SetDependant(AreaScope.CloneMaster<Mushroom>());
            mushroom.Position = FindPlaceForMushroom();
            yield return BeforeWalkMs;

            Student.PlayAnimation(ActorAnimations.Default);
            Student.ActorController.SetAsMobile();
            var journey = Student.ActorController.WalkToWorldPoint(mushroom.Position, allowPartialPath: true, closeEnough: () => CanReach(mushroom));
            journey?.JourneyStuck += static stuck => stuck.Delete();
            yield return journey;
            yield return CanReach(mushroom) ? Pick(mushroom) : Wither(mushroom);
        }
    }

    private static IEnumerator Wither(Mushroom mushroom)
    {
        yield return mushroom.ShrinkDown();
        mushroom.Delete();
    }

    private bool CanReach(Mushroom mushroom) => Student.Position.Distance2D(mushroom.Position) <= ArmLengthMetres;

    /// <summary>A random place near one of the beds, if possible away from the other children.</summary>
    private Vector3 FindPlaceForMushroom()
    {
        var place = Vector3.Zero;
        for (var i = 0; i < MaxTries; i++)
        {
            var distance = Rand.NextFloat(MinMetresFromMushroomToBed, MaxMetresFromMushroomToBed);
            place = GetRandomSurroundingPosition(Rand.RandomItem(_mushroomSpots).Position, distance);
            if (HasRoom(place))
                break;
        }

        return place;
    }

    private bool HasRoom(Vector3 place) =>
        place.Distance2D(GameWorldRuntime.Player.Position) >= ElbowRoomMetres
        && AreaScope.StudentManager.AllStudents.TrueForAll(other => other == Student || !other.IsActive || place.Distance2D(other.Position) >= ElbowRoomMetres);

    private IEnumerator Pick(Mushroom mushroom)
    {
        Student.PlayAnimationOnce(Moves.Point, crossfadeDuration: PointingCrossfadeSeconds);
        yield return ReachMs;
        mushroom.Delete();
        yield return Rand.NextInt(MinRestMs, MaxRestMs);
    }
}
