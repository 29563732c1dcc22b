using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>A low-memory warner that never warns. Not used at present.</summary>
public sealed class StubLowMemoryWarner : ILowMemoryWarner
{
    public Action? LowMemoryWarned { get; set; }
}
