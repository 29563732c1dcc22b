namespace GameEngine;

/// <summary>A command from the main thread to the mixer.</summary>
/// <param name="Kind">The kind of command.</param>
/// <param name="Head">The playhead that it is for.</param>
/// <param name="Value">A number of frames, whose meaning depends on the kind.</param>
/// <param name="Run">The number of the run that a start begins.</param>
/// <param name="Supplied">The sound that the program has supplied for a start, or null.</param>
internal readonly record struct SoundCommand(SoundCommandKind Kind, SoundPlayhead Head, long Value = 0, int Run = 0, PlayableSound? Supplied = null);
