namespace GameEngine;

/// <summary>The format of a sound that the program supplies.</summary>
/// <param name="Length">The length in bytes.</param>
/// <param name="Channels">The number of channels.</param>
/// <param name="Frequency">The sample rate.</param>
/// <param name="Format">The format of the samples. It has no effect, because there is only one.</param>
public readonly record struct SoundBufferInfo(int Length, int Channels, int Frequency, SoundFormat Format = SoundFormat.PCMFLOAT);
