using System.Collections;
using System.Linq;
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

    /// <summary>The smallest distance at which two students do not overlap, in metres.</summary>
    private const float MinDistance = 0.5f;

    /// <summary>The maximum number of places that are tried, in case the ring is full.</summary>
    private const int MaxAttempts = 8;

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

    /// <summary>Chooses a random place, and tries again if another student stands there already.</summary>
    private GeTransform ChoosePlace()
    {
        var centre = new GeTransform(Spot.Position);
        var taken = Group.Where(other => other != Student && other.IsActive).Select(static other => other.Position).ToArray();
        var place = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
        for (var attempt = 1; attempt < MaxAttempts && taken.Any(other => other.Distance2D(place.Position) < MinDistance); attempt++)
            place = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
        return place;
    }
}
