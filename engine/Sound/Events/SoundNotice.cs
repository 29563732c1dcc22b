namespace GameEngine;

/// <summary>Something that an instance's callback will hear of: a marker, or its end if there is none.</summary>
internal readonly record struct SoundNotice(SoundInstance Instance, long Frame, string? Marker, int Milliseconds);
