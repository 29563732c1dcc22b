using System;

namespace GameEngine;

/// <summary>Options for the start of the sound system.</summary>
[Flags]
public enum SoundSystemFlags
{
    NORMAL = 0,

    /// <summary>Allows authoring tools to connect. The engine ignores it.</summary>
    LIVEUPDATE = 1,

    /// <summary>Runs callbacks in <see cref="ISoundSystem.Update"/>, which the engine always does.</summary>
    DEFERRED_CALLBACKS = 8,
}
