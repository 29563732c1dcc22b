/*
 * Keeps a student busy in a garden by placing one mushroom at a time and walking to it.
 * RunInternal first positions the student through StartInternal, then repeats a round: clone a
 * mushroom, pause, walk, and end in Pick or, if the walk got stuck, in Wither. Both of these
 * delete the mushroom, so a new round starts without the old one. The starting beds come from a
 * list that all instances share, while the mushrooms may appear around any bed.
 */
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
    private const float GardenRadiusMetres = 7;
    private const float ArmLengthMetres = 0.5f;
    private const float MinMetresFromBed = 1;
    private const float MaxMetresFromBed = 1.5f;
    private const float MinMetresFromMushroomToBed = 0.5f;
    private const float MaxMetresFromMushroomToBed = 3;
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
        // The loop in RunInternal clones this master, so it has to be loaded even when the next
        // check ends the routine early.
        yield return LoadMaster(static scope => new Mushroom(scope));
        // A student within 7 m of the centre stays where it is and takes no bed from the shared
        // list.
        if (Student.Position.Distance2D(Garden.Centre.Position) <= GardenRadiusMetres)
            yield break;
        // Three collectors get three different beds; a fourth finds the list empty and refills it.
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
            // Tied to the run, so that a mushroom does not outlive a run that stops halfway.
            var mushroom = Run.SetDependant(AreaScope.CloneMaster<Mushroom>());
            var distance = Rand.NextFloat(MinMetresFromMushroomToBed, MaxMetresFromMushroomToBed);
            mushroom.Position = GetRandomSurroundingPosition(Rand.RandomItem(_mushroomSpots).Position, distance);
            yield return BeforeWalkMs;

            Student.PlayAnimation(ActorAnimations.Default);
            // Repeated here because StartInternal skips it for a student who is already in the
            // garden.
            Student.ActorController.SetAsMobile();
            var isStuck = false;
            var journey = Student.ActorController.WalkToWorldPoint(
                mushroom.Position, allowPartialPath: true, closeEnough: () => Student.Position.Distance2D(mushroom.Position) <= ArmLengthMetres);
            journey?.JourneyStuck += stuck =>
            {
                isStuck = true;
                // Deleting the journey ends the wait below; the flag then sends the round to
                // Wither.
                stuck.Delete();
            };
            yield return journey;
            yield return isStuck ? Wither(mushroom) : Pick(mushroom);
        }
    }

    private static IEnumerator Wither(Mushroom mushroom)
    {
        yield return mushroom.ShrinkDown();
        mushroom.Delete();
    }

    private IEnumerator Pick(Mushroom mushroom)
    {
        Student.PlayAnimationOnce(Moves.Point, crossfadeDuration: PointingCrossfadeSeconds);
        yield return ReachMs;
        mushroom.Delete();
        yield return Rand.NextInt(MinRestMs, MaxRestMs);
    }
}
