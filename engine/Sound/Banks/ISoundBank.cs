using System.Collections.Generic;

namespace GameEngine;

/// <summary>A loaded file of events. An event exists while any bank that holds it is loaded.</summary>
public interface ISoundBank
{
    bool IsValid { get; }

    /// <summary>The result is that of the load, the state how far it has come.</summary>
    SoundResult GetLoadingState(out SoundLoadingState state);

    SoundResult LoadSampleData();

    /// <summary>Takes the events away; what sounds plays to its end.</summary>
    SoundResult Unload();

    SoundResult GetEventList(out IReadOnlyList<SoundEventInfo> events);
}
