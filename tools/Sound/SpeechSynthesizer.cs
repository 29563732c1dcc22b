using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Lets the installed speech programs speak and sing.</summary>
public sealed class SpeechSynthesizer(SoundCache cache)
{
    /// <param name="speaker">Who speaks.</param>
    /// <param name="text">What is said: words, or one sound as "/s/".</param>
    /// <param name="lexicon">A line of flite's lexicon, for a word that the program would pronounce in another way.</param>
    public AudioClip Speak(Speaker speaker, string text, string? lexicon = null) =>
        AudioClip.Decode(cache.Get($"speech {speaker} {lexicon} {text}", () => Make(speaker, text, lexicon)));

    /// <summary>Sings some words in a row. The first note begins <see cref="SingingSynthesizer.Lead"/> seconds after the clip: consonants come before the beat.</summary>
    public AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        var score = string.Join(' ', words.Select(static word => $"{word.Text} {string.Join(' ', word.Notes)}"));
        return AudioClip.Decode(cache.Get($"song {speaker} {score}", () => Store(speaker, SingingSynthesizer.Sing(speaker, words))));
    }

    private static byte[] Make(Speaker speaker, string text, string? lexicon)
    {
        var clip = speaker switch
        {
            { Espeak: not null } => Espeak(speaker, text),
            { Flite: not null } => Flite(speaker, text, lexicon),
            _ when text is ['/', .. var sounds, '/'] => PhonemeSynthesizer.Speak(sounds, Settings(speaker)),
            _ => HtsVoice.Speak(EnglishTextAnalyzer.Read(text, lexicon), Settings(speaker)),
        };
        return Store(speaker, AudioClip.Create("", Trim(clip.Data, clip.Frequency, speaker.Flite == null ? 0.002f : 0.004f), 1, clip.Frequency));
    }

    private static byte[] Store(Speaker speaker, AudioClip clip)
    {
        var samples = clip.Data.ToArray();
        if (speaker.Metal > 0)
            Ring(samples, clip.Frequency, speaker.Metal);
        return WaveFile.Write(samples, 1, (int)(clip.Frequency * speaker.Small));
    }

    private static IEnumerable<string> Settings(Speaker speaker) =>
    [
        "-r", HtsVoice.Number(1 / (speaker.Slow * speaker.Small)), "-jf", HtsVoice.Number(speaker.Lively),
        .. HtsVoice.AtPitch((speaker.Hz > 0 ? speaker.Hz : HtsVoice.Pitch) / speaker.Small),
    ];

    private static AudioClip Flite(Speaker speaker, string text, string? lexicon)
    {
        var file = Path.GetTempFileName();
        var words = Path.GetTempFileName();
        try
        {
            var arguments = new List<string> { "-voice", speaker.Flite!, "-o", file };
            arguments.AddRange(["--setf", Setting("duration_stretch", speaker.Slow * speaker.Small)]);
            if (speaker.Hz > 0)
                arguments.AddRange(["--setf", Setting("int_f0_target_mean", speaker.Hz / speaker.Small)]);
            if (lexicon != null)
            {
                // One entry can't stand for several words, such as "ice cream".
                (text, var phones) = EnglishTextAnalyzer.Replace(text, lexicon);
                File.WriteAllText(words, $"{EnglishTextAnalyzer.OwnWord} nil : {phones}\n");
                arguments.AddRange(["-add_lex", words]);
            }

            // Without -t a single word would be taken for a file.
            arguments.AddRange(text is ['/', .. var sounds, '/'] ? ["-p", $"pau {sounds} pau"] : ["-t", text]);
            ExternalProgram.Run("flite", "flite", [.. arguments]);
            return AudioClip.Decode(File.ReadAllBytes(file));
        }
        finally
        {
            File.Delete(file);
            File.Delete(words);
        }
    }

    private static AudioClip Espeak(Speaker speaker, string text)
    {
        var speed = (int)(150 / (speaker.Slow * speaker.Small));
        var pitch = speaker.Hz > 0 ? (int)Math.Clamp((speaker.Hz / speaker.Small - 60) / 1.6, 0, 99) : 60;
        // What is streamed does not know its own length: the reader takes what is there.
        return AudioClip.Decode(ExternalProgram.Run(
            "espeak-ng", "espeak-ng", "-v", speaker.Espeak!, "-s", Plain(speed), "-p", Plain(pitch), "--stdout", "--", text));
    }

    private static string Setting(string name, double value) => string.Create(CultureInfo.InvariantCulture, $"{name}={value:0.###}");

    private static string Plain(int value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Takes the silence away that the programs put around their words.</summary>
    /// <param name="audible">Above the hiss of the program, but no louder than an "h" or the end of a "t".</param>
    private static float[] Trim(ReadOnlySpan<float> samples, int frequency, float audible)
    {
        var first = 0;
        while (first < samples.Length && Math.Abs(samples[first]) < audible)
            first++;
        var last = samples.Length - 1;
        while (last > first && Math.Abs(samples[last]) < audible)
            last--;
        first = Math.Max(0, first - frequency / 60);
        last = Math.Min(samples.Length, last + frequency / 20);
        var kept = samples[first..Math.Max(first, last)].ToArray();
        for (var i = 0; i < Math.Min(frequency / 200, kept.Length / 2); i++)
        {
            kept[i] *= i * 200f / frequency;
            kept[^(i + 1)] *= i * 200f / frequency;
        }

        return kept;
    }

    private static void Ring(Span<float> samples, int frequency, double metal)
    {
        var delay = (int)(frequency * 0.0062);
        var line = new float[delay];
        for (var i = 0; i < samples.Length; i++)
        {
            var value = samples[i] + line[i % delay] * (float)metal;
            line[i % delay] = value * 0.9f;
            samples[i] = value * 0.7f;
        }
    }
}
