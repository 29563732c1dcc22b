using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Speaks with <c>hts_engine</c> and a statistical model of an English speaker, the clearest free voice.</summary>
internal static class HtsVoice
{
    /// <summary>The model's mean pitch in hertz.</summary>
    public const double MeanPitch = 172;

    /// <summary>The sample rate of the speech.</summary>
    public const int Frequency = 32_000;

    /// <summary>The number of time units of a label in a second.</summary>
    public const double LabelTicksPerSecond = 1e7;

    /// <summary>The weight of the spectrum's variance. The model's default makes short words burst; this value gave the best recognition rate.</summary>
    private const string SpectrumVariance = "0.55";

    /// <summary>The gain of the band that <see cref="Brighten"/> raises, and the smoothing factors of the filters for its limits of 1.5 and 6 kHz.</summary>
    private const float PresenceGain = 2.5f;
    private const float LowCutoffFactor = 0.255f;
    private const float HighCutoffFactor = 0.69f;

    private const string Model = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice";

    /// <param name="labels">The phonemes with their context, from <see cref="EnglishTextAnalyzer"/>.</param>
    /// <param name="options">Further command line options of the program.</param>
    /// <param name="pitchFile">The file that receives the natural logarithm of the pitch every 5 ms.</param>
    public static AudioClip Speak(string labels, IEnumerable<string> options, string? pitchFile = null)
    {
        if (!File.Exists(Model))
            throw new ContentException("the speaker \"slt\" is missing: install the package festvox-us-slt-hts");
        var labelFile = Path.GetTempFileName();
        try
        {
            File.WriteAllText(labelFile, labels);
            string[] pitchOptions = pitchFile == null ? [] : ["-of", pitchFile];
            string[] arguments = ["-m", Model, "-jm", SpectrumVariance, .. options, .. pitchOptions, "-or", "/dev/stdout", labelFile];
            var output = ExternalProgram.Run("hts_engine", "htsengine", arguments);
            var samples = MemoryMarshal.Cast<byte, short>(output).ToArray().Select(static sample => sample / 32768f).ToArray();
            Brighten(samples);
            return AudioClip.Create("", samples, 1, Frequency);
        }
        finally
        {
            File.Delete(labelFile);
        }
    }

    /// <summary>The option that changes the mean pitch.</summary>
    public static string[] PitchOption(double hertz) => ["-fm", Format(12 * Math.Log2(hertz / MeanPitch))];

    /// <summary>Writes a number as command line options need it.</summary>
    public static string Format(double value) => value.ToString("0.###", CultureInfo.InvariantCulture);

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
