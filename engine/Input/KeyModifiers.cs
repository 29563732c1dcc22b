using System;

namespace GameEngine;

/// <summary>The modifier keys, without a distinction between left and right.</summary>
[Flags]
internal enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>Control or Command, as in Control+C. Every system accepts both.</summary>
    Command = 2,
}
