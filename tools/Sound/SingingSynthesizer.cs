using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.RegularExpressions;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Sings: the clear voice speaks the phrase with each vowel as long as its note, and its pitch is then bent to the tune.</summary>
internal static partial class SingingSynthesizer
{
    /// <summary>The first vowel sounds so many seconds after the start: singers begin their consonants before the beat.</summary>
    public const double Lead = 0.12;

    /// <summary>The voice makes a new sound every 5 ms.</summary>
    private const double Frame = 0.005;

    /// <summary>Consonants may take so much of the time between two vowels.</summary>
    private const double MostConsonants = 0.5;

    /// <summary>The tongue is no faster.</summary>
    private const double ShortestSound = 5 * Frame;

    /// <summary>Behind the beat, the pitch has arrived within this time.</summary>
    private const double Glide = 0.07;

    public static AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        // A small head sings slower and lower, and is then played faster.
        var (label, notes) = Score(words, speaker.Small);
        var middle = Math.Exp(notes.Average(static note => Math.Log(note.Hertz)));
        var pitchFile = Path.GetTempFileName();
        try
        {
            string[] settings = ["-vp", "-jf", "0.2", .. HtsVoice.AtPitch(middle)];
            var clip = HtsVoice.Speak(label, settings, pitchFile);
            var pitch = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(pitchFile)).ToArray();
            return AudioClip.Create("", PitchShifter.Bend(clip, pitch, Frame, time => Tune(notes, time)), 1, clip.Frequency);
        }
        finally
        {
            File.Delete(pitchFile);
        }
    }

    /// <summary>When each sound begins, in seconds from the start of the clip; null is silence.</summary>
    public static IEnumerable<(double Time, string? Sound)> SoundsOf(IReadOnlyList<SungWord> words)
    {
        var (label, notes) = Score(words, 1);
        foreach (var line in label.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var match = LabelLine().Match(line);
            if (match.Success && match.Groups["sound"].Value != "pau")
                yield return (Number(match, "from") / 1e7, match.Groups["sound"].Value);
        }

        yield return (notes[^1].End, null);
    }

    /// <summary>The sounds of some words with their times, and the notes, both from the start of the clip.</summary>
    private static (string Label, SungNote[] Notes) Score(IReadOnlyList<SungWord> words, double slow)
    {
        var sounds = ReadSounds(string.Join(' ', words.Select(static word => Signs().Replace(word.Text, ""))));
        var syllables = Syllables(words, sounds);
        var notes = syllables.SelectMany(static syllable => syllable)
            .Select(note => new SungNote((note.Start + Lead) * slow, note.Length * slow, note.Hertz / slow)).ToArray();
        var starts = syllables.Select(syllable => (syllable[0].Start + Lead) * slow).ToArray();
        return (Label(sounds, starts, notes[^1].End), notes);
    }

    private static List<SungSound> ReadSounds(string text)
    {
        var sounds = new List<SungSound>();
        foreach (var line in EnglishTextAnalyzer.Read(text).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var match = LabelLine().Match(line);
            var name = match.Groups["sound"].Value;
            if (name != "pau")
            {
                var isFirst = match.Groups["place"].Value == "1";
                sounds.Add(new SungSound(
                    match.Groups["label"].Value, "aeiou".Contains(name[0]), isFirst, isFirst && match.Groups["syllable"].Value == "1",
                    (Number(match, "to") - Number(match, "from")) / 1e7));
            }
        }

        return sounds;
    }

    /// <summary>The notes of each syllable.</summary>
    private static List<SungNote[]> Syllables(IReadOnlyList<SungWord> words, List<SungSound> sounds)
    {
        var counts = new List<int>();
        foreach (var sound in sounds)
        {
            if (sound.StartsWord)
                counts.Add(1);
            else if (sound.StartsSyllable)
                counts[^1]++;
        }

        // A choice such as "a cat" shares one note.
        var spoken = words.Select(static word => word.Text.Split(' ').Length).ToArray();
        if (counts.Count != spoken.Sum())
        {
            var text = string.Join(' ', words.Select(static word => word.Text));
            throw new ContentException($"\"{text}\" is read as {counts.Count} words: write numbers and short forms as they are spoken");
        }

        return [.. words.SelectMany((word, place) => Share(word, counts.Skip(spoken[..place].Sum()).Take(spoken[place]).Sum()))];
    }

    /// <summary>A note for each syllable; the last gets all that is left, or the last note is shared.</summary>
    private static IEnumerable<SungNote[]> Share(SungWord word, int syllables)
    {
        var own = Math.Min(syllables, word.Notes.Count) - 1;
        for (var i = 0; i < own; i++)
            yield return [word.Notes[i]];
        if (syllables <= word.Notes.Count)
        {
            yield return [.. word.Notes.Skip(own)];
            yield break;
        }

        var last = word.Notes[^1];
        var left = syllables - own;
        for (var i = 0; i < left; i++)
            yield return [last with { Start = last.Start + last.Length * i / left, Length = last.Length / left }];
    }

    /// <summary>Gives each sound its time, so that vowels begin with their notes.</summary>
    private static string Label(List<SungSound> sounds, double[] starts, double end)
    {
        var label = new StringBuilder();
        var time = 0.0;
        var place = 0;
        var syllable = 0;
        while (place < sounds.Count)
        {
            // What lies between two vowels has the time that is left before the next one.
            var vowel = sounds.FindIndex(place, static sound => sound.IsVowel);
            var between = sounds[place..(vowel < 0 ? sounds.Count : vowel)];
            var until = vowel < 0 ? end : starts[syllable];
            var lengths = between.Select(static sound => Math.Clamp(sound.Natural, ShortestSound, 0.11)).ToArray();
            var most = (until - time) * (syllable == 0 ? 0.9 : MostConsonants);
            var share = lengths.Sum() > most ? most / lengths.Sum() : 1;
            // The vowel before lasts up to here; before the first one it is still.
            var begin = until - lengths.Sum() * share;
            if (place == 0)
                Write(label, PauseBefore(sounds[0]), 0, begin);
            else
                Write(label, sounds[place - 1].Label, time, begin);
            for (var i = 0; i < between.Count; i++)
                Write(label, between[i].Label, begin, begin += lengths[i] * share);
            time = until;
            if (vowel < 0)
                break;
            place = vowel + 1;
            syllable++;
            if (place == sounds.Count)
                Write(label, sounds[vowel].Label, time, end);
        }

        return label.ToString();
    }

    private static string PauseBefore(SungSound first)
    {
        var names = first.Label[..first.Label.IndexOf('@')].Split('-', '+', '=');
        return $"x^x-pau+{names[1]}={names[2]}@x_x{first.Label[first.Label.IndexOf("/A:", StringComparison.Ordinal)..]}";
    }

    private static void Write(StringBuilder label, string sound, double from, double to) =>
        label.Append(CultureInfo.InvariantCulture, $"{Ticks(from)} {Ticks(to)} {sound}\n");

    private static long Ticks(double time) => (long)Math.Round(time / Frame) * 50_000;

    /// <summary>The pitch at a moment: glides from note to note, and trembles a little on long ones.</summary>
    private static double Tune(SungNote[] notes, double time)
    {
        var i = notes.Length - 1;
        while (i > 0 && notes[i].Start - Glide / 2 > time)
            i--;
        var hertz = notes[i].Hertz;
        var since = time - notes[i].Start;
        if (i > 0 && since < Glide / 2)
        {
            var share = 0.5 - 0.5 * Math.Cos(Math.PI * (since + Glide / 2) / Glide);
            hertz = notes[i - 1].Hertz * Math.Pow(hertz / notes[i - 1].Hertz, share);
        }

        var tremble = Math.Clamp((since - 0.3) / 0.4, 0, 1) * 0.012;
        return hertz * (1 + tremble * Math.Sin(Math.Tau * 5.3 * since));
    }

    private static double Number(Match match, string group) => double.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^\s*(?<from>\d+)\s+(?<to>\d+)\s+(?<label>[^-]+-(?<sound>[^+]+)\+[^@]+@(?<place>\w+)_\w+/A:.*/B:[^@]*@(?<syllable>\w+)-.*)$")]
    private static partial Regex LabelLine();

    [GeneratedRegex("[^A-Za-z' -]")]
    private static partial Regex Signs();

    private readonly record struct SungSound(string Label, bool IsVowel, bool StartsSyllable, bool StartsWord, double Natural);
}
