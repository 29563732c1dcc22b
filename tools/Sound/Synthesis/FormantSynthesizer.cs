using System;
using System.Collections.Generic;
using System.Globalization;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>
/// Synthesises animal calls, wordless voices and mechanical sounds: pulses and noise that pass through the formants of a vocal tract,
/// or through the resonances of a solid body.
/// </summary>
public sealed class FormantSynthesizer
{
    private const int FramesBetweenFilterUpdates = 32;

    // The frequency and the bandwidth of the fourth formant in hertz, which are the same for all vowels.
    private const double FourthFormant = 3500;
    private const double FourthBandwidth = 300;

    // The bandwidth of each lower formant in hertz is MinBandwidth plus the formant's frequency divided by BandwidthDivisor.
    private const double MinBandwidth = 50;
    private const double BandwidthDivisor = 14;

    /// <summary>The vowels, some voiced consonants and a pause.</summary>
    private static readonly Dictionary<string, Vowel> KnownVowels = new()
    {
        ["ah"] = new(1, 790, 1220, 2600),
        ["uh"] = new(0.9, 620, 1190, 2400),
        ["ae"] = new(1, 690, 1660, 2490),
        ["eh"] = new(0.9, 550, 1770, 2490),
        ["ee"] = new(0.7, 290, 2250, 2950),
        ["oh"] = new(0.9, 480, 850, 2500),
        ["oo"] = new(0.7, 320, 800, 2250),
        ["er"] = new(0.8, 480, 1350, 1700),
        ["m"] = new(0.3, 250, 1000, 2200),
        ["n"] = new(0.3, 270, 1500, 2500),
        ["r"] = new(0.6, 330, 1060, 1400),
        ["-"] = new(0, 400, 1200, 2500),
    };

    /// <summary>The pitch in hertz over the course of the sound. Without it there is only breath noise.</summary>
    public double[] Hz { get; init; } = [];

    /// <summary>The length in milliseconds.</summary>
    public double Ms { get; init; } = 400;

    /// <summary>The vowels that follow each other, as in "m oo:3 m", where a number multiplies the length of one.</summary>
    public string Vowels { get; init; } = "uh";

    /// <summary>The resonant frequencies of a solid body such as wood or tin, in hertz. They replace the vowels.</summary>
    public double[] Resonances { get; init; } = [];

    /// <summary>The quality factor of the resonances. A body with a high one rings longer.</summary>
    public double Q { get; init; } = 8;

    /// <summary>The size of the vocal tract, where 1 is an adult's.</summary>
    public double Size { get; init; } = 1;

    /// <summary>The irregularity of the pulses, from 0 for a pure voice to 1 for a hoarse one.</summary>
    public double Roughness { get; init; } = 0.1;

    /// <summary>The level of the breath noise.</summary>
    public double Breath { get; init; } = 0.05;

    /// <summary>The level of the overtones, from 0 for a soft voice to 1 for a shrill one.</summary>
    public double Brightness { get; init; } = 0.5;

    /// <summary>The rate of the vibrato in hertz, its depth as a share of the pitch, and the depth of a tremolo as a share of the level.</summary>
    public double[] Vibrato { get; init; } = [0, 0, 0];

    private bool HasBody => Resonances.Length > 0;

    /// <param name="pitchRatio">The factor by which the pitch is raised.</param>
    /// <param name="random">Makes the noise and the irregularity of the pulses.</param>
    public float[] Synthesize(double pitchRatio, SeededRandom random)
    {
        var samples = new float[AudioBuffer.FramesIn(Ms / 1000)];
        var source = new Source(this, pitchRatio, random);
        if (HasBody)
            ApplyBody(samples, source, pitchRatio);
        else
            ApplyVocalTract(samples, source);
        return samples;
    }

    private void ApplyBody(Span<float> samples, Source source, double pitchRatio)
    {
        var modes = new Resonator[Resonances.Length];
        for (var i = 0; i < modes.Length; i++)
            modes[i].SetBandPass(Resonances[i] * pitchRatio, Resonances[i] * pitchRatio / Q);
        for (var i = 0; i < samples.Length; i++)
        {
            var excitation = source.Next(i, samples.Length);
            var sum = 0.0;
            foreach (ref var mode in modes.AsSpan())
                sum += mode.Process(excitation);
            samples[i] = (float)sum;
        }
    }

    private void ApplyVocalTract(Span<float> samples, Source source)
    {
        var vowels = ParseVowels();
        var formants = new Resonator[4];
        formants[3].SetLowPass(FourthFormant / Size, FourthBandwidth / Size);
        var level = 1.0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % FramesBetweenFilterUpdates == 0)
                level = SetFormants(formants, vowels, (double)i / samples.Length);
            var value = source.Next(i, samples.Length);
            foreach (ref var formant in formants.AsSpan())
                value = formant.Process(value);
            samples[i] = (float)(value * level);
        }
    }

    /// <summary>Sets the three lowest formants to those at a position between two vowels.</summary>
    /// <returns>The level at this position.</returns>
    private double SetFormants(Resonator[] formants, (double Position, Vowel Vowel)[] vowels, double position)
    {
        var next = 0;
        while (next < vowels.Length - 1 && vowels[next].Position < position)
            next++;
        var from = vowels[Math.Max(0, next - 1)];
        var to = vowels[next];
        var share = to.Position <= from.Position ? 1 : Math.Clamp((position - from.Position) / (to.Position - from.Position), 0, 1);
        share = share * share * (3 - 2 * share);
        for (var i = 0; i < to.Vowel.Formants.Length; i++)
        {
            var hertz = (from.Vowel.Formants[i] + (to.Vowel.Formants[i] - from.Vowel.Formants[i]) * share) / Size;
            formants[i].SetLowPass(hertz, MinBandwidth + hertz / BandwidthDivisor);
        }

        return from.Vowel.Level + (to.Vowel.Level - from.Vowel.Level) * share;
    }

    /// <summary>Reads the vowels, with the position from 0 to 1 of the middle of each.</summary>
    private (double Position, Vowel Vowel)[] ParseVowels()
    {
        var words = Vowels.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var vowels = new (double Position, Vowel Vowel)[words.Length];
        double totalLength = 0;
        for (var i = 0; i < words.Length; i++)
        {
            var pieces = words[i].Split(':');
            var length = pieces.Length > 1 ? double.Parse(pieces[1], CultureInfo.InvariantCulture) : 1;
            var vowel = KnownVowels.GetValueOrDefault(pieces[0]) ?? throw new ContentException($"there is no vowel \"{pieces[0]}\"", EffectCatalog.EffectsFile);
            vowels[i] = (totalLength + length / 2, vowel);
            totalLength += length;
        }

        for (var i = 0; i < vowels.Length; i++)
            vowels[i].Position /= totalLength;
        return vowels;
    }

    /// <summary>The sound of a vowel in an adult.</summary>
    /// <param name="Level">The level compared with that of the loudest vowels.</param>
    /// <param name="Formants">The three lowest formants in hertz.</param>
    private sealed record Vowel(double Level, params double[] Formants);

    /// <summary>The sound before any filter: the pulses of the vocal cords and the noise of the breath.</summary>
    private sealed class Source(FormantSynthesizer settings, double pitchRatio, SeededRandom random)
    {
        /// <summary>The share of a period in which the vocal cords open.</summary>
        private const double OpeningShare = 0.45;

        /// <summary>The phase from which on the breath noise is weaker. The vocal cords close at about that time.</summary>
        private const double ClosedPhase = 0.6;

        /// <summary>The share of the breath noise that passes while the vocal cords are closed.</summary>
        private const double BreathWhileClosed = 0.3;

        /// <summary>The greatest share by which the pitch of a hoarse voice deviates in a period.</summary>
        private const double MaxPitchDeviation = 0.12;

        // The share of a period in which the vocal cords of a soft voice close, and by how much less it is in a shrill one.
        private const double SoftClosingShare = 0.3;
        private const double ClosingShareRange = 0.24;

        private double _phase;
        private double _pitchIrregularity = 1;
        private double _levelIrregularity = 1;

        public double Next(int frame, int frames)
        {
            var vibrato = settings.Vibrato;
            var modulation = Math.Sin(Math.Tau * vibrato[0] * frame / BankFile.Frequency);
            var value = 0.0;
            if (settings.Hz.Length > 0)
            {
                var hertz = Envelope.FrequencyAt(settings.Hz, (double)frame / frames);
                _phase += hertz * pitchRatio * _pitchIrregularity * (1 + vibrato[1] * modulation) / BankFile.Frequency;
                if (_phase >= 1)
                    BeginPeriod();
                value = Pulse() * _levelIrregularity;
            }

            value += random.NextNoise() * settings.Breath * (settings.Hz.Length > 0 && _phase > ClosedPhase ? BreathWhileClosed : 1);
            return value * (1 - (vibrato.Length > 2 ? vibrato[2] * (0.5 + 0.5 * modulation) : 0));
        }

        private void BeginPeriod()
        {
            _phase -= 1;
            _pitchIrregularity = 1 + settings.Roughness * random.Between(-MaxPitchDeviation, MaxPitchDeviation);
            _levelIrregularity = 1 - settings.Roughness * random.NextDouble();
        }

        /// <summary>The change of the air flow at the current phase. The faster the vocal cords close, the brighter the voice.</summary>
        private double Pulse()
        {
            var closingShare = SoftClosingShare - ClosingShareRange * settings.Brightness;
            if (_phase < OpeningShare)
                return Math.Sin(Math.PI * _phase / OpeningShare) * closingShare / OpeningShare;
            return _phase < OpeningShare + closingShare ? -Math.Sin(Math.PI * (_phase - OpeningShare) / closingShare) : 0;
        }
    }
}
