namespace GameEngine;

/// <summary>A notification that an update of the <see cref="SoundEngine"/> delivers to the callback of an instance.</summary>
/// <param name="Frame">The mixer's time, in frames; 0 if the instance was stopped at once.</param>
/// <param name="Marker">The marker that was reached; null if the instance has stopped.</param>
internal readonly record struct SoundNotification(SoundInstance Instance, long Frame, string? Marker);
