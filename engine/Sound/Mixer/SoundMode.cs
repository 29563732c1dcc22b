using System;

namespace GameEngine;

/// <summary>How a supplied sound is made.</summary>
[Flags]
public enum SoundMode
{
    DEFAULT = 0,

    /// <summary>Empty, to be filled through <see cref="ISoundBuffer.Lock"/>.</summary>
    OPENUSER = 1024,
}
