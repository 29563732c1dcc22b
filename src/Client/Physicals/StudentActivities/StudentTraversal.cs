/*
 * Sends a student out of one doorway and into another, then hides it for 5 to 10 seconds and
 * begins again. RunInternal looks for doorways where nobody stands and hands one of them to
 * WalkBetween, which returns only when a journey has succeeded. If no doorway is free, or there
 * are fewer than two, the student stays hidden for another pause.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Screens;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student walk repeatedly from one doorway to another, with pauses.</summary>
public sealed class StudentTraversal(Area area, Student student) : StudentBehaviour(area, student)
{
    private const int MinHiddenMs = 5000;
    private const int MaxHiddenMs = 10000;

    /// <summary>Hides the student for some seconds.</summary>
    protected override IEnumerator StartInternal()
    {
        Student.SetActive(false);
        yield return Rand.NextInt(MinHiddenMs, MaxHiddenMs);
    }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        var doors = AreaScope.CreateDoorwayPointsList();
        while (true)
        {
            // A student who came out where the player has just arrived, for example, would stand inside the player.
            var free = doors.FindAll(IsFree);
            // A second door is needed because the first goal leaves out the start.
            if (doors.Count >= 2 && free.Count > 0)
                yield return WalkBetween(Rand.RandomItem(free), doors);
            yield return StartInternal();
        }
    }

    private bool IsFree(Pair<Vector3, Vector3> door)
    {
        Student?[] others = [.. AreaScope.StudentManager.AllStudents, GameWorldRuntime.PlayerOrNull];
        // This student is in the list too, but blocks no door, because it is inactive while
        // hidden. Somebody 0.4 m from the door blocks it, somebody at 0.5 m does not.
        return Array.TrueForAll(others, other => other is not { IsInstatiated: true, IsActive: true } || other.Position.Distance2D(door.A) >= BodyMetres);
    }

    private IEnumerator WalkBetween(Pair<Vector3, Vector3> start, List<Pair<Vector3, Vector3>> doors)
    {
        Student.SetActive(true);
        Student.MoveToTransform(new GeTransform(start.A));
        Student.LookAt(start.B, tween: true);
        Student.ActorController.SetAsMobile();

        var hasArrived = false;
        // Only the first goal excludes the start; after a stuck journey the student is somewhere
        // on the way, and any door can be drawn.
        for (var goal = Rand.RandomItem(doors.FindAll(door => door != start)); !hasArrived; goal = Rand.RandomItem(doors))
        {
            var pace = Rand.NextBool(0.5f) ? JourneySpeed.Walk : JourneySpeed.Best;
            var journey = Student.ActorController.WalkToWorldPoint(goal.A, allowPartialPath: true, pace, waitAFrame: true);
            journey?.JourneySucceeded += _ => hasArrived = true;
            // Ends the wait below without setting hasArrived, so the loop draws a goal again.
            journey?.JourneyStuck += static stuck => stuck.Delete();
            yield return journey;
            yield return null;
        }
    }
}
