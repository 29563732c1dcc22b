using System;
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Writes 16-bit WAV files.</summary>
public static class WaveFile
{
    /// <summary>The size of the header in bytes.</summary>
    public const int HeaderBytes = 44;

    public static byte[] Write(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        var bytes = new byte[HeaderBytes + samples.Length * 2];
        var header = bytes.AsSpan();
        "RIFF"u8.CopyTo(header);
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], bytes.Length - 8);
        "WAVEfmt "u8.CopyTo(header[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], (short)channels);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], frequency);
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], frequency * channels * 2);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], (short)(channels * 2));
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], 16);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], samples.Length * 2);
        ToShorts(samples, MemoryMarshal.Cast<byte, short>(header[HeaderBytes..]));
        return bytes;
    }

    /// <summary>Converts samples to 16 bits. Those outside -1 to 1 are clipped, and NaN becomes silence.</summary>
    public static void ToShorts(ReadOnlySpan<float> samples, Span<short> target)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var value = samples[i];
            target[i] = float.IsNaN(value) ? (short)0 : (short)MathF.Round(Math.Clamp(value, -1, 1) * 32767);
        }
    }
}
