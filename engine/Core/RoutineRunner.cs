using System;
using System.Collections;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Steps the routines of all components.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine> _routines = [];

    public Routine Start(ScriptComponent owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed)
        {
            routine.IsDone = true;
            return routine;
        }

        Advance(routine);
        if (!routine.IsDone)
            _routines.Add(routine);
        return routine;
    }

    /// <summary>Steps the routines that are due.</summary>
    public void Step() => StepRoutines(endOfFrame: false);

    /// <summary>Steps the routines that wait for the end of the frame.</summary>
    public void EndFrame() => StepRoutines(endOfFrame: true);

    private void StepRoutines(bool endOfFrame)
    {
        var count = _routines.Count;
        var done = 0;
        for (var i = 0; i < count; i++)
        {
            var routine = _routines[i];
            if (routine.Owner.IsDestroyed)
                routine.IsDone = true;
            if (!routine.IsDone && routine.WaitsForEndOfFrame == endOfFrame && IsDue(routine))
                Advance(routine);
            if (routine.IsDone)
                done++;
        }

        if (done > 0)
            _routines.RemoveAll(static routine => routine.IsDone);
    }

    private static bool IsDue(Routine routine) =>
        routine.WaitsForEndOfFrame || (Clock.FrameNumber > routine.LastFrame && Clock.Game >= routine.WakesAt);

    private static void Advance(Routine routine)
    {
        routine.LastFrame = Clock.FrameNumber;
        routine.WaitsForEndOfFrame = false;
        try
        {
            if (!routine.Steps.MoveNext())
            {
                routine.IsDone = true;
                return;
            }
        }
        catch (Exception exception)
        {
            routine.IsDone = true;
            EngineLog.Exception(exception, routine.Owner);
            return;
        }

        switch (routine.Steps.Current)
        {
            case null:
                break;
            case Seconds seconds:
                routine.WakesAt = Clock.Game + seconds.Duration;
                break;
            case EndOfFrame:
                routine.WaitsForEndOfFrame = true;
                break;
            case var other:
                routine.IsDone = true;
                EngineLog.Error($"{routine.Owner}: a routine can't wait for a {other.GetType().Name}.");
                break;
        }
    }
}
