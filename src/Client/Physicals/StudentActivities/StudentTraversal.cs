using System.Collections;
using System.Numerics;
using Client.Areas;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Comes out of one door, walks to another and goes in; a little later the same again.</summary>
public sealed class StudentTraversal(Area area, Student student) : StudentBehaviour(area, student)
{
    private static int SomeWhile => Rand.NextInt(5000, 10000);

    protected override IEnumerator RunInternal()
    {
        var doors = AreaScope.CreateDoorwayPointsList();
        while (true)
        {
            Student.SetActive(false);
            yield return SomeWhile;
            if (doors.Count < 2)
                continue;
            var start = Rand.RandomItem(doors);
            Student.SetActive(true);
            Student.ActorController.SetAsMobile();
            Student.ActorController.Warp(start.A, Quaternion.Identity);
            Student.LookAt(start.B, tween: false);

            var hasArrived = false;
            for (var goal = Rand.RandomItem(doors.FindAll(door => door != start)); !hasArrived; goal = Rand.RandomItem(doors))
            {
                var pace = Rand.NextBool(0.5f) ? JourneySpeed.Walk : JourneySpeed.Best;
                var journey = Student.ActorController.WalkToWorldPoint(goal.A, allowPartialPath: true, pace, waitAFrame: true);
                journey?.JourneySucceeded += _ => hasArrived = true;
                journey?.JourneyStuck += static stuck => stuck.Delete();
                yield return journey;
                yield return null;
            }
        }
    }
}
