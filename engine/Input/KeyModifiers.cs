using System;

namespace GameEngine;

/// <summary>The keys that change the meaning of others, whichever side of the keyboard they are on.</summary>
[Flags]
internal enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>Control or Command, as in Control+C.</summary>
    Command = 2,
}
