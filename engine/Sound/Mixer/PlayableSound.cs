using System;
using System.IO;
using System.Runtime.InteropServices;
using NVorbis;

namespace GameEngine;

/// <summary>Samples in the mixer's format: 16-bit mono or stereo at <see cref="BankFile.Frequency"/>. Another thread may still be decoding them.</summary>
internal class PlayableSound
{
    private const int DecodedBlockFrames = 8192;

    public static readonly PlayableSound Empty = new([], 0, 1, 0);

    private readonly byte[] _bytes;
    private readonly int _offset;
    private volatile int _decodedFrames;

    /// <summary>Wraps samples that are already decoded. Derived classes that override <see cref="SamplesAt"/> pass none.</summary>
    public PlayableSound(byte[] bytes, int offset, int channels, int frames)
    {
        _bytes = bytes;
        _offset = offset;
        Channels = channels;
        Frames = frames;
        _decodedFrames = frames;
    }

    /// <summary>Creates silent samples, which are then filled from the start.</summary>
    public PlayableSound(int channels, int frames)
    {
        _bytes = new byte[frames * channels * 2];
        Channels = channels;
        Frames = frames;
    }

    public int Channels { get; }

    public int Frames { get; }

    /// <summary>The number of frames that have been decoded so far.</summary>
    public int DecodedFrames
    {
        get => _decodedFrames;
        set => _decodedFrames = value;
    }

    /// <summary>Whether a voice continues in silence while samples are missing.</summary>
    /// <remarks>Otherwise, and always at the beginning of the sound, it waits for them.</remarks>
    public virtual bool SkipsMissingSamples => false;

    public Span<short> Data => MemoryMarshal.Cast<byte, short>(_bytes.AsSpan(_offset, Frames * Channels * 2));

    /// <summary>Converts samples of any format. Only the first two channels are kept.</summary>
    public static PlayableSound From(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        var kept = Math.Min(channels, 2);
        var sound = new PlayableSound(kept, Resampler.Frames(samples.Length / channels, frequency, BankFile.Frequency));
        sound.Fill(samples, channels, frequency);
        return sound;
    }

    /// <summary>Returns a range of decoded samples that contains a frame. If the frame is missing, the range is empty or ends before it.</summary>
    public virtual SampleSpan SamplesAt(int frame)
    {
        var frames = DecodedFrames;
        return new SampleSpan(Data[..(frames * Channels)], 0, frames);
    }

    public void Fill(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        if (frequency == BankFile.Frequency && channels == Channels)
        {
            var count = Math.Min(samples.Length, Frames * Channels);
            WaveFile.ToShorts(samples[..count], Data);
        }
        else
        {
            FillChannels(samples, channels, frequency);
        }

        DecodedFrames = Frames;
    }

    /// <summary>Decodes an Ogg Vorbis file with the mixer's sample rate. Voices can already play the part that has been decoded.</summary>
    public void DecodeProgressively(byte[] vorbis)
    {
        using var reader = new VorbisReader(new MemoryStream(vorbis));
        if (reader.Channels != Channels)
            throw new InvalidDataException("The number of channels is wrong.");
        var block = new float[DecodedBlockFrames * reader.Channels];
        var frame = 0;
        while (frame < Frames)
        {
            var read = reader.ReadSamples(block, 0, block.Length);
            if (read <= 0)
                break;
            var frames = Math.Min(read / reader.Channels, Frames - frame);
            WaveFile.ToShorts(block.AsSpan(0, frames * reader.Channels), Data[(frame * reader.Channels)..]);
            frame += frames;
            DecodedFrames = frame;
        }
    }

    private void FillChannels(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        var resampler = Resampler.Between(frequency, BankFile.Frequency);
        if (channels == Channels)
        {
            for (var channel = 0; channel < Channels; channel++)
                resampler.Convert(samples, Data, Channels, channel);
            return;
        }

        var kept = new float[samples.Length / channels * Channels];
        for (var i = 0; i < kept.Length; i++)
            kept[i] = samples[i / Channels * channels + i % Channels];
        FillChannels(kept, Channels, frequency);
    }
}
