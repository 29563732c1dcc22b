namespace GameEngine;

/// <summary>What an <see cref="InputEvent"/> tells.</summary>
internal enum InputKind
{
    Move,
    Press,
    Release,
    Wheel,
    TouchBegin,
    TouchMove,
    TouchEnd,
    KeyDown,
    KeyRepeat,
    KeyUp,
    Text,

    /// <summary>Text that is still being composed, to be shown but not kept.</summary>
    Composition,

    /// <summary>The window has lost the focus: everything is let go.</summary>
    FocusLost,

    /// <summary>What follows waits for the next frame.</summary>
    Pause,
}
