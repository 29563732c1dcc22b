using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Engine;
using Tech.General;
using Garden = Client.Areas.Generated.WorldAreaData.NPCMushroomCollection;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student walk around the garden and pick the mushrooms that grow there.</summary>
public sealed class StudentCollectingMushrooms(Area area, Student student) : StudentBehaviour(area, student)
{
    private const float GardenRadius = 7;
    private const float ArmsLength = 0.5f;
    private const float MinMetresFromBed = 1;
    private const float MaxMetresFromBed = 1.5f;

    private const int MushroomGrowthMs = 700;

    /// <summary>The time until the pointing hand has reached the mushroom, which then disappears.</summary>
    private const int ReachMs = 300;

    private const int MinRestMs = 1000;
    private const int MaxRestMs = 2000;

    /// <summary>The garden beds that no collector has taken yet. All collectors share the list, so that each starts at another bed.</summary>
    private static readonly List<RuntimeObject> AvailableSpots = [];

    private readonly RuntimeObject[] _mushroomSpots = [Garden.GardenBedA, Garden.GardenBedB, Garden.GardenBedC];

    protected override IEnumerator StartInternal()
    {
        yield return LoadMaster(static scope => new Mushroom(scope));
        if (Student.Position.Distance2D(Garden.Centre.Position) <= GardenRadius)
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
            mushroom.Position = GetRandomSurroundingPosition(Rand.RandomItem(_mushroomSpots).Position, Rand.NextFloat(0.5f, 3));
            yield return MushroomGrowthMs;

            Student.PlayAnimation(ActorAnimations.Default);
            Student.ActorController.SetAsMobile();
            var isStuck = false;
            var journey = Student.ActorController.WalkToWorldPoint(
                mushroom.Position, allowPartialPath: true, closeEnough: () => Student.Position.Distance2D(mushroom.Position) <= ArmsLength);
            journey?.JourneyStuck += stuck =>
            {
                isStuck = true;
                stuck.Delete();
            };
            yield return journey;
            yield return isStuck ? mushroom.ShrinkDown() : Pick(mushroom);
            mushroom.Delete();
        }
    }

    private IEnumerator Pick(Mushroom mushroom)
    {
        Student.PlayAnimationOnce(Moves.Point, crossfadeDuration: 0.05f);
        yield return ReachMs;
        mushroom.Delete();
        yield return Rand.NextInt(MinRestMs, MaxRestMs);
    }
}
