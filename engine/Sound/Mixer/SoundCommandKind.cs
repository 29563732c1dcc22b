namespace GameEngine;

/// <summary>The commands that the main thread can send to a playhead.</summary>
internal enum SoundCommandKind
{
    /// <summary>From the frame in <see cref="SoundCommand.Value"/> on, as a new run.</summary>
    Start,

    /// <summary>Ends within the frames in <see cref="SoundCommand.Value"/>.</summary>
    Stop,
    Pause,
    Resume,
    Jump,
}
