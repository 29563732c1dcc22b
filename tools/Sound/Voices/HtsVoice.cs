using System;
using System.Collections.Concurrent;
using System.Globalization;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Speaks with a statistical model of an English speaker.</summary>
internal static class HtsVoice
{
    /// <summary>The model's mean pitch in hertz.</summary>
    public const double MeanPitch = 172;

    /// <summary>The sample rate of the speech.</summary>
    public const int Frequency = 32_000;

    /// <summary>The number of time units of a label in a second.</summary>
    public const double LabelTicksPerSecond = 1e7;

    /// <summary>The length of the frames in which the model speaks.</summary>
    public const double FrameSeconds = 0.005;

    private const int FrameLength = (int)(FrameSeconds * Frequency);

    /// <summary>The highest amplitude in the model's recordings, which had 16 bits.</summary>
    private const float ModelAmplitude = 32768;

    /// <summary>The weight of the spectrum's variance. The model's default makes short words burst; this value gave the best recognition rate.</summary>
    private const double SpectrumVariance = 0.55;

    // The smoothing factors of the filters for the limits of the band that Brighten raises, 1.5 and 6 kHz.
    private const float LowCutoffFactor = 0.255f;
    private const float HighCutoffFactor = 0.69f;

    /// <summary>The state of a plosive in which its closure ends.</summary>
    private const int FirstReleaseState = 2;

    private static readonly FormantEmphasis Formants = new(HtsEngine.Order, HtsEngine.Warping);

    /// <summary>The engines that no thread is using.</summary>
    private static readonly ConcurrentBag<HtsEngine> IdleEngines = [];

    /// <summary>Multiplies all times of the labels of a text.</summary>
    public static string Stretch(string labels, double factor) => string.Join('\n', Lines(labels).Select(line =>
    {
        var cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return $"{StretchTime(cells[0], factor)} {StretchTime(cells[1], factor)} {cells[2]}";
    }));

    /// <param name="labels">The phonemes with their context and times.</param>
    public static AudioClip Speak(string labels, HtsStyle style) => Speak(labels, style, out _);

    /// <inheritdoc cref="Speak(string, HtsStyle)"/>
    /// <param name="logPitch">The natural logarithm of the pitch every 5 ms; below 0 where the speech is unvoiced.</param>
    public static AudioClip Speak(string labels, HtsStyle style, out float[] logPitch)
    {
        (logPitch, var cepstra) = UseEngine(engine =>
        {
            var lines = Lines(labels);
            engine.SetVariance(SpectrumVariance, style.IntonationRange);
            engine.SetTransposition(12 * Math.Log2(style.Hertz / MeanPitch));
            if (style.CorrectsVowels)
                engine.ChooseClearStates(lines);
            else
                engine.ChooseStates(lines);
            if (style.ConsonantDecibels > 0)
                AmplifyConsonants(engine, lines, style.ConsonantDecibels);
            return engine.Generate();
        });
        var samples = Vocode(logPitch, cepstra, style.FormantEmphasis);
        Brighten(samples, style.PresenceGain);
        return AudioClip.Create("", samples, 1, Frequency);
    }

    /// <summary>Converts a time to the unit of labels, rounded to a whole frame.</summary>
    public static long ToTicks(double seconds) => (long)Math.Round(seconds / FrameSeconds) * (long)(FrameSeconds * LabelTicksPerSecond);

    /// <summary>Returns the phoneme of a label without times.</summary>
    public static string PhonemeIn(string label) => label[(label.IndexOf('-') + 1)..label.IndexOf('+')];

    private static long StretchTime(string ticks, double factor) => ToTicks(long.Parse(ticks, CultureInfo.InvariantCulture) / LabelTicksPerSecond * factor);

    private static float[] Vocode(float[] logPitch, float[][] cepstra, double emphasis)
    {
        var vocoder = new Vocoder(FrameLength, HtsEngine.Order, HtsEngine.Warping);
        var samples = new float[logPitch.Length * FrameLength];
        for (var frame = 0; frame < logPitch.Length; frame++)
        {
            Formants.Apply(cepstra[frame], emphasis);
            var period = logPitch[frame] > 0 ? Frequency / MathF.Exp(logPitch[frame]) : 0;
            vocoder.Speak(period, cepstra[frame], samples.AsSpan(frame * FrameLength));
        }

        foreach (ref var sample in samples.AsSpan())
            sample = Math.Clamp(sample / ModelAmplitude, -1, 1);
        return samples;
    }

    private static void AmplifyConsonants(HtsEngine engine, string[] labels, double decibels)
    {
        var gain = Math.Log(Amplitude.FromDecibels(decibels));
        for (var i = 0; i < labels.Length; i++)
        {
            var phoneme = PhonemeIn(labels[i][(labels[i].LastIndexOf(' ') + 1)..]);
            if (phoneme is "p" or "t" or "k" or "b" or "d" or "g")
                engine.Amplify(i, FirstReleaseState, gain);
            else if (phoneme is "f" or "th" or "s" or "sh" or "ch" or "hh")
                engine.Amplify(i, 0, gain);
        }
    }

    private static T UseEngine<T>(Func<HtsEngine, T> use)
    {
        if (!IdleEngines.TryTake(out var engine))
            engine = new HtsEngine();
        try
        {
            return use(engine);
        }
        finally
        {
            IdleEngines.Add(engine);
        }
    }

    private static string[] Lines(string labels) => labels.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <summary>Raises the band in which vowels differ.</summary>
    private static void Brighten(Span<float> samples, float gain)
    {
        var low = 0f;
        var high = 0f;
        foreach (ref var sample in samples)
        {
            low += (sample - low) * LowCutoffFactor;
            high += (sample - high) * HighCutoffFactor;
            sample += (high - low) * gain;
        }
    }
}
