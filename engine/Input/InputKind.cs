namespace GameEngine;

/// <summary>The kind of an <see cref="InputEvent"/>.</summary>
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

    /// <summary>The window has lost the focus, which releases all buttons and keys.</summary>
    FocusLost,

    /// <summary>What follows waits for the next frame.</summary>
    Pause,
}
