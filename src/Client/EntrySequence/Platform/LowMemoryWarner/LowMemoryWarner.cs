using System;
using GameEngine;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Also frees all content that nobody holds any more.</summary>
public sealed class LowMemoryWarner : ILowMemoryWarner
{
    public LowMemoryWarner() => Application.LowMemory += Warn;

    public Action? LowMemoryWarned { get; set; }

    private void Warn()
    {
        LowMemoryWarned?.Invoke();
        ContentPack.ReleaseUnused();
    }
}
