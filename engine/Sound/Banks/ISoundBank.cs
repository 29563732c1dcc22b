using System.Collections.Generic;

namespace GameEngine;

/// <summary>A handle to a bank of sound events. An event exists while any bank that contains it is loaded.</summary>
public interface ISoundBank
{
    bool IsValid { get; }

    /// <summary>Returns the progress of loading.</summary>
    SoundResult GetLoadingState(out SoundLoadingState state);

    SoundResult LoadSampleData();

    /// <summary>Unloads the bank's events. Instances that are playing continue.</summary>
    SoundResult Unload();

    SoundResult GetEventList(out IReadOnlyList<SoundEventInfo> events);
}
