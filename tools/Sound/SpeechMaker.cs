/*
 * Makes speech by running flite or espeak-ng and keeps the finished WAV bytes in the sound cache
 * under a key built from what shapes the sound. Speak and Sing end in Make, which picks the
 * program by the speaker, trims the silence, adds a metallic ring if wanted and writes the samples
 * at a shifted rate. Both programs are asked for a speed and pitch that make up for that shift
 * beforehand.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Lets the installed speech programs speak and sing.</summary>
public sealed class SpeechMaker(SoundCache cache)
{
    private const int EspeakFrequency = 22_050;

    /// <param name="speaker">Who speaks.</param>
    /// <param name="text">What is said.</param>
    /// <param name="lexicon">A line of flite's lexicon, for a word that it would pronounce in another way.</param>
    public AudioClip Speak(Speaker speaker, string text, string? lexicon = null)
    {
        if (lexicon == null)
            return Say(speaker, text, []);
        // The key holds the lexicon line itself; the name of the temporary file differs each time
        // and would never match.
        return AudioClip.Decode(cache.Get($"speech {speaker} {lexicon} {text}", () =>
        {
            var file = Path.GetTempFileName();
            try
            {
                File.WriteAllText(file, lexicon + "\n");
                return Make(speaker, text, ["-add_lex", file]);
            }
            finally
            {
                File.Delete(file);
            }
        }));
    }

    /// <summary>Sings a word on one note; the pitch holds and the word stays clear.</summary>
    public AudioClip Sing(Speaker speaker, string word, double hertz, double seconds)
    {
        var natural = Say(speaker with { Hz = hertz }, word, ["--setf", "int_f0_target_stddev=1"]);
        // The first take only measures the word. In a note of 1 s, a word of 0.46 s is stretched
        // by 0.92 / 0.46 = 2; the limits keep extreme notes from distorting it further.
        var stretch = Math.Clamp(seconds * 0.92 / natural.Length, 0.7, 3);
        return Say(speaker with { Hz = hertz, Slow = speaker.Slow * stretch }, word, ["--setf", "int_f0_target_stddev=1"]);
    }

    private AudioClip Say(Speaker speaker, string text, string[] settings)
    {
        var key = $"speech {speaker} {string.Join(' ', settings)} {text}";
        return AudioClip.Decode(cache.Get(key, () => Make(speaker, text, settings)));
    }

    private static byte[] Make(Speaker speaker, string text, string[] settings)
    {
        // The settings reach flite only.
        var clip = speaker.Espeak == null ? Flite(speaker, text, settings) : Espeak(speaker, text);
        var samples = Trim(clip.Data, clip.Frequency);
        // Ring changes the array in place, before the rate shifts, so Small also scales its echo
        // time.
        if (speaker.Metal > 0)
            Ring(samples, clip.Frequency, speaker.Metal);
        // With Small 1.25 and Hz 250, flite is asked for 200 Hz and 1.25 times the length; played
        // 1.25 times as fast, the clip is back at 250 Hz and normal length, and only the timbre is
        // smaller.
        return WaveFile.Write(samples, 1, (int)(clip.Frequency * speaker.Small));
    }

    private static AudioClip Flite(Speaker speaker, string text, string[] settings)
    {
        var file = Path.GetTempFileName();
        try
        {
            var arguments = new List<string> { "-voice", speaker.Flite, "-o", file };
            arguments.AddRange(["--setf", Setting("duration_stretch", speaker.Slow * speaker.Small)]);
            if (speaker.Hz > 0)
                arguments.AddRange(["--setf", Setting("int_f0_target_mean", speaker.Hz / speaker.Small)]);
            arguments.AddRange(settings);
            // "/s/" names a phoneme; without -t a single word would be taken for a file.
            var isPhoneme = text.Length > 2 && text[0] == '/' && text[^1] == '/';
            // "/s/" becomes "pau s pau"; Trim later cuts the pauses.
            arguments.AddRange(isPhoneme ? ["-p", $"pau {text[1..^1]} pau"] : ["-t", text]);
            ExternalProgram.Run("flite", "flite", [.. arguments]);
            return AudioClip.Decode(File.ReadAllBytes(file));
        }
        finally
        {
            File.Delete(file);
        }
    }

    private static AudioClip Espeak(Speaker speaker, string text)
    {
        var speed = (int)(150 / (speaker.Slow * speaker.Small));
        // 140 Hz with Small 1 gives (140 - 60) / 1.6 = 50; the option takes 0 to 99.
        var pitch = speaker.Hz > 0 ? (int)Math.Clamp((speaker.Hz / speaker.Small - 60) / 1.6, 0, 99) : 60;
        // The "--" ends the options, so a text that begins with a dash is still spoken.
        var bytes = ExternalProgram.Run(
            "espeak-ng", "espeak-ng", "-v", speaker.Espeak!, "-s", Plain(speed), "-p", Plain(pitch), "--stdout", "--", text);
        // What is streamed does not know its own length: the reader takes what is there.
        var clip = AudioClip.Decode(bytes);
        return clip.Frequency == EspeakFrequency ? clip : throw new ContentException($"espeak-ng speaks at {clip.Frequency} Hz");
    }

    private static string Setting(string name, double value) => string.Create(CultureInfo.InvariantCulture, $"{name}={value:0.###}");

    private static string Plain(int value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Takes the silence away that the programs put around their words.</summary>
    private static float[] Trim(ReadOnlySpan<float> samples, int frequency)
    {
        const float Audible = 0.01f;
        var first = 0;
        while (first < samples.Length && Math.Abs(samples[first]) < Audible)
            first++;
        var last = samples.Length - 1;
        while (last > first && Math.Abs(samples[last]) < Audible)
            last--;
        // Quiet onsets and endings lie below the threshold, so about 17 ms before and 50 ms after
        // are kept.
        first = Math.Max(0, first - frequency / 60);
        last = Math.Min(samples.Length, last + frequency / 20);
        var kept = samples[first..Math.Max(first, last)].ToArray();
        // Both ends fade over 5 ms, 110 samples at 22050 Hz, to avoid clicks; half the length is
        // the limit, so the fades can't overlap in a short clip.
        for (var i = 0; i < Math.Min(frequency / 200, kept.Length / 2); i++)
        {
            kept[i] *= i * 200f / frequency;
            kept[^(i + 1)] *= i * 200f / frequency;
        }

        return kept;
    }

    private static void Ring(Span<float> samples, int frequency, double metal)
    {
        // At 22050 Hz this is 136 samples, which resonates near 162 Hz and its multiples.
        var delay = (int)(frequency * 0.0062);
        var line = new float[delay];
        for (var i = 0; i < samples.Length; i++)
        {
            // The slot still holds the value from one delay ago, so it must be read before it is
            // overwritten. Each round trip scales the echo by 0.9 times metal.
            var value = samples[i] + line[i % delay] * (float)metal;
            line[i % delay] = value * 0.9f;
            samples[i] = value * 0.7f;
        }
    }
}
