using System;
using System.Collections.Generic;
using WrenfoldTools.Sound;

namespace Recorder.Singing;

/// <summary>Lets the loudness and the tone of held vowels move as a person's do, and makes the whole phrase carry above instruments.</summary>
internal sealed class SungDynamics
{
    /// <summary>How many times the band in which vowels differ is added. People sing brighter than they speak, and instruments would mask it.</summary>
    private const float PresenceGain = 2.5f;

    private const double PresenceLowestHertz = 1500;
    private const double PresenceHighestHertz = 6000;

    /// <summary>The largest random change of the loudness.</summary>
    private const double SwellDecibels = 1;

    /// <summary>The decibels by which a held vowel fades. The last one of a phrase ends more softly.</summary>
    private const double FadeDecibels = 1.6;
    private const double LastFadeDecibels = 3;

    /// <summary>The time after a vowel in which its fading is undone.</summary>
    private const double RecoverySeconds = 0.03;

    /// <summary>The largest random change of the high frequencies, as a factor.</summary>
    private const double ToneChange = 0.25;

    /// <summary>The time in which the movements set in and end within a vowel.</summary>
    private const double OnsetSeconds = 0.05;

    /// <summary>A vowel that is held for a shorter time fades less.</summary>
    private const double LongVowelSeconds = 0.4;

    private readonly IReadOnlyList<HeldVowel> _held;
    private readonly SlowNoise _loudness;
    private readonly SlowNoise _tone;

    /// <param name="held">The times in which vowels are held.</param>
    public SungDynamics(IReadOnlyList<HeldVowel> held, double seconds, SeededRandom random)
    {
        _held = held;
        _loudness = new SlowNoise(random, seconds, interval: 0.25);
        _tone = new SlowNoise(random, seconds, interval: 0.2);
    }

    public void Apply(Span<float> samples)
    {
        var lowFactor = SmoothingFactor(PresenceLowestHertz);
        var highFactor = SmoothingFactor(PresenceHighestHertz);
        var low = 0f;
        var high = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            low += (samples[i] - low) * lowFactor;
            high += (samples[i] - high) * highFactor;
            var (gain, tone) = MovementAt((double)i / Recording.Frequency);
            samples[i] = (samples[i] + (high - low) * PresenceGain * tone) * gain;
        }
    }

    private static float SmoothingFactor(double hertz) => (float)(1 - Math.Exp(-Math.Tau * hertz / Recording.Frequency));

    /// <summary>The factors for all frequencies and for the high ones.</summary>
    private (float Gain, float Tone) MovementAt(double time)
    {
        var next = 0;
        while (next < _held.Count && _held[next].Start <= time)
            next++;
        if (next == 0)
            return (1, 1);
        var vowel = _held[next - 1];
        var strength = Math.Clamp(Math.Min(time - vowel.Start, vowel.End - time) / OnsetSeconds, 0, 1);
        var fade = FadeAt(time, vowel, next == _held.Count ? LastFadeDecibels : FadeDecibels);
        var decibels = SwellDecibels * strength * _loudness.At(time) - fade;
        return ((float)Amplitude.FromDecibels(decibels), (float)(1 + strength * ToneChange * _tone.At(time)));
    }

    /// <summary>The decibels by which a vowel has faded. The consonants after it have their full level again.</summary>
    private static double FadeAt(double time, HeldVowel vowel, double decibels)
    {
        var progress = (Math.Min(time, vowel.End) - vowel.Start) / Math.Max(LongVowelSeconds, vowel.End - vowel.Start);
        return decibels * progress * progress * Math.Clamp(1 - (time - vowel.VowelEnd) / RecoverySeconds, 0, 1);
    }
}
