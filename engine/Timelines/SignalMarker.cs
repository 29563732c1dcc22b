namespace GameEngine;

/// <summary>A marker on a timeline track. When the playback passes it, its name is sent to the director's <see cref="SignalReactions"/>.</summary>
public sealed record SignalMarker(double Time, string Name);
