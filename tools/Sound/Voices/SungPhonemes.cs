using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>The phonemes of a sung phrase, timed so that each vowel begins with its note.</summary>
internal sealed partial class SungPhonemes
{
    /// <summary>The consonants after a vowel take at most this share of the time from its start to that of the next one, or to the end of the phrase.</summary>
    private const double MaxConsonantShare = 0.5;

    /// <summary>The first consonants take at most this share of the time before the first vowel.</summary>
    private const double MaxLeadShare = 0.9;

    private const double ShortestConsonantSeconds = 5 * HtsVoice.FrameSeconds;
    private const double LongestConsonantSeconds = 0.11;

    private SungPhonemes(string labels, IReadOnlyList<SungNote> notes)
    {
        Labels = labels;
        Notes = notes;
    }

    /// <summary>The labels that <see cref="HtsVoice"/> speaks.</summary>
    public string Labels { get; }

    /// <summary>The notes, with times from the start of the clip.</summary>
    public IReadOnlyList<SungNote> Notes { get; }

    /// <param name="words">The phrase.</param>
    /// <param name="stretch">The factor by which the phrase is sung slower and lower.</param>
    /// <exception cref="FormatException">The words cannot be assigned to their notes.</exception>
    public static SungPhonemes Create(IReadOnlyList<SungWord> words, double stretch)
    {
        var phonemes = ReadPhonemes(string.Join(' ', words.Select(static word => Punctuation().Replace(word.Text, ""))));
        var syllables = AssignNotes(words, phonemes);
        var notes = syllables.SelectMany(static syllable => syllable)
            .Select(note => new SungNote((note.Start + SingingSynthesizer.LeadSeconds) * stretch, note.Length * stretch, note.Hertz / stretch)).ToArray();
        var vowelStarts = syllables.Select(syllable => (syllable[0].Start + SingingSynthesizer.LeadSeconds) * stretch).ToArray();
        return new SungPhonemes(CreateLabels(phonemes, vowelStarts, notes[^1].End), notes);
    }

    /// <summary>The phonemes with their starts in seconds within the clip. The last entry is the silence after them, whose phoneme is null.</summary>
    public IEnumerable<(double Start, string? Phoneme)> Timeline()
    {
        foreach (var line in Labels.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var match = LabelLine().Match(line);
            if (match.Success && match.Groups["phoneme"].Value != "pau")
                yield return (Ticks(match, "start") / HtsVoice.LabelTicksPerSecond, match.Groups["phoneme"].Value);
        }

        yield return (Notes[^1].End, null);
    }

    private static List<Phoneme> ReadPhonemes(string text)
    {
        var phonemes = new List<Phoneme>();
        foreach (var line in EnglishTextAnalyzer.Analyze(text).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var match = LabelLine().Match(line);
            var name = match.Groups["phoneme"].Value;
            if (name == "pau")
                continue;
            var startsSyllable = match.Groups["inSyllable"].Value == "1";
            phonemes.Add(new Phoneme(
                match.Groups["label"].Value,
                IsVowel: EnglishTextAnalyzer.IsVowel(name),
                startsSyllable,
                StartsWord: startsSyllable && match.Groups["inWord"].Value == "1",
                NaturalSeconds: (Ticks(match, "end") - Ticks(match, "start")) / HtsVoice.LabelTicksPerSecond));
        }

        return phonemes;
    }

    /// <summary>Returns the notes of each syllable.</summary>
    private static List<SungNote[]> AssignNotes(IReadOnlyList<SungWord> words, List<Phoneme> phonemes)
    {
        var syllableCounts = new List<int>();
        foreach (var phoneme in phonemes)
        {
            if (phoneme.StartsWord)
                syllableCounts.Add(1);
            else if (phoneme.StartsSyllable)
                syllableCounts[^1]++;
        }

        // A chosen text such as "a cat" is one word of the song, but two for the analyzer.
        var spokenWords = words.Select(static word => word.Text.Split(' ').Length).ToArray();
        if (syllableCounts.Count != spokenWords.Sum())
        {
            var text = string.Join(' ', words.Select(static word => word.Text));
            throw new FormatException($"\"{text}\" is read as {syllableCounts.Count} words: write numbers and short forms as they are spoken");
        }

        var syllables = new List<SungNote[]>();
        var read = 0;
        for (var i = 0; i < words.Count; i++)
        {
            syllables.AddRange(ShareNotes(words[i], syllableCounts.Skip(read).Take(spokenWords[i]).Sum()));
            read += spokenWords[i];
        }

        return syllables;
    }

    /// <summary>Gives each syllable of a word a note. Remaining notes belong to the last syllable, and remaining syllables share the last note.</summary>
    private static IEnumerable<SungNote[]> ShareNotes(SungWord word, int syllables)
    {
        var singleNotes = Math.Min(syllables, word.Notes.Count) - 1;
        for (var i = 0; i < singleNotes; i++)
            yield return [word.Notes[i]];
        if (syllables <= word.Notes.Count)
        {
            yield return [.. word.Notes.Skip(singleNotes)];
            yield break;
        }

        var last = word.Notes[^1];
        var sharing = syllables - singleNotes;
        for (var i = 0; i < sharing; i++)
            yield return [last with { Start = last.Start + last.Length * i / sharing, Length = last.Length / sharing }];
    }

    /// <summary>Times the phonemes: vowels begin with their notes, and the consonants between them take the last part of the time before.</summary>
    private static string CreateLabels(List<Phoneme> phonemes, double[] vowelStarts, double end)
    {
        var labels = new StringBuilder();
        var lastVowelStart = 0.0;
        var syllable = 0;
        var first = 0;
        while (first < phonemes.Count)
        {
            var vowel = phonemes.FindIndex(first, static phoneme => phoneme.IsVowel);
            var consonants = phonemes[first..(vowel < 0 ? phonemes.Count : vowel)];
            var nextVowelStart = vowel < 0 ? end : vowelStarts[syllable];
            var lengths = consonants.Select(static phoneme => Math.Clamp(phoneme.NaturalSeconds, ShortestConsonantSeconds, LongestConsonantSeconds)).ToArray();
            var longest = (nextVowelStart - lastVowelStart) * (syllable == 0 ? MaxLeadShare : MaxConsonantShare);
            var scale = lengths.Sum() > longest ? longest / lengths.Sum() : 1;

            // The last vowel, or the silence before the first phoneme, lasts until the consonants begin.
            var time = nextVowelStart - lengths.Sum() * scale;
            AddLabel(labels, first == 0 ? PauseBefore(phonemes[0]) : phonemes[first - 1].Label, lastVowelStart, time);
            for (var i = 0; i < consonants.Count; i++)
            {
                var consonantEnd = time + lengths[i] * scale;
                AddLabel(labels, consonants[i].Label, time, consonantEnd);
                time = consonantEnd;
            }

            if (vowel < 0)
                break;
            lastVowelStart = nextVowelStart;
            first = vowel + 1;
            syllable++;
            if (first == phonemes.Count)
                AddLabel(labels, phonemes[vowel].Label, lastVowelStart, end);
        }

        return labels.ToString();
    }

    /// <summary>Creates the label of a pause from that of the phoneme after it, since a label also names its neighbours.</summary>
    private static string PauseBefore(Phoneme first)
    {
        var names = first.Label[..first.Label.IndexOf('@')].Split('-', '+', '=');
        return $"x^x-pau+{names[1]}={names[2]}@x_x{first.Label[first.Label.IndexOf("/A:", StringComparison.Ordinal)..]}";
    }

    private static void AddLabel(StringBuilder labels, string label, double start, double end) =>
        labels.Append(CultureInfo.InvariantCulture, $"{HtsVoice.ToTicks(start)} {HtsVoice.ToTicks(end)} {label}\n");

    private static double Ticks(Match match, string group) => double.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);

    /// <summary>A label with its times, its phoneme, the place of the phoneme in its syllable, and that of the syllable in its word.</summary>
    [GeneratedRegex(@"^\s*(?<start>\d+)\s+(?<end>\d+)\s+(?<label>[^-]+-(?<phoneme>[^+]+)\+[^@]+@(?<inSyllable>\w+)_\w+/A:.*/B:[^@]*@(?<inWord>\w+)-.*)$")]
    private static partial Regex LabelLine();

    [GeneratedRegex("[^A-Za-z' -]")]
    private static partial Regex Punctuation();

    private readonly record struct Phoneme(string Label, bool IsVowel, bool StartsSyllable, bool StartsWord, double NaturalSeconds);
}
