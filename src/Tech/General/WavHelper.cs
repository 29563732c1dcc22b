using System;
using System.IO;
using System.Runtime.InteropServices;
using GameEngine;

namespace Tech.General;

/// <summary>Writes clips as 16-bit WAV files.</summary>
/// <remarks>To write to a file, call <see cref="CreateEmpty"/>, <see cref="ConvertAndWrite"/> and <see cref="WriteHeader"/> in this order.</remarks>
public static class WavHelper
{
    public const int HEADER_SIZE = WaveFile.HeaderBytes;

    /// <summary>Returns a clip as the contents of a WAV file.</summary>
    public static byte[] Encode(AudioClip clip)
    {
        using var stream = new MemoryStream();
        stream.Write(new byte[HEADER_SIZE]);
        ConvertAndWrite(stream, clip);
        WriteHeader(stream, clip);
        return stream.ToArray();
    }

    /// <summary>Creates a file in the persistent folder with room for the header, and returns it open. Not used at present.</summary>
    public static FileStream CreateEmpty(string filepath)
    {
        var stream = new FileStream(Path.Combine(Application.PersistentFolder, filepath), FileMode.Create, FileAccess.ReadWrite);
        stream.Write(new byte[HEADER_SIZE]);
        return stream;
    }

    /// <summary>Writes all samples of a clip at the stream's current position, as 16-bit integers.</summary>
    public static void ConvertAndWrite(Stream fileStream, AudioClip clip) => fileStream.Write(MemoryMarshal.AsBytes<short>(ToShorts(clip)));

    /// <summary>Converts a clip's samples to 16 bits. Those that are too loud are clipped, and fractions are cut off.</summary>
    public static short[] ToShorts(AudioClip clip)
    {
        var samples = new short[clip.Data.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)(Math.Clamp(clip.Data[i], -1, 1) * short.MaxValue);
        return samples;
    }

    /// <summary>Writes the header at the start of the stream. Call this last, because the next samples would overwrite the first ones.</summary>
    public static void WriteHeader(Stream fileStream, AudioClip clip)
    {
        Span<byte> header = stackalloc byte[HEADER_SIZE];
        WaveFile.WriteHeader(header, clip.Data.Length, clip.Channels, clip.Frequency);
        fileStream.Position = 0;
        fileStream.Write(header);
    }

    /// <summary>Reads a whole stream from its start, restoring the position if it can seek. Not used at present.</summary>
    public static byte[] ReadToEnd(Stream stream)
    {
        var position = stream.CanSeek ? stream.Position : 0;
        try
        {
            if (stream.CanSeek)
                stream.Position = 0;
            using var copy = new MemoryStream();
            stream.CopyTo(copy);
            return copy.ToArray();
        }
        finally
        {
            if (stream.CanSeek)
                stream.Position = position;
        }
    }
}
