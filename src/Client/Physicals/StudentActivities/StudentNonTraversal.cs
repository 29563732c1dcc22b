using System.Collections;
using System.Linq;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Stands at a random place in a ring around a crowd spot, facing its centre.</summary>
public abstract class StudentNonTraversal(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentBehaviour(area, student)
{
    /// <summary>The radii of the ring, in metres.</summary>
    private const float MinRange = 0.6f;
    private const float MaxRange = 0.8f;

    /// <summary>Two students closer than this, in metres, would stand inside each other.</summary>
    private const float BodyWidth = 0.5f;

    /// <summary>How many places are drawn at most, in case the ring is full.</summary>
    private const int MaxDraws = 8;

    private const float SecondsToSettle = 2;

    public RuntimeObjectCrowdSpot Spot { get; } = spot;

    /// <summary>In milliseconds.</summary>
    protected virtual int SomeDelayBeforeBegin => Rand.NextInt(0, 5000);

    /// <summary>In milliseconds.</summary>
    protected virtual int SomeDelayBeforeNext => Rand.NextInt(5000, 10000);

    /// <summary>Everybody who stands at the spot, this student included.</summary>
    protected Student[] Group => [.. AreaScope.StudentManager.BehaviourOrganizer.StaticBased.StudentsAt(Spot)];

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.MoveToTransform(DrawPlace());
        Student.LookAt(Spot.Position, tween: true);
        Student.ActorController.SetAsMobile();
        yield return SecondsToSettle;
        Student.ActorController.SetAsStatic();
    }

    /// <summary>Puts a toy into somebody's hand. It ends with this run at the latest.</summary>
    protected void PlaceIntoPropbone(StudentToy toy, Student holder)
    {
        Run.SetDependant(toy);
        toy.SetParentAndReset(holder.PropBone);
        toy.PlayedBy(holder);
    }

    /// <summary>Draws a random place, and another one only if somebody of the group stands there already.</summary>
    private GeTransform DrawPlace()
    {
        var centre = new GeTransform(Spot.Position);
        var taken = Group.Where(other => other != Student && other.IsActive).Select(static other => other.Position).ToArray();
        var place = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
        for (var draws = 1; draws < MaxDraws && taken.Any(other => other.Distance2D(place.Position) < BodyWidth); draws++)
            place = Surrounding(centre, Rand.NextFloat(MinRange, MaxRange));
        return place;
    }
}
