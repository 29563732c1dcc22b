namespace GameEngine;

/// <summary>A message from the mixer to the main thread that a playhead has reached a marker or has ended.</summary>
/// <param name="Head">The playhead.</param>
/// <param name="Run">The instance's run to which the report belongs.</param>
/// <param name="Frame">The mixer's time in frames, by which the reports of different playheads are ordered.</param>
/// <param name="Marker">The marker that was reached; null if the playhead has ended.</param>
internal readonly record struct MixerReport(SoundPlayhead Head, int Run, long Frame, string? Marker);
