using System.Collections;
using System.Linq;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student stand at a random place in a ring around a crowd spot, facing its centre.</summary>
public abstract class StudentNonTraversal(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentBehaviour(area, student)
{
    // The radii of the ring, in metres.
    private const float MinMetres = 0.6f;
    private const float MaxMetres = 0.8f;

    /// <summary>The maximum number of places that are tried, in case the ring is full.</summary>
    private const int MaxAttempts = 8;

    private const float SecondsToSettle = 2;

    public RuntimeObjectCrowdSpot Spot { get; } = spot;

    /// <summary>A random delay before the activity begins, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeBegin => Rand.NextInt(0, 5000);

    /// <summary>A random delay before the next animation, in milliseconds.</summary>
    protected virtual int SomeDelayBeforeNext => Rand.NextInt(5000, 10000);

    /// <summary>The students who stand or sit on the ground around the spot, including this one.</summary>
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

    /// <summary>Closes the hole that the student has left in the navmesh, or the group could not stand around the spot again after a game.</summary>
    protected override void Stopped() => Student.ActorController.SetAsMobile();

    /// <summary>Puts a toy into a student's hand. It is deleted at the end of this run at the latest.</summary>
    protected void PlaceIntoPropbone(StudentToy toy, Student holder)
    {
        Run.SetDependant(toy);
        toy.SetParentAndReset(holder.PropBone);
        toy.PlayedBy(holder);
    }

    /// <summary>Chooses a random place, and another one only if somebody already stands there.</summary>
    private GeTransform ChoosePlace()
    {
        var centre = new GeTransform(Spot.Position);
        // After a game, the player may stand here.
        Student?[] others = [.. Group.Where(other => other != Student), GameWorldRuntime.PlayerOrNull];
        var taken = others.Where(static other => other is { IsInstatiated: true, IsActive: true }).Select(static other => other!.Position).ToArray();
        var place = Surrounding(centre, Rand.NextFloat(MinMetres, MaxMetres));
        for (var attempt = 1; attempt < MaxAttempts && taken.Any(other => other.Distance2D(place.Position) < BodyMetres); attempt++)
            place = Surrounding(centre, Rand.NextFloat(MinMetres, MaxMetres));
        return place;
    }
}
