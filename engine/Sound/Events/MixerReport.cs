namespace GameEngine;

/// <summary>A timeline notification that is passed from the mixer to the main thread.</summary>
/// <param name="Frame">The mixer's own time; it brings the reports of different playheads into order.</param>
/// <param name="Marker">The marker that was reached; null at the end of the run.</param>
internal readonly record struct MixerReport(SoundPlayhead Head, int Run, long Frame, string? Marker, int Milliseconds);
