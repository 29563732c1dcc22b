namespace GameEngine;

/// <summary>The kinds of <see cref="InputEvent"/>s.</summary>
internal enum InputKind
{
    Move,
    Press,
    Release,
    Wheel,
    TouchBegin,
    TouchMove,
    TouchEnd,

    /// <summary>The system has taken over a touch, which must not cause a click.</summary>
    TouchCancel,

    KeyDown,
    KeyRepeat,
    KeyUp,
    Text,

    /// <summary>An input method has changed the text that it is composing. It is shown, but not entered yet.</summary>
    Composition,

    /// <summary>The window has lost the focus, which releases all buttons and keys.</summary>
    FocusLost,

    /// <summary>All following events are delayed to the next frame.</summary>
    Pause,
}
