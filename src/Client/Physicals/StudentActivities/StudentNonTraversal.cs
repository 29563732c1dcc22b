using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student stand at a random place in a ring around a crowd spot, facing its centre but never with the back to the camera.</summary>
public abstract class StudentNonTraversal(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentBehaviour(area, student)
{
    // The radii of the ring, in metres.
    private const float MinMetres = 0.6f;
    private const float MaxMetres = 0.8f;

    /// <summary>A student who is nearer to the ring than this, in metres, counts as standing in it, because the navmesh may have moved the student.</summary>
    private const float NavMeshTolerance = 0.3f;

    /// <summary>The distance at which the heads of two students do not overlap, not even with pigtails, in metres.</summary>
    private const float WantedDistance = 1.1f;

    /// <summary>The distance in metres between the first two students of a larger group. The third one then stands between and behind them.</summary>
    private const float DistanceAroundThird = 1.35f;

    /// <summary>The distance in metres of a pair's first student beside the spot. This leaves room for the second one and for the player.</summary>
    private const float FirstSideOfPair = 0.62f;

    /// <summary>The distance in metres of a larger group's first student beside the spot.</summary>
    private const float FirstSideOfLargerGroup = 0.73f;
    private const float FirstSideTolerance = 0.07f;

    /// <summary>The greatest distance in metres of a student from the spot, towards the camera. Nobody then turns their back on the player.</summary>
    private const float MaxInFront = 0.1f;

    /// <summary>In a full ring, hiding others from the camera is worse than standing close to them.</summary>
    private const float WeightOfDepth = 4;

    /// <summary>The maximum number of places that are tried, in case the ring is full.</summary>
    private const int MaxAttempts = 80;

    /// <summary>The tangent of the angle by which a student turns out of the profile towards the camera.</summary>
    private const float Openness = 0.8f;

    private const float SecondsToSettle = 2;

    private readonly MakingWay _makingWay = new(student);

    public RuntimeObjectCrowdSpot Spot { get; } = spot;

    /// <summary>A random delay before the activity begins, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeBegin => Rand.NextInt(0, 5000);

    /// <summary>A random delay before the next animation, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeNext => Rand.NextInt(5000, 10000);

    /// <summary>Whether the student is stepping aside for the player.</summary>
    protected bool IsMakingWay => _makingWay.IsStepping;

    /// <summary>The students who stand or sit on the ground around the spot, including this one.</summary>
    protected Student[] Group => [.. AreaScope.StudentManager.BehaviourOrganizer.StaticBased.StudentsAt(Spot)];

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.MoveToTransform(ChoosePlace());
        Student.LookAt(OpenToCamera(Student, Spot.Position), tween: true);
        Student.ActorController.SetAsMobile();
        yield return SecondsToSettle;
        Student.ActorController.SetAsStatic();
    }

    /// <summary>Closes the hole that the student has left in the navmesh, or the group could not stand around the spot again after a game.</summary>
    protected override void Stopped()
    {
        // The end of a step makes the student static.
        _makingWay.Stop();
        Student.ActorController.SetAsMobile();
    }

    /// <summary>Returns the point to look at in order to face a goal without turning one's back on the camera, which looks north.</summary>
    protected static Vector3 OpenToCamera(Student who, Vector3 goal)
    {
        var place = who.Position;
        var right = goal.X - place.X;
        var front = place.Z - goal.Z;
        return front > MathF.Abs(right) * Openness ? goal : place + new Vector3(right < 0 ? -1 : 1, 0, -Openness);
    }

    /// <summary>Waits before the next animation, but only until the student has stepped aside for a player whom they hide.</summary>
    protected IEnumerator WaitAndMakeWay() => _makingWay.Wait(SomeDelayBeforeNext, () => Group);

    /// <summary>Puts a toy into a student's hand. It is deleted at the end of this run at the latest.</summary>
    protected void PlaceIntoPropbone(StudentToy toy, Student holder)
    {
        Run.SetDependant(toy);
        toy.SetParentAndReset(holder.PropBone);
        toy.PlayedBy(holder);
    }

    /// <summary>Chooses a random place beside the others, so that the group is open to the camera.</summary>
    private GeTransform ChoosePlace()
    {
        var centre = new GeTransform(Spot.Position);
        var others = Group.Where(other => other != Student).ToArray();
        // After a game, the player may stand here.
        Student?[] present = [.. others, GameWorldRuntime.PlayerOrNull];
        // The others may be active, but still at the place where they were created.
        var taken = present.Where(static other => other is { IsInstatiated: true }).Select(static other => other!.Position)
            .Where(place => place.Distance2D(Spot.Position) < MaxMetres + NavMeshTolerance).ToArray();
        var side = taken.Length == 0 ? FirstSide(others.Length) : null;
        var distance = taken.Length == 1 && others.Length > 1 ? DistanceAroundThird : WantedDistance;
        var best = Surrounding(centre, Rand.NextFloat(MinMetres, MaxMetres));
        for (var attempt = 1; attempt < MaxAttempts && RoomAt(best.Position, taken, distance, side) < 0; attempt++)
        {
            var place = Surrounding(centre, Rand.NextFloat(MinMetres, MaxMetres));
            if (RoomAt(place.Position, taken, distance, side) > RoomAt(best.Position, taken, distance, side))
                best = place;
        }

        return best;
    }

    /// <summary>Returns how far to the left or right of the spot a group's first student should stand, or null for a student without a group.</summary>
    private static float? FirstSide(int others) => others switch
    {
        0 => null,
        1 => FirstSideOfPair,
        _ => FirstSideOfLargerGroup,
    };

    /// <summary>Says how good a place is. It is negative if the student would stand in front of others, too near to them, or in their way.</summary>
    /// <param name="distance">The wanted distance to the left or right of the others, in metres.</param>
    /// <param name="side">The wanted distance to the left or right of the spot, or null if there is none.</param>
    private float RoomAt(Vector3 place, Vector3[] taken, float distance, float? side)
    {
        var room = (place.Z - Spot.Position.Z + MaxInFront) * WeightOfDepth;
        if (side != null)
            room = MathF.Min(room, FirstSideTolerance - MathF.Abs(MathF.Abs(place.X - Spot.Position.X) - side.Value));
        foreach (var other in taken)
            room = MathF.Min(room, MathF.Abs(place.X - other.X) - distance);
        return room;
    }
}
