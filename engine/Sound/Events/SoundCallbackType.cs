using System;

namespace GameEngine;

/// <summary>What an instance reports, as a mask.</summary>
[Flags]
public enum SoundCallbackType
{
    NONE = 0,
    STOPPED = 0x20,
    CREATE_PROGRAMMER_SOUND = 0x80,
    TIMELINE_MARKER = 0x800,
    SOUND_STOPPED = 0x4000,
}
