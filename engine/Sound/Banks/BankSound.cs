using System;

namespace GameEngine;

/// <summary>Samples as they lie in a bank.</summary>
/// <param name="Frames">Length at <see cref="BankFile.Frequency"/>, whatever the stored frequency is.</param>
public sealed record BankSound(SoundEncoding Encoding, int Channels, int Frequency, int Frames, ReadOnlyMemory<byte> Bytes);
