using System;
using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.Physicals.ActorActivities;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>What one child of a crowd does. It begins anew each time the crowd is shown.</summary>
public abstract class StudentBehaviour : ActorBehaviour
{
    private const float GroundReach = 2;

    private Transient? _run;

    protected StudentBehaviour(Area area, Student student) : base(area, student)
    {
        Student = student;
        student.Deleted += _ => Stop();
    }

    public Student Student { get; }

    /// <summary>Owns the toys, timers and routines of the present run.</summary>
    protected Transient Run => _run!;

    /// <summary>A point of the ground at a distance from another, in any direction.</summary>
    public static Vector3 GetRandomSurroundingPosition(Vector3 position, float range)
    {
        var (sin, cos) = MathF.SinCos(Rand.NextFloat(MathF.Tau));
        var point = position + new Vector3(cos, 0, sin) * range;
        return Navigation.NearestPoint(point, GroundReach, NavMeshMasks.AllAreas, out var ground) ? ground : point;
    }

    /// <summary>Returns a copy of a transform, moved to a random point of the ground at a distance from it.</summary>
    public static GeTransform Surrounding(GeTransform transform, float range) =>
        new(GetRandomSurroundingPosition(transform.Position, range), transform.Rotation, transform.Scale);

    public override void Start()
    {
        _run?.Delete();
        _run = AreaScope.NewTransient();
        base.Start();
    }

    public override void Stop()
    {
        base.Stop();
        if (Transient.IsNullOrDeleted(_run))
            return;
        _run!.Delete();
        if (Student.IsDeleted)
            return;
        Student.ActorController.StopMoving();
        Play(ActorAnimations.Default);
        Stopped();
    }

    /// <summary>Undoes what a run has done to the child.</summary>
    protected virtual void Stopped()
    {
    }

    protected static void Play(Animation animation, Student who) => who.PlayAnimation(animation, crossfadeDuration: CrossfadeDuration);

    protected void PlayAny(Animation[] animations, Student? who = null) => Play(animations[Rand.NextInt(animations.Length)], who ?? Student);

    /// <summary>Waits for the area's one master of a kind, which is made if there is none.</summary>
    protected IEnumerator LoadMaster<T>(Func<Scope, T> make) where T : Physical
    {
        if (AreaScope.FindMaster<T>() is not { } master)
        {
            master = make(AreaScope);
            // Under the master: others may be waiting for it when this run ends.
            master.NewCoroutine(master.Load);
        }

        while (!master.IsLoaded)
            yield return null;
    }
}
