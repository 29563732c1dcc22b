using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Speaks with the HTS library and a statistical model of an English speaker, the clearest free voice.</summary>
internal static class HtsVoice
{
    /// <summary>The model's mean pitch in hertz.</summary>
    public const double MeanPitch = 172;

    /// <summary>The sample rate of the speech.</summary>
    public const int Frequency = 32_000;

    /// <summary>The number of time units of a label in a second.</summary>
    public const double LabelTicksPerSecond = 1e7;

    /// <summary>The gain of the band that <see cref="Brighten"/> raises, and the smoothing factors of the filters for its limits of 1.5 and 6 kHz.</summary>
    private const float PresenceGain = 2.5f;
    private const float LowCutoffFactor = 0.255f;
    private const float HighCutoffFactor = 0.69f;

    /// <param name="labels">The phonemes with their context, from <see cref="EnglishTextAnalyzer"/>.</param>
    public static AudioClip Speak(string labels, HtsStyle style) => Speak(labels, style, out _);

    /// <param name="labels">The phonemes with their context, from <see cref="EnglishTextAnalyzer"/>.</param>
    /// <param name="logPitch">The natural logarithm of the pitch every 5 ms.</param>
    public static AudioClip Speak(string labels, HtsStyle style, out float[] logPitch)
    {
        (var samples, logPitch) = HtsEngine.Speak(labels, style);
        Brighten(samples);
        return AudioClip.Create("", samples, 1, Frequency);
    }

    /// <summary>The difference of a pitch in hertz from the model's mean pitch, in semitones.</summary>
    public static double PitchOffsetOf(double hertz) => 12 * Math.Log2(hertz / MeanPitch);

    /// <summary>Raises the band in which vowels differ. Voice models are muffled there, and instruments would mask it.</summary>
    private static void Brighten(Span<float> samples)
    {
        var low = 0f;
        var high = 0f;
        foreach (ref var sample in samples)
        {
            low += (sample - low) * LowCutoffFactor;
            high += (sample - high) * HighCutoffFactor;
            sample += (high - low) * PresenceGain;
        }
    }
}
