using System;
using System.Runtime.InteropServices;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Brings finished sound to its loudness and into the form in which banks store it.</summary>
public static class SoundPacker
{
    /// <summary>-3 dBFS.</summary>
    private const float Highest = 0.7f;

    private const float Knee = 0.45f;

    /// <summary>Speech and effects are mono.</summary>
    private const int MonoQuality = 1;

    /// <summary>Music is stereo.</summary>
    private const int StereoQuality = 1;

    /// <summary>Part of the cache key of every encoded sound.</summary>
    public static string Encoding { get; } = $"vorbis {MonoQuality} {StereoQuality}";

    /// <summary>A sound at the given loudness, in LUFS, as plain samples: <see cref="BankCompressor"/> encodes them when the event is complete.</summary>
    public static BankSound Pack(AudioClip clip, double loudness) => PackAsIs(clip, GainTo(clip, loudness));

    /// <summary>Packs a sound that many others must fit, all with the same gain.</summary>
    public static BankSound PackAsIs(AudioClip clip, double gain)
    {
        var frames = Resampler.Frames(clip.Samples, clip.Frequency, BankFile.Frequency);
        return new BankSound(SoundEncoding.Pcm16, clip.Channels, clip.Frequency, frames, To16Bits(At(clip, gain), clip));
    }

    /// <summary>A clip as an Ogg file at the given loudness, in LUFS.</summary>
    public static byte[] Ogg(AudioClip clip, double loudness) => Ogg(Pack(clip, loudness).Bytes, clip.Channels, clip.Frequency);

    /// <summary>A clip as an Ogg file.</summary>
    public static byte[] Ogg(AudioClip clip) => Ogg(To16Bits(clip.Data, clip), clip.Channels, clip.Frequency);

    /// <summary>Interleaved 16-bit samples as an Ogg file.</summary>
    internal static byte[] Ogg(ReadOnlyMemory<byte> samples, int channels, int frequency) =>
        VorbisEncoder.Encode(MemoryMarshal.Cast<byte, short>(samples.Span), channels, frequency, channels == 1 ? MonoQuality : StereoQuality);

    private static ReadOnlyMemory<byte> To16Bits(ReadOnlySpan<float> samples, AudioClip format) =>
        WaveFile.Write(samples, format.Channels, format.Frequency).AsMemory(WaveFile.HeaderBytes);

    private static double GainTo(AudioClip clip, double loudness)
    {
        var measured = LoudnessMeter.Measure(clip.Data, clip.Channels, clip.Frequency);
        // One channel is heard from both sides.
        if (clip.Channels == 1)
            measured += 3;
        return measured <= LoudnessMeter.Silence ? 1 : Math.Pow(10, (loudness - measured) / 20);
    }

    private static float[] At(AudioClip clip, double gain)
    {
        var samples = clip.Data.ToArray();
        foreach (ref var sample in samples.AsSpan())
            sample = Soften((float)(sample * gain));
        return samples;
    }

    /// <summary>Bends what is too loud in place of cutting it off.</summary>
    private static float Soften(float value)
    {
        var size = Math.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (Highest - Knee) * MathF.Tanh((size - Knee) / (Highest - Knee)), value);
    }
}
