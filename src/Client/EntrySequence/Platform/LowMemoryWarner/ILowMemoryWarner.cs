using System;

namespace Client.EntrySequence.Platform.LowMemoryWarner;

/// <summary>Reports that the device is low on memory.</summary>
public interface ILowMemoryWarner
{
    /// <summary>Called when the device is low on memory. Not used at present.</summary>
    Action? LowMemoryWarned { get; set; }
}
