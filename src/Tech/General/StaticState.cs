using System;
using System.Collections.Generic;
using System.Threading;

namespace Tech.General;

/// <summary>Returns the program's static fields to their initial values, so that one process can run the program many times.</summary>
/// <remarks>
/// A class with static state registers its clean-up in its static constructor, which runs before that state can be changed:
/// <code>static DialogueManager() => StaticState.Register(static () => Instance = null);</code>
/// </remarks>
public static class StaticState
{
    private static readonly List<Action> Resets = [];
    private static readonly Lock Gate = new();

    /// <summary>A copy of the registered clean-ups.</summary>
    internal static Action[] Registered
    {
        get
        {
            lock (Gate)
                return [.. Resets];
        }
    }

    /// <summary>Adds a clean-up for the life of the process. It must be safe to run repeatedly, in any order, and without an engine host.</summary>
    public static void Register(Action reset)
    {
        lock (Gate)
            Resets.Add(reset);
    }

    /// <summary>Runs every registered clean-up. Call it after the engine host has been disposed.</summary>
    public static void ResetAll()
    {
        foreach (var reset in Registered)
            reset();
    }
}
