namespace GameEngine;

/// <summary>The format of a supplied sound; <paramref name="Length"/> is in bytes.</summary>
public readonly record struct SoundBufferInfo(int Length, int Channels, int Frequency, SoundFormat Format = SoundFormat.PCMFLOAT);
