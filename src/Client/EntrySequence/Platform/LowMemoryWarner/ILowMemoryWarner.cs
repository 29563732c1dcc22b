using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Tells when the device runs short of memory.</summary>
public interface ILowMemoryWarner
{
    Action? LowMemoryWarned { get; set; }
}
