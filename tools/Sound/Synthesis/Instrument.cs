using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>The timbre of an instrument, as <c>sounds/instruments.json</c> describes it: struck, plucked, or blown and bowed.</summary>
public sealed class Instrument
{
    private const double MiddleC = 261.6;

    /// <summary>The time in which a blown note fades after its end.</summary>
    private const double ReleaseSeconds = 0.12;

    private const double VibratoHertz = 5.2;

    /// <summary>The amplitude after a decay by 60 dB, at which a note counts as over.</summary>
    private const double AmplitudeAtEnd = 0.001;

    /// <summary>The highest upper cutoff frequency of the filters for the noises of mallets and of breath.</summary>
    private const double HighestNoiseHertz = 9000;

    /// <summary>The sines that make up the sound.</summary>
    public Partial[] Partials { get; init; } = [];

    /// <summary>The level of the short noise of the mallet.</summary>
    public double Knock { get; init; }

    /// <summary>For plucked strings, the share of the vibration that remains after each period, just below 1.</summary>
    public double StringFeedback { get; init; }

    /// <summary>The damping of the high frequencies of the pluck or the knock, from 0 to 1.</summary>
    public double Softness { get; init; } = 0.3;

    /// <summary>For blown and bowed instruments, the seconds until a note has its full level. They sound for the length of the note.</summary>
    public double Attack { get; init; }

    /// <summary>The depth of the vibrato, from 0 to 1.</summary>
    public double Vibrato { get; init; }

    /// <summary>The level of the breath noise.</summary>
    public double Breath { get; init; }

    /// <summary>The volume relative to other instruments, in decibels.</summary>
    public double Db { get; init; }

    /// <summary>Plays one note. The result also contains the sound that rings on after the note's length.</summary>
    public float[] Play(double hertz, double seconds, SeededRandom random)
    {
        var samples = PlayAtFullLevel(hertz, seconds, random);
        var gain = (float)Amplitude.FromDecibels(Db);
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= gain;
        return samples;
    }

    private float[] PlayAtFullLevel(double hertz, double seconds, SeededRandom random)
    {
        if (StringFeedback > 0)
            return Pluck(hertz, random);
        return Attack > 0 ? Blow(hertz, seconds, random) : Strike(hertz, random);
    }

    private float[] Strike(double hertz, SeededRandom random)
    {
        const double ShortestSeconds = 0.05;
        const double FadeInSeconds = 0.0015;
        const double FadeOutSeconds = 0.02;

        // Partials above this frequency are left out, since nobody would hear them.
        const double HighestPartialHertz = 18_000;

        // Small bars decay sooner than large ones.
        var size = Math.Pow(MiddleC / hertz, 0.5);
        var longest = ShortestSeconds;
        foreach (var partial in Partials)
            longest = Math.Max(longest, partial.DecaySeconds * size);
        var samples = new float[AudioBuffer.FramesIn(longest)];
        foreach (var partial in Partials)
        {
            var frequency = hertz * partial.Ratio;
            if (frequency < HighestPartialHertz)
                AddPartial(samples, frequency, partial.Level, partial.DecaySeconds * size);
        }

        AddKnock(samples, hertz, random);
        FadeIn(samples, FadeInSeconds);
        FadeOut(samples, FadeOutSeconds);
        return samples;
    }

    private static void AddPartial(Span<float> samples, double frequency, double level, double decay)
    {
        var angle = Math.Tau * frequency / BankFile.Frequency;
        var decayFactor = Math.Pow(AmplitudeAtEnd, 1 / (decay * BankFile.Frequency));
        // A recursive oscillator needs two multiplications for each sample instead of a sine.
        var feedback1 = 2 * decayFactor * Math.Cos(angle);
        var feedback2 = decayFactor * decayFactor;
        var output1 = 0.0;
        var output2 = -level * Math.Sin(angle) / decayFactor;
        for (var i = 0; i < samples.Length; i++)
        {
            var output = feedback1 * output1 - feedback2 * output2;
            output2 = output1;
            output1 = output;
            samples[i] += (float)output;
        }
    }

    private void AddKnock(Span<float> samples, double hertz, SeededRandom random)
    {
        const double KnockSeconds = 0.03;
        const double DecaySeconds = 0.005;

        // The band of the knock, part of which follows the pitch of the note.
        const double MinLowestHertz = 200;
        const double LowestPitchRatio = 0.8;
        const double FixedHighestHertz = 1200;
        const double HardPitchRatio = 4;
        const double SoftPitchRatio = 1;

        // The level of the noise before the filter, at a Knock of 1.
        const double FullLevel = 2;
        if (Knock <= 0)
            return;
        var filter = new BandPassFilter();
        // The softer the mallet, the fewer high frequencies the knock has.
        var highestPitchRatio = HardPitchRatio - (HardPitchRatio - SoftPitchRatio) * Softness;
        filter.SetBand(Math.Max(MinLowestHertz, hertz * LowestPitchRatio), Math.Min(HighestNoiseHertz, FixedHighestHertz + hertz * highestPitchRatio));
        var length = Math.Min(samples.Length, AudioBuffer.FramesIn(KnockSeconds));
        for (var i = 0; i < length; i++)
            samples[i] += (float)(filter.Process(random.NextNoise()) * Knock * FullLevel * Math.Exp(-i / (DecaySeconds * BankFile.Frequency)));
    }

    /// <summary>Synthesises a string with the Karplus-Strong algorithm: a delay line of one period, whose output is softened and fed back.</summary>
    private float[] Pluck(double hertz, SeededRandom random)
    {
        // The softening delays by half a sample, and an all-pass filter by the fraction that the delay line cannot have.
        // The filter would ring if it had to delay by less than the smallest fraction.
        const double SofteningDelay = 0.5;
        const double SmallestFraction = 0.1;
        const double ShortestSeconds = 0.3;
        const double LongestSeconds = 5;
        const double FadeOutShare = 0.3;
        var period = BankFile.Frequency / hertz;
        var lineLength = (int)(period - SofteningDelay - SmallestFraction);
        var fraction = period - SofteningDelay - lineLength;
        var allPass = (1 - fraction) / (1 + fraction);
        var line = CreatePluck(lineLength, random);
        var seconds = Math.Clamp(Math.Log(AmplitudeAtEnd) / Math.Log(StringFeedback) * period / BankFile.Frequency, ShortestSeconds, LongestSeconds);
        var samples = new float[AudioBuffer.FramesIn(seconds)];
        double lastValue = 0;
        double lastSoftened = 0;
        double delayed = 0;
        var position = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            ref var cell = ref line[position];
            position = position + 1 == lineLength ? 0 : position + 1;
            samples[i] = (float)cell;
            var softened = (cell + lastValue) * 0.5 * StringFeedback;
            lastValue = cell;
            delayed = allPass * softened + lastSoftened - allPass * delayed;
            lastSoftened = softened;
            cell = delayed;
        }

        FadeOut(samples, seconds * FadeOutShare);
        return samples;
    }

    /// <summary>Creates the first period of a plucked string: softened noise.</summary>
    private double[] CreatePluck(int length, SeededRandom random)
    {
        // Even the softest pluck lets a tenth of each change pass.
        const double MaxDamping = 0.9;
        var noise = new double[length];
        double lowPassed = 0;
        // The first pass only lets the low-pass filter settle.
        for (var pass = 0; pass < 2; pass++)
        {
            for (var i = 0; i < length; i++)
            {
                lowPassed += (random.NextNoise() - lowPassed) * (1 - Softness * MaxDamping);
                noise[i] = lowPassed;
            }
        }

        // Like a real string that is plucked at a fifth of its length, it lacks every fifth partial.
        var pluckPosition = Math.Max(1, length / 5);
        var plucked = new double[length];
        double energy = 0;
        for (var i = 0; i < length; i++)
        {
            plucked[i] = noise[i] - noise[(i + pluckPosition) % length];
            energy += plucked[i] * plucked[i];
        }

        const double PluckLevel = 0.35;
        var scale = PluckLevel / Math.Sqrt(Math.Max(energy / length, 1e-9));
        for (var i = 0; i < length; i++)
            plucked[i] *= scale;
        return plucked;
    }

    private float[] Blow(double hertz, double seconds, SeededRandom random)
    {
        // The vibrato begins slowly. Its full depth is given as shares of the pitch and of the level.
        const double VibratoRiseSeconds = 0.4;
        const double PitchDepth = 0.012;
        const double LevelDepth = 0.1;

        // The band of the breath, as multiples of the pitch.
        const double BreathStart = 0.9;
        const double BreathEnd = 4;
        var samples = new float[AudioBuffer.FramesIn(seconds + ReleaseSeconds)];
        var breathFilter = new BandPassFilter();
        breathFilter.SetBand(hertz * BreathStart, Math.Min(hertz * BreathEnd, HighestNoiseHertz));
        var phase = random.NextDouble();
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / BankFile.Frequency;
            var vibrato = Vibrato * Math.Min(1, time / VibratoRiseSeconds) * Math.Sin(Math.Tau * VibratoHertz * time);
            phase += hertz * (1 + vibrato * PitchDepth) / BankFile.Frequency;
            var value = breathFilter.Process(random.NextNoise()) * Breath;
            foreach (var partial in Partials)
                value += partial.Level * Math.Sin(Math.Tau * phase * partial.Ratio);
            var level = Math.Min(1, time / Attack) * Math.Clamp((seconds + ReleaseSeconds - time) / ReleaseSeconds, 0, 1);
            samples[i] = (float)(value * level * (1 + vibrato * LevelDepth));
        }

        return samples;
    }

    private static void FadeIn(Span<float> samples, double seconds)
    {
        var length = Math.Min(samples.Length, AudioBuffer.FramesIn(seconds));
        for (var i = 0; i < length; i++)
            samples[i] *= (float)i / length;
    }

    private static void FadeOut(Span<float> samples, double seconds)
    {
        var length = Math.Min(samples.Length, AudioBuffer.FramesIn(seconds));
        for (var i = 0; i < length; i++)
            samples[^(i + 1)] *= (float)i / length;
    }
}
