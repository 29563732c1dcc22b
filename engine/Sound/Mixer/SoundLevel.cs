namespace GameEngine;

/// <summary>The level of a mixed block, as amplitudes from 0 to 1.</summary>
public readonly record struct SoundLevel(float PeakLeft, float PeakRight, float RmsLeft, float RmsRight);
