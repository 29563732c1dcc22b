using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Tech.Engine.Motions;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>A physical that runs motions on itself.</summary>
public class MotionPhysical(Scope scope) : Physical(scope)
{
    private List<Motion> _motions = [];

    /// <summary>Each derived class names its own template.</summary>
    public override object? PrefabKey => throw new NotImplementedException();

    /// <summary>Not used at present.</summary>
    public bool IsMotionRunning => _motions.Count > 0;

    /// <summary>Starts a motion, and returns a coroutine that ends with it.</summary>
    public Coroutine RunMotion(Motion motion)
    {
        var coroutine = NewCoroutine(() => Run(motion));
        motion.Coroutine = coroutine;
        _motions.Add(motion);
        coroutine.Deleted += _ => _motions.Remove(motion);
        return coroutine;
    }

    /// <summary>Runs motions one after the other; the list is empty afterwards.</summary>
    public Coroutine RunMotion(List<Motion> motions) => RunMotion(new Sequence(motions));

    /// <summary>Not used at present.</summary>
    /// <returns>Whether the motion was running.</returns>
    public bool StopMotion(Motion motion)
    {
        if (!_motions.Remove(motion))
            return false;
        motion.Stop();
        return true;
    }

    public void StopAllMotions()
    {
        foreach (var motion in _motions.AsEnumerable().Reverse().ToArray())
            motion.Stop();
        _motions.Clear();
    }

    public void PauseMotion() => _motions.ForEach(static motion => motion.Coroutine?.Suspend());

    public void ResumeMotion() => _motions.ForEach(static motion => motion.Coroutine?.Resume());

    protected override void PostInstantiate()
    {
        // A clone would otherwise share its master's list.
        _motions = [];
        base.PostInstantiate();
    }

    private IEnumerator Run(Motion motion)
    {
        motion.Start(this);
        while (!motion.IsDone(this))
        {
            motion.Update(this);
            yield return null;
        }
    }
}
