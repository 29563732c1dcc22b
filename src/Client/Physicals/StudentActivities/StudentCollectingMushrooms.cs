using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Engine;
using Tech.General;
using Garden = Client.Areas.Generated.WorldAreaData.NPCMushroomCollection;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Goes about the garden and picks the mushrooms that sprout there.</summary>
/// <param name="firstBed">Where the child begins unless it is in the garden already.</param>
public sealed class StudentCollectingMushrooms(Area area, Student student, RuntimeObject firstBed) : StudentBehaviour(area, student)
{
    private const float GardenRadius = 7;
    private const float ArmsLength = 0.5f;

    public static List<RuntimeObject> Beds => [Garden.GardenBedA, Garden.GardenBedB, Garden.GardenBedC];

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.ActorController.SetAsMobile();
        if (Student.Position.Distance2D(Garden.Centre.Position) > GardenRadius)
            Student.ActorController.Warp(GetRandomSurroundingPosition(firstBed.Position, Rand.NextFloat(1, 1.5f)), firstBed.Rotation);
        yield return LoadMaster(static scope => new Mushroom(scope));
    }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        while (true)
        {
            var mushroom = Run.SetDependant(AreaScope.CloneMaster<Mushroom>());
            mushroom.Position = GetRandomSurroundingPosition(Rand.RandomItem(Beds).Position, Rand.NextFloat(0.5f, 3));
            yield return 700;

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
        yield return 300;
        mushroom.Delete();
        yield return Rand.NextInt(1000, 2000);
    }
}
