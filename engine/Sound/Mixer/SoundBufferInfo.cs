namespace GameEngine;

/// <summary>The shape of a supplied sound; <paramref name="Length"/> in bytes.</summary>
public readonly record struct SoundBufferInfo(int Length, int Channels, int Frequency, SoundFormat Format = SoundFormat.PCMFLOAT);
