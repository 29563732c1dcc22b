using System;
using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.Physicals.ActorActivities;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>The base class for the behaviour of one student in a crowd. It starts again each time the crowd is shown.</summary>
public abstract class StudentBehaviour : ActorBehaviour
{
    /// <summary>The distance between two students below which they would stand inside each other.</summary>
    protected const float BodyMetres = 0.5f;

    private const float NavMeshSearchMetres = 2;

    protected StudentBehaviour(Area area, Student student) : base(area, student)
    {
        Student = student;
        student.Deleted += _ => Stop();
    }

    public Student Student { get; }

    /// <summary>Returns a point at a distance from a position, in a random direction, and moves it onto the navmesh if that is nearby.</summary>
    public static Vector3 GetRandomSurroundingPosition(Vector3 position, float range)
    {
        var (sin, cos) = MathF.SinCos(Rand.NextFloat(MathF.Tau));
        return OnNavMesh(position + new Vector3(cos, 0, sin) * range);
    }

    /// <summary>Returns a copy of a transform, moved to a position from <see cref="GetRandomSurroundingPosition"/>.</summary>
    public static GeTransform Surrounding(GeTransform transform, float range) =>
        new(GetRandomSurroundingPosition(transform.Position, range), transform.Rotation, transform.Scale);

    public override void Stop()
    {
        var wasRunning = !Run.IsDeleted;
        base.Stop();
        if (!wasRunning || Student.IsDeleted)
            return;
        Student.ActorController.StopMoving();
        Play(ActorAnimations.Default);
        Stopped();
    }

    /// <summary>Returns the nearest point on the navmesh, or the given point itself if there is none nearby.</summary>
    protected static Vector3 OnNavMesh(Vector3 point) =>
        Navigation.NearestPoint(point, NavMeshSearchMetres, NavMeshMasks.AllAreas, out var ground) ? ground : point;

    protected static void Play(Animation animation, Student who) => who.PlayAnimation(animation, crossfadeDuration: CrossfadeDuration);

    /// <summary>Restores the state of the student after a run.</summary>
    protected virtual void Stopped()
    {
    }

    protected void PlayAny(Animation[] animations, Student? who = null) => Play(Rand.RandomItem(animations), who ?? Student);

    /// <summary>Waits for the area's master of a type, which is created if there is none.</summary>
    protected IEnumerator LoadMaster<T>(Func<Scope, T> make) where T : Physical
    {
        if (AreaScope.FindMaster<T>() is not { } master)
        {
            master = make(AreaScope);
            // The master owns the routine, because others may be waiting for it when this run ends.
            master.NewCoroutine(master.Load);
        }

        while (!master.IsLoaded)
            yield return null;
    }
}
