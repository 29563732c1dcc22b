using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Finds sounds that are the same byte for byte.</summary>
internal sealed class BankSoundComparer : IEqualityComparer<BankSound>
{
    public bool Equals(BankSound? one, BankSound? other) =>
        one!.Frequency == other!.Frequency && one.Channels == other.Channels && one.Bytes.Span.SequenceEqual(other.Bytes.Span);

    /// <summary>A look into the middle tells most of them apart.</summary>
    public int GetHashCode(BankSound sound)
    {
        var bytes = sound.Bytes.Span;
        return HashCode.Combine(bytes.Length, bytes.Length < 16 ? 0 : MemoryMarshal.Read<long>(bytes[(bytes.Length / 2)..]));
    }
}
