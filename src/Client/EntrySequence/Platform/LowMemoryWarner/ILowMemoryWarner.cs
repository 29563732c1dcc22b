using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Raises an event when the device is low on memory.</summary>
public interface ILowMemoryWarner
{
    Action? LowMemoryWarned { get; set; }
}
