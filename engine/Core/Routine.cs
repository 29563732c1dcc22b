using System.Collections;

namespace GameEngine;

/// <summary>An engine coroutine that runs on a component, one step per frame unless it waits.</summary>
public sealed class Routine
{
    internal Routine(ScriptComponent owner, IEnumerator steps)
    {
        Owner = owner;
        Steps = steps;
    }

    public bool IsDone { get; internal set; }

    internal ScriptComponent Owner { get; }

    internal IEnumerator Steps { get; }

    /// <summary>The number of the frame of the last step. The next step is in a later frame, unless the routine waits for the end of this one.</summary>
    internal long LastFrame { get; set; }

    /// <summary>The game time at which the routine continues.</summary>
    internal double WakesAt { get; set; }

    internal bool WaitsForEndOfFrame { get; set; }

    /// <summary>Ends the routine, so that the rest of it never runs.</summary>
    public void Stop() => IsDone = true;
}
