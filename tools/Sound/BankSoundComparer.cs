using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Compares sounds by their frequency, channels and bytes.</summary>
internal sealed class BankSoundComparer : IEqualityComparer<BankSound>
{
    public bool Equals(BankSound? first, BankSound? second) =>
        first!.Frequency == second!.Frequency && first.Channels == second.Channels && first.Bytes.Span.SequenceEqual(second.Bytes.Span);

    /// <summary>Uses the length and a few bytes from the middle, which differ between most sounds.</summary>
    public int GetHashCode(BankSound sound)
    {
        var bytes = sound.Bytes.Span;
        return HashCode.Combine(bytes.Length, bytes.Length < 16 ? 0 : MemoryMarshal.Read<long>(bytes[(bytes.Length / 2)..]));
    }
}
