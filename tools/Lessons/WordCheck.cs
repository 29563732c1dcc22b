using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Content;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Lessons;

/// <summary>Names the words that no game could play with, which would simply never turn up, and levels with too few for a game.</summary>
public sealed class WordCheck : IContentStep
{
    /// <summary>The art class is the strictest of the games.</summary>
    private const int LeastForArtClass = 12;

    /// <summary>Shorter words are never asked for by voice.</summary>
    private const int LeastLettersToHear = 3;

    /// <summary>The beginnings for which the art class looks.</summary>
    private static readonly string[] Beginnings = ["It's ", "They're ", "This is a "];

    public string Name => "playable words";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == WordCatalog.File ? file : null;

    public void Run(ContentContext context)
    {
        var playable = Playable(context, (word, reason) => context.Problem(WordCatalog.File, word.Line, word.Word, reason));
        foreach (var level in playable.GroupBy(static word => word.Level))
        {
            if (level.Count(SuitsArtClass) is var count and < LeastForArtClass)
                context.Problem(WordCatalog.File, 0, level.Key, $"the art class needs {LeastForArtClass} words that are no numbers and that "
                    + $"{string.Join(" or ", Beginnings.Select(static beginning => $"\"{beginning.Trim()}\""))} presents, and here are {count}");
            foreach (var (word, other) in WithSamePicture(context, [.. level]))
                context.Problem(WordCatalog.File, word.Line, word.Word, $"it has the same picture as \"{other.Word}\"");
        }
    }

    /// <summary>The words of the levels that pass the filters of the games; words without a level belong to lessons only.</summary>
    /// <param name="context">Where the words come from.</param>
    /// <param name="refused">Hears why a word does not.</param>
    internal static List<WordRow> Playable(ContentContext context, Action<WordRow, string> refused)
    {
        var words = WordCatalog.Read(context).Where(static word => word.Level.Length > 0).ToArray();
        var dictionary = SpeechStep.ReadDictionary(context);
        var spoken = SpellingCatalog.Pronounce([.. words.SelectMany(static word => new[] { word.Word, word.Presented.British })], Cultures.British);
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

    internal static bool SuitsArtClass(WordRow word) => word.Kind != PartOfSpeech.Number
        && Array.Exists(Beginnings, beginning => word.Sentence.British.StartsWith(beginning, StringComparison.Ordinal));

    private static string? ReasonAgainst(WordRow word, int sounds, int soundsOfSentence, IReadOnlyDictionary<string, string> dictionary)
    {
        if (word.Word.Length < LeastLettersToHear)
            return "the word is too short to be heard, and belongs to lessons only";
        if (sounds * 4 < soundsOfSentence)
            return "the word is less than a quarter of its sentence, and a right answer would count as wrong";
        var unknown = $"{word.Word} {word.American}".ToUpperInvariant().Split(' ', '-')
            .FirstOrDefault(part => part.Length >= LeastLettersToHear && !dictionary.ContainsKey(part));
        return unknown == null ? null : $"nobody could say it: {SpeechStep.WordsFile} does not tell how {unknown} sounds";
    }

    private static IEnumerable<(WordRow Word, WordRow Other)> WithSamePicture(ContentContext context, IReadOnlyList<WordRow> words)
    {
        var known = new Dictionary<string, WordRow>(StringComparer.Ordinal);
        foreach (var word in words)
        {
            if (IconBuilder.SourceOf(context, word.Word) is { } file && !known.TryAdd(Convert.ToBase64String(context.Read(file)), word))
                yield return (word, known[Convert.ToBase64String(context.Read(file))]);
        }
    }
}
