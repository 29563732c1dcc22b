using System;

namespace GameEngine;

/// <summary>The ways to create a sound that the program supplies.</summary>
[Flags]
public enum SoundMode
{
    DEFAULT = 0,

    /// <summary>The sound is empty, and is filled through <see cref="ISoundBuffer.Lock"/>.</summary>
    OPENUSER = 1024,
}
