namespace GameEngine;

/// <summary>A pending notification for an instance's callback: a marker, or else its end.</summary>
internal readonly record struct SoundNotification(SoundInstance Instance, long Frame, string? Marker, int Milliseconds);
