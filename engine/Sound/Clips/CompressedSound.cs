using System;
using System.IO;
using System.Threading;
using NVorbis;

namespace GameEngine;

/// <summary>A song that is kept in memory as an Ogg Vorbis file, which takes a tenth of the memory of its samples.</summary>
internal sealed class CompressedSound
{
    /// <summary>The minimum length of songs. Speech and effects are shorter, and are decoded while loading, so that they start without a delay.</summary>
    private const int MinSeconds = 10;

    private readonly byte[] _file;

    private CompressedSound(byte[] file, int channels, int frames)
    {
        _file = file;
        Channels = channels;
        Frames = frames;
    }

    public int Channels { get; }

    public int Frames { get; }

    /// <summary>Reads the headers of a song. Returns null if the sound is too short or too long, or not in the mixer's format.</summary>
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
            return frames is >= MinSeconds * BankFile.Frequency and <= ClipDecoder.MaxSeconds * BankFile.Frequency
                ? new CompressedSound(file, reader.Channels, (int)frames)
                : null;
        }
        catch (Exception exception)
        {
            // The decoder throws all kinds of exceptions on corrupt data.
            throw new InvalidDataException("The Ogg Vorbis file is corrupt.", exception);
        }
    }

    /// <summary>Returns all samples, interleaved. They are the ones that the mixer plays.</summary>
    public float[] Decode() => Array.ConvertAll(Play(complete: true).Data.ToArray(), static sample => (float)sample / short.MaxValue);

    /// <summary>Decodes the song for the mixer.</summary>
    /// <param name="complete">Whether all samples must be decoded on return. Otherwise that happens on another thread while the song plays.</param>
    public PlayableSound Play(bool complete)
    {
        var target = new PlayableSound(Channels, Frames);
        if (complete)
            Fill(target);
        else
            ThreadPool.UnsafeQueueUserWorkItem(static work => work.Song.Fill(work.Target), (Song: this, Target: target), preferLocal: false);
        return target;
    }

    /// <summary>Decodes the whole song. If the file is corrupt, the song is silent from the fault on.</summary>
    private void Fill(PlayableSound target)
    {
        try
        {
            target.DecodeProgressively(_file);
        }
        catch (Exception exception)
        {
            EngineLog.Warning($"A song is corrupt, and silent from {target.DecodedFrames / BankFile.Frequency} s on: {exception.Message}");
        }

        target.DecodedFrames = target.Frames;
    }
}
