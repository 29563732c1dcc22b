namespace GameEngine;

/// <summary>A notification for the callback of an instance, which is delivered in the next update.</summary>
/// <param name="Frame">The mixer's time, in frames; 0 if the program has stopped the instance at once.</param>
/// <param name="Marker">The marker that was reached; null if the instance has stopped.</param>
internal readonly record struct SoundNotification(SoundInstance Instance, long Frame, string? Marker);
