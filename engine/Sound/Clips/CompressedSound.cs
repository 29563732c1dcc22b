using System;
using System.IO;
using System.Threading;
using NVorbis;

namespace GameEngine;

/// <summary>A song that stays an Ogg Vorbis file in memory, a tenth of its samples' size, until somebody plays it.</summary>
internal sealed class CompressedSound
{
    /// <summary>Shorter sounds are decoded at loading, so that speech and effects start and are measured at once.</summary>
    private const int ShortestSeconds = 10;

    private readonly byte[] _file;

    private CompressedSound(byte[] file, int channels, int frames)
    {
        _file = file;
        Channels = channels;
        Frames = frames;
    }

    public int Channels { get; }

    public int Frames { get; }

    /// <summary>Reads the headers of a song in the mixer's format. Returns null for any other sound, which has to be decoded and converted.</summary>
    /// <exception cref="InvalidDataException">The headers are corrupt.</exception>
    public static CompressedSound? TryOpen(byte[] file)
    {
        if (!file.AsSpan().StartsWith("OggS"u8))
            return null;
        try
        {
            using var reader = new VorbisReader(new MemoryStream(file));
            if (reader.SampleRate != BankFile.Frequency || reader.Channels is not (1 or 2))
                return null;
            var frames = reader.TotalSamples;
            return frames is >= ShortestSeconds * BankFile.Frequency and <= ClipDecoder.LongestSeconds * BankFile.Frequency
                ? new CompressedSound(file, reader.Channels, (int)frames)
                : null;
        }
        catch (Exception exception)
        {
            // The decoder throws arbitrary exceptions on corrupt data.
            throw new InvalidDataException("The Ogg Vorbis file is broken.", exception);
        }
    }

    /// <summary>All samples, interleaved. What a damaged file lacks is silent.</summary>
    public float[] Decode()
    {
        var samples = new float[Frames * Channels];
        try
        {
            var decoded = ClipDecoder.Decode(_file, "").Data;
            decoded[..Math.Min(decoded.Length, samples.Length)].CopyTo(samples);
        }
        catch (Exception exception)
        {
            Warn(exception);
        }

        return samples;
    }

    /// <summary>Decodes for the mixer, either now or on another thread while the beginning plays.</summary>
    public PlayableSound Play(bool now)
    {
        var target = new PlayableSound(Channels, Frames);
        if (now)
            Fill(target);
        else
            ThreadPool.UnsafeQueueUserWorkItem(static work => work.Song.Fill(work.Target), (Song: this, Target: target), preferLocal: false);
        return target;
    }

    private static void Warn(Exception exception) => EngineLog.Warning($"A song is broken and stays silent: {exception.Message}");

    private void Fill(PlayableSound target)
    {
        try
        {
            target.DecodeProgressively(_file);
        }
        catch (Exception exception)
        {
            Warn(exception);
        }

        target.DecodedFrames = target.Frames;
    }
}
