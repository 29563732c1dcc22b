/*
 * Turns the bytes of a WAV or Ogg Vorbis file into an AudioClip of interleaved floats. Decode
 * picks the format by the leading bytes rather than by a file name, then hands over to one of two
 * paths. The WAV path walks the chunks itself, remembers the format chunk and converts the data
 * chunk, while the Vorbis path pulls blocks from NVorbis. Both check channels and frequency before
 * they size anything by them, and both end in CreateClip. No state is kept between calls.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using NVorbis;

namespace GameEngine;

/// <summary>Decodes WAV and Ogg Vorbis files. They may come from anywhere, so all header values are validated.</summary>
internal static class ClipDecoder
{
    /// <summary>
    /// The error messages divide this by 60, so it should stay a multiple of 60.
    /// </summary>
    public const int MaxSeconds = 600;

    /// <summary>
    /// Together the three limits keep the sample count within an int: 600 × 384,000 × 8 =
    /// 1,843,200,000.
    /// </summary>
    public const int MaxChannels = 8;
    public const int MaxFrequency = 384_000;

    /// <summary>The code of a WAV file's header for integer samples.</summary>
    public const int PcmFormat = 1;

    private const int FloatFormat = 3;
    /// <summary>
    /// With this code, the actual encoding stands further back in the format chunk.
    /// </summary>
    private const int ExtensibleFormat = 0xFFFE;

    private const int WaveHeaderLength = 12;
    private const int ChunkHeaderLength = 8;

    /// <param name="type">The only type to accept, or null to accept both.</param>
    public static AudioClip Decode(byte[] bytes, string name, AudioType? type)
    {
        var found = FindType(bytes) ?? throw new InvalidDataException("This is neither a WAV nor an Ogg Vorbis file.");
        if (type != null && found != type)
            throw new InvalidDataException($"This is a file of the type {found} instead of {type}.");
        return found == AudioType.Wav ? DecodeWave(bytes, name) : DecodeVorbis(bytes, name);
    }

    private static AudioType? FindType(ReadOnlySpan<byte> bytes)
    {
        // The length is tested first, because slicing at 8 would throw on a shorter array.
        if (bytes.Length >= WaveHeaderLength && bytes.StartsWith("RIFF"u8) && bytes[8..].StartsWith("WAVE"u8))
            return AudioType.Wav;
        return bytes.StartsWith("OggS"u8) ? AudioType.OggVorbis : null;
    }

    private static AudioClip DecodeVorbis(byte[] bytes, string name)
    {
        // The filter below lets the InvalidDataExceptions thrown in here pass with their own
        // messages.
        try
        {
            using var reader = new VorbisReader(new MemoryStream(bytes));
            CheckFormat(reader.Channels, reader.SampleRate);
            // Counts single floats, not frames: stereo at 44,100 Hz may have 600 × 44,100 × 2 =
            // 52,920,000.
            var limit = (long)MaxSeconds * reader.SampleRate * reader.Channels;
            var samples = new List<float>();
            var block = new float[4096 * reader.Channels];
            while (true)
            {
                var read = reader.ReadSamples(block, 0, block.Length);
                if (read <= 0)
                    break;
                // Tested before the block is added, so the list never grows beyond the limit,
                // whatever length the file claims.
                if (samples.Count + read > limit)
                    throw new InvalidDataException($"The sound is longer than {MaxSeconds / 60} minutes.");
                samples.AddRange(block.AsSpan(0, read));
            }

            return CreateClip(name, samples.ToArray(), reader.Channels, reader.SampleRate);
        }
        catch (Exception exception) when (exception is not InvalidDataException)
        {
            // The decoder throws all kinds of exceptions on corrupt data.
            throw new InvalidDataException("The Ogg Vorbis file is corrupt.", exception);
        }
    }

    private static AudioClip DecodeWave(byte[] bytes, string name)
    {
        // If the data chunk comes before any format chunk, the zero channels of this default make
        // CheckFormat throw.
        var format = default(WaveFormat);
        // The position is a long because a chunk can claim up to 4 GB, which would overflow an
        // int.
        for (long position = WaveHeaderLength; position + ChunkHeaderLength <= bytes.Length;)
        {
            var id = bytes.AsSpan((int)position, 4);
            long length = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan((int)position + 4));
            position += ChunkHeaderLength;
            // A chunk that claims more than is left is cut at the end of the file, so a truncated
            // recording still yields its samples.
            var body = bytes.AsSpan((int)position, (int)Math.Min(length, bytes.Length - position));
            if (id.SequenceEqual("fmt "u8))
                format = ReadFormat(body);
            else if (id.SequenceEqual("data"u8))
                return CreateClip(name, ReadSamples(body, format), format.Channels, format.Frequency);
            // Chunks begin at even positions.
            position += length + length % 2;
        }

        throw new InvalidDataException("The WAV file contains no samples.");
    }

    private static WaveFormat ReadFormat(ReadOnlySpan<byte> chunk)
    {
        // The bit depth, the last field needed, ends at byte 16.
        if (chunk.Length < 16)
            throw new InvalidDataException("The WAV file is incomplete.");
        var encoding = BinaryPrimitives.ReadUInt16LittleEndian(chunk);
        // If the chunk is too short for the inner code, the encoding stays extensible and
        // ReadSamples rejects it.
        if (encoding == ExtensibleFormat && chunk.Length >= 26)
            encoding = BinaryPrimitives.ReadUInt16LittleEndian(chunk[24..]);
        return new WaveFormat(
            encoding,
            BinaryPrimitives.ReadUInt16LittleEndian(chunk[14..]),
            BinaryPrimitives.ReadUInt16LittleEndian(chunk[2..]),
            BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]));
    }

    private static float[] ReadSamples(ReadOnlySpan<byte> data, WaveFormat format)
    {
        // Must precede the division by the channel count below.
        CheckFormat(format.Channels, format.Frequency);
        // Integers are scaled to -1 up to just below 1. 8-bit samples are unsigned with silence at
        // 128. 24-bit samples are shifted into the upper three bytes of an int, so that their sign
        // bit becomes its sign: the bytes 00 00 80 give -2147483648, thus -1.
        Func<byte[], int, float>? read = (format.Encoding, format.Bits) switch
        {
            (PcmFormat, 8) => static (from, at) => (from[at] - 128) / 128f,
            (PcmFormat, 16) => static (from, at) => BitConverter.ToInt16(from, at) / 32768f,
            (PcmFormat, 24) => static (from, at) => ((from[at] << 8) | (from[at + 1] << 16) | (from[at + 2] << 24)) / 2147483648f,
            (PcmFormat, 32) => static (from, at) => BitConverter.ToInt32(from, at) / 2147483648f,
            (FloatFormat, 32) => BitConverter.ToSingle,
            (FloatFormat, 64) => static (from, at) => (float)BitConverter.ToDouble(from, at),
            _ => null,
        };
        if (read == null)
            throw new InvalidDataException($"WAV files of format {format.Encoding} with {format.Bits} bits cannot be read.");
        var width = format.Bits / 8;
        // Rounds down, which drops an incomplete last frame: 10 bytes of 16-bit stereo give 10 / 4
        // = 2 frames.
        var frames = data.Length / (width * format.Channels);
        if (frames > (long)MaxSeconds * format.Frequency)
            throw new InvalidDataException($"The sound is longer than {MaxSeconds / 60} minutes.");
        var bytes = data.ToArray();
        var samples = new float[frames * format.Channels];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = read(bytes, i * width);
        return samples;
    }

    private static void CheckFormat(int channels, int frequency)
    {
        if (channels is < 1 or > MaxChannels || frequency is < 1 or > MaxFrequency)
            throw new InvalidDataException($"A sound with {channels} channels at {frequency} Hz cannot be played.");
    }

    private static AudioClip CreateClip(string name, float[] samples, int channels, int frequency)
    {
        // Float files can contain NaN or infinity, and a double too large for a float becomes
        // infinity. Such samples are silenced in place, in the array that the clip then keeps.
        for (var i = 0; i < samples.Length; i++)
        {
            if (!float.IsFinite(samples[i]))
                samples[i] = 0;
        }

        return AudioClip.Create(name, samples, channels, frequency);
    }

    private readonly record struct WaveFormat(int Encoding, int Bits, int Channels, int Frequency);
}
