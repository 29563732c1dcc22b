using System;

namespace GameEngine;

/// <summary>Switches of the start-up.</summary>
[Flags]
public enum SoundSystemFlags
{
    NORMAL = 0,

    /// <summary>Accepted, but no port is opened.</summary>
    LIVEUPDATE = 1,

    /// <summary>Callbacks run in <see cref="ISoundSystem.Update"/>; they always do.</summary>
    DEFERRED_CALLBACKS = 8,
}
