using System;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Brings finished sound to its loudness and into the form in which banks store it.</summary>
public static class SoundPacker
{
    /// <summary>-3 dBFS.</summary>
    private const float Highest = 0.7f;

    private const float Knee = 0.45f;

    /// <summary>Shorter sounds stay as they are, so that they start without being unpacked.</summary>
    private const double PackedFrom = 2;

    /// <summary>In LUFS: wind and leaves, far below everything else, need few bits.</summary>
    private const double Background = -30;

    private const string HighQuality = "4";
    private const string LowQuality = "1";

    /// <summary>Packs a sound at the given loudness, in LUFS.</summary>
    public static BankSound Pack(AudioClip clip, double loudness) => PackAsIs(clip, GainTo(clip, loudness), loudness < Background ? LowQuality : HighQuality);

    /// <summary>Packs a sound that many others must fit, all with the same gain.</summary>
    public static BankSound PackAsIs(AudioClip clip, double gain, string quality = HighQuality)
    {
        var samples = At(clip, gain);
        var frames = Resampler.Frames(clip.Samples, clip.Frequency, BankFile.Frequency);
        var wave = WaveFile.Write(samples, clip.Channels, clip.Frequency);
        if (clip.Length < PackedFrom)
            return new BankSound(SoundPacking.Plain, clip.Channels, clip.Frequency, frames, wave.AsMemory(WaveFile.HeaderBytes));
        return new BankSound(SoundPacking.Vorbis, clip.Channels, clip.Frequency, frames, Ogg(wave, quality));
    }

    /// <summary>A clip as an Ogg file at the given loudness, in LUFS.</summary>
    public static byte[] Ogg(AudioClip clip, double loudness) => Ogg(WaveFile.Write(At(clip, GainTo(clip, loudness)), clip.Channels, clip.Frequency));

    /// <summary>A clip as an Ogg file.</summary>
    public static byte[] Ogg(AudioClip clip) => Ogg(WaveFile.Write(clip.Data, clip.Channels, clip.Frequency), HighQuality);

    /// <summary>The serial number is fixed, so that the same sound gives the same bytes.</summary>
    private static byte[] Ogg(byte[] wave, string quality = HighQuality) =>
        ExternalProgram.RunWith(wave, "oggenc", "vorbis-tools", "-Q", "-q", quality, "-s", "1", "-o", "-", "-");

    private static double GainTo(AudioClip clip, double loudness)
    {
        var measured = Loudness.Measure(clip.Data, clip.Channels, clip.Frequency);
        // One channel is heard from both sides.
        if (clip.Channels == 1)
            measured += 3;
        return measured <= Loudness.Silence ? 1 : Math.Pow(10, (loudness - measured) / 20);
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
