namespace GameEngine;

/// <summary>Sends its name to the <see cref="SignalReactions"/> of the director when the playhead passes.</summary>
public sealed record SignalMarker(double Time, string Name);
