using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Chooses the words in which children hear a sound. A course can name them where the choice fails.</summary>
/// <remarks>
/// Such a word is written with the sound's letters, does not begin with the sound in a cluster like "dr", and has the same first letter in
/// British and American English. No two words of a sound have the same pronunciation or picture.
/// </remarks>
internal sealed class SoundExamples(ContentContext context, IReadOnlyList<TaughtWord> words)
{
    /// <summary>The default number of words for each sound.</summary>
    public const int DefaultWords = 4;

    /// <summary>The keyword of the lines in which a course lists the words for a sound.</summary>
    private const string ExampleLine = "example";

    private readonly Dictionary<string, TaughtWord[]> _named = new(StringComparer.Ordinal);
    private readonly Dictionary<string, TaughtWord[]> _candidates = new(StringComparer.Ordinal);

    /// <summary>Reads the words that a course names, and reports those that are no good examples.</summary>
    public void ReadNamed(SheetEntry course)
    {
        foreach (var line in course.Entries(ExampleLine))
        {
            var (letters, list) = line.Pair();
            var named = SheetEntry.ListOf(list).Select(text => (Text: text, Word: words.FirstOrDefault(word => word.Text == text))).ToArray();
            var chosen = Distinct(named.Select(static entry => entry.Word).OfType<TaughtWord>().Where(word => IsExample(word, letters))).ToArray();
            foreach (var (text, word) in named.Where(entry => !chosen.Contains(entry.Word)))
                context.Problem(line.File, line.Line, text, word == null ? $"it is not in {WordCatalog.File}" : $"it is no clear example of \"{letters}\"");
            _named[letters] = chosen;
            _candidates.Remove(letters);
        }
    }

    /// <summary>Returns words for a sound. Those that the course names come first, and then those that begin with the sound.</summary>
    /// <param name="letters">The letters that write the sound.</param>
    /// <param name="others">Letters whose sounds the words must not have. The sound's own letters may be among them, and are ignored.</param>
    public IEnumerable<TaughtWord> Of(string letters, int count = DefaultWords, IEnumerable<string>? others = null)
    {
        if (!_candidates.TryGetValue(letters, out var candidates))
        {
            var found = words.Where(word => IsExample(word, letters))
                .OrderByDescending(word => LetterSounds.BeginsWith(word, letters)).ThenBy(static word => word.Text.Length);
            candidates = [.. Distinct(_named.GetValueOrDefault(letters, []).Concat(found))];
            _candidates[letters] = candidates;
        }

        var unwantedSounds = (others ?? []).Where(other => other != letters).Select(LetterSounds.SoundOf).ToHashSet(StringComparer.Ordinal);
        return candidates.Where(word => !SoundsOf(word).Any(unwantedSounds.Contains)).Take(count);
    }

    private bool IsExample(TaughtWord word, string letters) => word.Phonics.ContainsKey(LetterSounds.Of(letters))
        && word.Row.American[0] == word.Text[0]
        && word.Row.Kind is not (PartOfSpeech.ProperNoun or PartOfSpeech.Interjection)
        // "apples" adds nothing to "apple".
        && !words.Any(other => other.Text + "s" == word.Text)
        && !IsInCluster(word, letters);

    /// <summary>Whether a consonant stands at the beginning of a word before another one. "dr" sounds like "j", and "tr" like "ch".</summary>
    private static bool IsInCluster(TaughtWord word, string letters) =>
        LetterSounds.BeginsWith(word, letters) && SoundsOf(word).Take(2).All(static sound => !SpellingCatalog.IsVowel(sound));

    private static IEnumerable<string> SoundsOf(TaughtWord word) => word.Parts.Select(static part => part.Split(' ')[1]);

    private IEnumerable<TaughtWord> Distinct(IEnumerable<TaughtWord> found) =>
        found.DistinctBy(static word => string.Join(' ', SoundsOf(word))).DistinctBy(word => IconBuilder.PictureKeyOf(context, word.Text));
}
