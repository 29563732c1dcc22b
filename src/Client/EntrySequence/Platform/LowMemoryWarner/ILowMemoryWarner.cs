using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Raises an event when the device is low on memory.</summary>
public interface ILowMemoryWarner
{
    /// <summary>Called when the device is low on memory. Not used at present.</summary>
    Action? LowMemoryWarned { get; set; }
}
