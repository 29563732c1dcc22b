namespace GameEngine;

/// <summary>The kinds of <see cref="SoundCommand"/>s.</summary>
internal enum SoundCommandKind
{
    /// <summary>Starts the playhead at the frame in <see cref="SoundCommand.Value"/>.</summary>
    Start,

    /// <summary>Stops the playhead after a fade-out of <see cref="SoundCommand.Value"/> frames.</summary>
    Stop,
    Pause,
    Resume,

    /// <summary>Seeks to the frame in <see cref="SoundCommand.Value"/>.</summary>
    Jump,
}
