using System;

namespace GameEngine;

/// <summary>A sound of a bank in its stored form.</summary>
/// <param name="Encoding">The format of the bytes.</param>
/// <param name="Channels">The number of channels.</param>
/// <param name="Frequency">The sample rate of the stored sound.</param>
/// <param name="Frames">The length in frames at the sample rate <see cref="BankFile.Frequency"/>, whatever the stored sample rate is.</param>
/// <param name="Bytes">The encoded samples.</param>
public sealed record BankSound(SoundEncoding Encoding, int Channels, int Frequency, int Frames, ReadOnlyMemory<byte> Bytes);
