/*
 * Builds complete 16-bit WAV files in memory: a 44-byte header, then the samples. Both Write
 * methods allocate the whole file, let WriteHeader fill its start and put the samples behind it;
 * float samples pass through ToShorts on the way. Sample counts include all channels, so a stereo
 * frame counts as two.
 */
using System;
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Writes 16-bit WAV files.</summary>
public static class WaveFile
{
    /// <summary>The size of the header in bytes.</summary>
    public const int HeaderBytes = 44;

    private const int FormatChunkBytes = 16;
    private const int SampleBytes = sizeof(short);

    public static byte[] Write(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        var bytes = new byte[HeaderBytes + samples.Length * SampleBytes];
        WriteHeader(bytes, samples.Length, channels, frequency);
        // The cast is a view of the array, not a copy, so ToShorts writes straight into the file.
        ToShorts(samples, MemoryMarshal.Cast<byte, short>(bytes.AsSpan(HeaderBytes)));
        return bytes;
    }

    public static byte[] Write(ReadOnlySpan<short> samples, int channels, int frequency)
    {
        var bytes = new byte[HeaderBytes + samples.Length * SampleBytes];
        WriteHeader(bytes, samples.Length, channels, frequency);
        MemoryMarshal.AsBytes(samples).CopyTo(bytes.AsSpan(HeaderBytes));
        return bytes;
    }

    /// <summary>Writes the header of a file with the given number of samples, counting those of all channels.</summary>
    public static void WriteHeader(Span<byte> header, int sampleCount, int channels, int frequency)
    {
        var dataBytes = sampleCount * SampleBytes;
        "RIFF"u8.CopyTo(header);
        // The RIFF size leaves out the first 8 bytes, which are the tag and this field. For 200
        // samples, it is 44 - 8 + 400 = 436.
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], HeaderBytes - 8 + dataBytes);
        "WAVEfmt "u8.CopyTo(header[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], FormatChunkBytes);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], ClipDecoder.PcmFormat);
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], (short)channels);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], frequency);
        // Bytes per second, then bytes per frame: 48000 Hz in stereo gives 192000 and 4.
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], frequency * channels * SampleBytes);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], (short)(channels * SampleBytes));
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], SampleBytes * 8);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], dataBytes);
    }

    /// <summary>Converts samples to 16 bits. Those outside -1 to 1 are clipped, and NaN becomes silence.</summary>
    public static void ToShorts(ReadOnlySpan<float> samples, Span<short> target)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var value = samples[i];
            // NaN needs its own case because Clamp passes it through. Scaling by 32767 keeps both
            // ends in range: -1 becomes -32767, and 0.5 becomes 16384.
            target[i] = float.IsNaN(value) ? (short)0 : (short)MathF.Round(Math.Clamp(value, -1, 1) * short.MaxValue);
        }
    }
}
