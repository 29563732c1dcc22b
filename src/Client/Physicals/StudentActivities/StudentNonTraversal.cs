using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Stands in the ring around a spot, and faces its middle.</summary>
public abstract class StudentNonTraversal(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentBehaviour(area, student)
{
    /// <summary>Of so many places in the ring the one with the most room is taken.</summary>
    private const int Tries = 8;

    /// <summary>More metres to the next child are no better.</summary>
    private const float ElbowRoom = 1.1f;

    /// <summary>Cameras look north, and see the faces of those who stand there.</summary>
    private const float FarSideLiking = 0.3f;

    private const float SecondsToSettle = 2;

    public RuntimeObjectCrowdSpot Spot { get; } = spot;

    /// <summary>In milliseconds.</summary>
    protected virtual int SomeDelayBeforeBegin => Rand.NextInt(0, 5000);

    protected virtual int SomeDelayBeforeNext => Rand.NextInt(5000, 10000);

    protected Student[] Group => [.. AreaScope.StudentManager.BehaviourOrganizer.StaticBased.StudentsAt(Spot)];

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.ActorController.SetAsMobile();
        var others = Group.Where(other => other != Student).Select(static other => other.Position).ToArray();
        var place = Enumerable.Range(0, Tries).Select(_ => GetRandomSurroundingPosition(Spot.Position, Rand.NextFloat(0.6f, 0.8f)))
            .MaxBy(place => others.Select(other => Vector3.Distance(other, place)).Append(ElbowRoom).Min() + place.Z * FarSideLiking);
        Student.ActorController.Warp(place, Quaternion.Identity);
        Student.LookAt(Spot.Position, tween: false);
        yield return SecondsToSettle;
        Student.ActorController.SetAsStatic();
    }
}
