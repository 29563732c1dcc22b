using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Never warns.</summary>
public sealed class StubLowMemoryWarner : ILowMemoryWarner
{
    public Action? LowMemoryWarned { get; set; }
}
