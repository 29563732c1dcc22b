using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Says a sound by itself as teachers do: what can be held is held, and what is gone at once lets a little breath follow.</summary>
internal static class PhonemeSynthesizer
{
    private const long Tick = 50_000;

    private const double Silence = 0.1;

    private const double VowelSeconds = 0.45;

    /// <summary>The voice needs so long before a consonant without a vowel is clean, and spoils its end.</summary>
    private const double Unclean = 0.2;

    private const double UncleanEnd = 0.08;

    /// <param name="sounds">What stands between the slashes: "m", "k s" for the letter x, or "ao 250" for a vowel of 250 ms; "pau" is silence.</param>
    /// <param name="settings">Options of the voice.</param>
    public static AudioClip Speak(string sounds, IEnumerable<string> settings)
    {
        var vowelSeconds = VowelSeconds;
        if (sounds.Split(' ') is [var vowel, var milliseconds] && int.TryParse(milliseconds, out var length))
        {
            sounds = vowel;
            vowelSeconds = length / 1000.0;
        }
        if (sounds == "pau")
            return AudioClip.Create("", new float[(int)(Silence * HtsVoice.Frequency)], 1, HtsVoice.Frequency);

        var clip = HtsVoice.Speak(Read(sounds, vowelSeconds), ["-vp", .. settings]);
        if (!IsHeldConsonant(sounds))
            return clip;
        var held = clip.Data[(int)((Silence + Unclean) * clip.Frequency)..^(int)((Silence + UncleanEnd) * clip.Frequency)].ToArray();
        var fade = clip.Frequency / 20;
        for (var i = 0; i < fade; i++)
        {
            held[i] *= (float)i / fade;
            held[^(i + 1)] *= (float)i / fade;
        }

        return AudioClip.Create("", held, 1, clip.Frequency);
    }

    private static bool IsHeldConsonant(string sound) => sound is "m" or "n" or "ng" or "l" or "r" or "f" or "v" or "s" or "z" or "sh" or "zh" or "th" or "dh";

    private static string Read(string sounds, double vowelSeconds)
    {
        var labels = new StringBuilder();
        var isAlone = !sounds.Contains(' ');
        long time = 0;
        var phrase = sounds is "b" or "d" or "g" or "jh" or "hh" ? $"/{sounds} ax/" : $"/{sounds}/";
        foreach (var line in EnglishTextAnalyzer.Read(phrase).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var natural = long.Parse(cells[1], CultureInfo.InvariantCulture) - long.Parse(cells[0], CultureInfo.InvariantCulture);
            var length = NameOf(cells[2]) switch
            {
                "pau" => Silence,
                "ax" when sounds != "ax" && isAlone => 0.06,
                "p" or "t" or "k" or "b" or "d" or "g" or "ch" or "jh" or "hh" => Math.Max(0.1, natural / 1e7),
                "w" or "y" => 0.25,
                _ when IsHeldConsonant(sounds) => Unclean + 0.45 + UncleanEnd,
                _ when isAlone => vowelSeconds,
                _ => Math.Max(0.15, 1.5 * natural / 1e7),
            };
            var end = time + (long)Math.Round(length * 200) * Tick;
            labels.Append(CultureInfo.InvariantCulture, $"{time} {end} {cells[2]}\n");
            time = end;
        }

        return labels.ToString();
    }

    private static string NameOf(string label) => label[(label.IndexOf('-') + 1)..label.IndexOf('+')];
}
