using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Content;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Lessons;

/// <summary>Names the words that no game could play with: they would simply never turn up.</summary>
public sealed class WordCheck : IContentStep
{
    private const int LeastInLevel = 12;

    /// <summary>In the very first level nothing can be borrowed from earlier ones, and some games take no numbers.</summary>
    private const int LeastWithoutNumbers = 7;

    /// <summary>Shorter words are never asked for by voice.</summary>
    private const int LeastLettersToHear = 3;

    /// <summary>The beginnings for which games look.</summary>
    private static readonly string[] Beginnings = ["It's ", "They're ", "This is a "];

    public string Name => "playable words";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == WordCatalog.File ? file : null;

    public void Run(ContentContext context)
    {
        var playable = Playable(context, (word, reason) => context.Problem(WordCatalog.File, word.Line, word.Word, reason));

        // Words without a level belong to lessons only.
        var levels = WordCatalog.Read(context).Select(static word => word.Level).Where(static level => level.Length > 0).Distinct();
        foreach (var (place, level) in levels.Index())
        {
            var left = playable.FindAll(word => word.Level == level);
            if (left.Count < LeastInLevel)
                context.Problem(WordCatalog.File, 0, level, $"games need {LeastInLevel} words that they can play with, and here are {left.Count}");
            if (place == 0 && left.Count(static word => word.Kind != PartOfSpeech.Number) is var others and < LeastWithoutNumbers)
                context.Problem(WordCatalog.File, 0, level, $"the first level needs {LeastWithoutNumbers} words that are no numbers, and has {others}");
        }
    }

    /// <summary>The words that pass all filters of the games.</summary>
    /// <param name="context">Where the words come from.</param>
    /// <param name="refused">Hears why a word does not.</param>
    internal static List<WordRow> Playable(ContentContext context, Action<WordRow, string> refused)
    {
        var words = WordCatalog.Read(context);
        var dictionary = SpeechStep.ReadDictionary(context);
        var spoken = SpellingCatalog.Pronounce([.. words.SelectMany(static word => new[] { word.Word, SentenceOf(word) })], Cultures.British);
        var playable = new List<WordRow>();
        foreach (var (place, word) in words.Index())
        {
            if (ReasonAgainst(word, spoken[2 * place].Length, spoken[2 * place + 1].Length, dictionary) is { } reason)
                refused(word, reason);
            else
                playable.Add(word);
        }

        return playable;
    }

    private static string SentenceOf(WordRow word) => word.Sentence.Replace("_", word.Word, StringComparison.Ordinal);

    private static string? ReasonAgainst(WordRow word, int sounds, int soundsOfSentence, IReadOnlyDictionary<string, string> dictionary)
    {
        if (!Array.Exists(Beginnings, beginning => word.Sentence.StartsWith(beginning, StringComparison.Ordinal)))
            return $"games want a sentence that begins with {string.Join(" or ", Beginnings.Select(static beginning => $"\"{beginning.Trim()}\""))}";
        if (sounds * 4 < soundsOfSentence)
            return "the word is less than a quarter of its sentence, and a right answer would count as wrong";
        var unknown = $"{word.Word} {word.American}".ToUpperInvariant().Split(' ', '-')
            .FirstOrDefault(part => part.Length >= LeastLettersToHear && !dictionary.ContainsKey(part));
        return unknown == null ? null : $"nobody could say it: {SpeechStep.WordsFile} does not tell how {unknown} sounds";
    }
}
