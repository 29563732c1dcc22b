using System;
using System.Runtime.InteropServices;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Normalises the loudness of sounds and converts them to the formats of banks and audio files.</summary>
public static class SoundPacker
{
    /// <summary>The highest amplitude of a packed sound (-3 dBFS).</summary>
    private const float LimiterCeiling = 0.7f;

    /// <summary>The amplitude above which the limiter compresses the waveform.</summary>
    private const float LimiterKnee = 0.45f;

    /// <summary>One channel that both loudspeakers play is this much louder than its measurement says.</summary>
    private const double MonoGainDecibels = 3;

    // The Vorbis qualities. Ambient sounds can have the lowest, because they are always far quieter than everything else.
    private const int Quality = 1;
    private const int SpeechQuality = 0;
    private const int AmbienceQuality = -1;

    /// <summary>Describes the encoding of a bus's sounds for the cache keys of encoded sounds.</summary>
    /// <remarks>Any change to this text, even leaving out the repeated quality, would make all cached sounds again, which takes minutes.</remarks>
    public static string DescribeEncoding(BusKind bus) => $"vorbis {QualityOf(bus)} {QualityOf(bus)}";

    /// <summary>Packs a sound at a loudness in LUFS. The samples stay uncompressed until <see cref="BankCompressor"/> encodes the complete event.</summary>
    public static BankSound Pack(AudioClip clip, double loudness) => PackWithGain(clip, GainFor(clip.Data, clip.Channels, clip.Frequency, loudness));

    /// <summary>Packs a recording as it is.</summary>
    public static BankSound Pack(Recording recording)
    {
        var frames = Resampler.Frames(recording.Frames, Recording.Frequency, BankFile.Frequency);
        return new BankSound(SoundEncoding.Vorbis, 1, Recording.Frequency, frames, recording.Ogg);
    }

    /// <summary>Packs a sound with a gain that it shares with other sounds.</summary>
    public static BankSound PackWithGain(AudioClip clip, double gain)
    {
        var frames = Resampler.Frames(clip.Samples, clip.Frequency, BankFile.Frequency);
        return new BankSound(SoundEncoding.Pcm16, clip.Channels, clip.Frequency, frames, To16Bits(Amplify(clip, gain), clip));
    }

    /// <summary>Encodes speech as an Ogg file at a loudness in LUFS and with a quality on Vorbis's scale.</summary>
    public static byte[] EncodeSpeech(AudioClip clip, double loudness, int quality = SpeechQuality) =>
        VorbisEncoder.Encode(MemoryMarshal.Cast<byte, short>(Pack(clip, loudness).Bytes.Span), clip.Channels, clip.Frequency, quality);

    /// <summary>Encodes music as an Ogg file.</summary>
    public static byte[] EncodeMusic(AudioClip clip) => EncodeOgg(To16Bits(clip.Data, clip), clip.Channels, clip.Frequency, BusKind.Music);

    /// <summary>Encodes interleaved 16-bit samples as an Ogg file.</summary>
    internal static byte[] EncodeOgg(ReadOnlyMemory<byte> samples, int channels, int frequency, BusKind bus) =>
        VorbisEncoder.Encode(MemoryMarshal.Cast<byte, short>(samples.Span), channels, frequency, QualityOf(bus));

    private static int QualityOf(BusKind bus) => bus switch
    {
        BusKind.Voice => SpeechQuality,
        BusKind.World => AmbienceQuality,
        _ => Quality,
    };

    private static ReadOnlyMemory<byte> To16Bits(ReadOnlySpan<float> samples, AudioClip format) =>
        WaveFile.Write(samples, format.Channels, format.Frequency).AsMemory(WaveFile.HeaderBytes);

    /// <summary>The factor that gives samples a loudness in LUFS; 1 for silence.</summary>
    internal static double GainFor(ReadOnlySpan<float> samples, int channels, int frequency, double loudness)
    {
        var measured = LoudnessMeter.Measure(samples, channels, frequency);
        if (measured <= LoudnessMeter.Silence)
            return 1;
        if (channels == 1)
            measured += MonoGainDecibels;
        return Amplitude.FromDecibels(loudness - measured);
    }

    private static float[] Amplify(AudioClip clip, double gain)
    {
        var samples = clip.Data.ToArray();
        foreach (ref var sample in samples.AsSpan())
            sample = Limit((float)(sample * gain));
        return samples;
    }

    /// <summary>Limits the amplitude softly, without the distortion of clipping.</summary>
    private static float Limit(float value)
    {
        var amplitude = Math.Abs(value);
        if (amplitude <= LimiterKnee)
            return value;
        const float Range = LimiterCeiling - LimiterKnee;
        return MathF.CopySign(LimiterKnee + Range * MathF.Tanh((amplitude - LimiterKnee) / Range), value);
    }
}
