using System;

namespace GameEngine;

/// <summary>The types of notifications that a <see cref="SoundCallback"/> can receive.</summary>
[Flags]
public enum SoundCallbackType
{
    NONE = 0,

    /// <summary>The instance has stopped.</summary>
    STOPPED = 0x20,

    /// <summary>The instance needs a sound that the program supplies.</summary>
    CREATE_PROGRAMMER_SOUND = 0x80,

    /// <summary>The timeline has reached a marker.</summary>
    TIMELINE_MARKER = 0x800,

    /// <summary>The instance has stopped. This notification always comes directly before <see cref="STOPPED"/>, and means the same.</summary>
    SOUND_STOPPED = 0x4000,
}
