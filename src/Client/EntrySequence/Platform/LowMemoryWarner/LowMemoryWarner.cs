/*
 * Answers the engine's low-memory event with an optional callback and a release of unused content.
 */
using System;
using GameEngine;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Reports low memory and frees unused assets.</summary>
public sealed class LowMemoryWarner : ILowMemoryWarner
{
    public LowMemoryWarner() => Application.LowMemory += Warn;

    public Action? LowMemoryWarned { get; set; }

    private void Warn()
    {
        LowMemoryWarned?.Invoke();
        // Runs after the callback, so that assets the callback lets go of can be released too.
        ContentPack.ReleaseUnused();
    }
}
