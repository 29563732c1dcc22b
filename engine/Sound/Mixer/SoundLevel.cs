namespace GameEngine;

/// <summary>How loud the last mixed block was, as amplitudes from 0 to 1.</summary>
public readonly record struct SoundLevel(float PeakLeft, float PeakRight, float RmsLeft, float RmsRight);
