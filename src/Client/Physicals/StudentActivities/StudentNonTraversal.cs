using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student stand at a random place in a ring around a crowd spot, facing its centre.</summary>
public abstract class StudentNonTraversal(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentBehaviour(area, student)
{
    /// <summary>The radii of the ring, in metres.</summary>
    private const float MinRange = 0.6f;
    private const float MaxRange = 0.8f;

    /// <summary>The distance at which the heads of two students do not overlap, in metres.</summary>
    private const float WantedDistance = 0.9f;

    /// <summary>How much nearer to the camera than the spot a student may stand, in metres. Nobody then turns their back on the player.</summary>
    private const float MaxInFront = 0.1f;

    /// <summary>The maximum number of places that are tried, in case the ring is full.</summary>
    private const int MaxAttempts = 24;

    private const float SecondsToSettle = 2;

    public RuntimeObjectCrowdSpot Spot { get; } = spot;

    /// <summary>A random delay before the activity begins, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeBegin => Rand.NextInt(0, 5000);

    /// <summary>A random delay before the next animation, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeNext => Rand.NextInt(5000, 10000);

    /// <summary>All students at the spot, including this one.</summary>
    protected Student[] Group => [.. AreaScope.StudentManager.BehaviourOrganizer.StaticBased.StudentsAt(Spot)];

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.MoveToTransform(ChoosePlace());
        Student.LookAt(Spot.Position, tween: true);
        Student.ActorController.SetAsMobile();
        yield return SecondsToSettle;
        Student.ActorController.SetAsStatic();
    }

    /// <summary>Puts a toy into a student's hand. It is deleted at the end of this run at the latest.</summary>
    protected void PlaceIntoPropbone(StudentToy toy, Student holder)
    {
        Run.SetDependant(toy);
        toy.SetParentAndReset(holder.PropBone);
        toy.PlayedBy(holder);
    }

    /// <summary>Chooses a random place beside the others, so that the group is open to the camera, which looks north.</summary>
    private GeTransform ChoosePlace()
    {
        var centre = new GeTransform(Spot.Position);
        var taken = Group.Where(other => other != Student && other.IsActive).Select(static other => other.Position).ToArray();
        var best = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
        for (var attempt = 1; attempt < MaxAttempts && RoomAt(best.Position, taken) < 0; attempt++)
        {
            var place = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
            if (RoomAt(place.Position, taken) > RoomAt(best.Position, taken))
                best = place;
        }

        return best;
    }

    /// <summary>Says how good a place is. It is negative if the student would stand in front of others or too near to them.</summary>
    private float RoomAt(Vector3 place, Vector3[] taken)
    {
        var room = place.Z - Spot.Position.Z + MaxInFront;
        foreach (var other in taken)
            room = MathF.Min(room, MathF.Abs(place.X - other.X) - WantedDistance);
        return room;
    }
}
