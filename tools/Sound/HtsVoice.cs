using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The clearest English voice of those that are free: a statistical model of a speaker, which speaks what <see cref="EnglishTextAnalyzer"/> read.</summary>
internal static class HtsVoice
{
    /// <summary>What the voice itself has, in hertz.</summary>
    public const double Pitch = 172;

    public const int Frequency = 32_000;

    /// <summary>How much the sounds of a word vary. The model's default makes short words burst; this value gave the best recognition rate.</summary>
    private const string Contrast = "0.55";

    /// <summary>By how much the band is lifted, and what follows of the sound below 1.5 and 6 kHz from one sample to the next.</summary>
    private const float Presence = 1;
    private const float LowShare = 0.255f;
    private const float HighShare = 0.69f;

    private const string Model = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice";

    /// <param name="labels">What is said, as <see cref="EnglishTextAnalyzer"/> writes it.</param>
    /// <param name="settings">Options of the program.</param>
    /// <param name="pitchFile">Receives the logarithm of the pitch every 5 ms.</param>
    public static AudioClip Speak(string labels, IEnumerable<string> settings, string? pitchFile = null)
    {
        if (!File.Exists(Model))
            throw new ContentException("the speaker \"slt\" is missing: install the package festvox-us-slt-hts");
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, labels);
            string[] pitch = pitchFile == null ? [] : ["-of", pitchFile];
            var raw = ExternalProgram.Run("hts_engine", "htsengine", ["-m", Model, "-jm", Contrast, .. settings, .. pitch, "-or", "/dev/stdout", file]);
            var samples = MemoryMarshal.Cast<byte, short>(raw).ToArray().Select(static sample => sample / 32768f).ToArray();
            Brighten(samples);
            return AudioClip.Create("", samples, 1, Frequency);
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>Lifts the band in which vowels differ: models of speech are muffled there, and instruments would cover it.</summary>
    private static void Brighten(Span<float> samples)
    {
        var low = 0f;
        var high = 0f;
        foreach (ref var sample in samples)
        {
            low += (sample - low) * LowShare;
            high += (sample - high) * HighShare;
            sample += (high - low) * Presence;
        }
    }

    /// <summary>The option that brings the voice from its own pitch to another one.</summary>
    public static string[] AtPitch(double hertz) => ["-fm", Number(12 * Math.Log2(hertz / Pitch))];

    public static string Number(double value) => value.ToString("0.###", CultureInfo.InvariantCulture);
}
