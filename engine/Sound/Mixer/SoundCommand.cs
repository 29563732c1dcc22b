namespace GameEngine;

/// <summary>A command from the main thread to the mixer.</summary>
internal readonly record struct SoundCommand(SoundCommandKind Kind, SoundPlayhead Head, long Value = 0, int Run = 0, PlayableSound? Supplied = null);
