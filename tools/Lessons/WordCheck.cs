using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Lessons;

/// <summary>Reports words that no game can use, words of a level with the same picture, and levels with too few words for the art class.</summary>
public sealed class WordCheck : IContentStep
{
    /// <summary>The number of words of each level for the art class. It could start with half of them, but children would soon paint the same again.</summary>
    internal const int MinWordsForArtClass = 12;

    /// <summary>The length of the shortest words that games with speech recognition use.</summary>
    private const int MinSpokenLetters = 3;

    /// <summary>The number of phonemes that the whole sentence can have for each phoneme of the word.</summary>
    private const int MaxSoundsPerWordSound = 4;

    /// <summary>The beginnings of the sentences that the art class can use. They must match those in the program's DrawingActivityConfiguration.</summary>
    private static readonly string[] Beginnings = ["It's ", "They're ", "This is a ", "These are _", "Those are _"];

    public string Name => "playable words";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == WordCatalog.File ? file : null;

    public void Run(ContentContext context)
    {
        var playable = Playable(context, (word, reason) => context.Problem(WordCatalog.File, word.Line, word.Word, reason));
        foreach (var level in playable.GroupBy(static word => word.Level))
        {
            if (level.Count(SuitsArtClass) is var count and < MinWordsForArtClass)
            {
                var reason = $"the art class needs {MinWordsForArtClass} words that a sentence like \"It's a cat.\" presents, and here are {count}";
                context.Problem(WordCatalog.File, 0, level.Key, reason);
            }

            foreach (var (word, other) in WithSamePicture(context, [.. level]))
                context.Problem(WordCatalog.File, word.Line, word.Word, $"it has the same picture as \"{other.Word}\"");
        }
    }

    /// <summary>The words that games can use. Words without a level are only used in lessons, and are left out.</summary>
    /// <param name="report">Receives each unsuitable word and the reason.</param>
    internal static List<WordRow> Playable(ContentContext context, Action<WordRow, string> report)
    {
        var words = WordCatalog.Read(context).Where(static word => word.Level.Length > 0).ToArray();
        var dictionary = SpeechStep.ReadDictionary(context);
        var spoken = SpellingCatalog.Pronounce([.. words.SelectMany(static word => new[] { word.Word, word.Presented.British })], Cultures.British);
        var playable = new List<WordRow>();
        foreach (var (index, word) in words.Index())
        {
            if (ReasonAgainst(word, spoken[2 * index].Length, spoken[2 * index + 1].Length, dictionary) is { } reason)
                report(word, reason);
            else
                playable.Add(word);
        }

        return playable;
    }

    /// <summary>Whether the art class can use a word.</summary>
    internal static bool SuitsArtClass(WordRow word) => word.Kind != PartOfSpeech.Number
        && Array.Exists(Beginnings, beginning => word.Sentence.British.StartsWith(beginning, StringComparison.Ordinal));

    /// <summary>Whether fishing can use a word. "Fish" would be right for every fish, whatever picture it carries.</summary>
    internal static bool SuitsFishing(WordRow word) => word.Word != "fish";

    /// <summary>Explains why no game can use a word; null if games can.</summary>
    /// <param name="soundCount">The number of phonemes of the word.</param>
    /// <param name="sentenceSoundCount">The number of phonemes of the sentence that presents it.</param>
    private static string? ReasonAgainst(WordRow word, int soundCount, int sentenceSoundCount, IReadOnlyDictionary<string, string> dictionary)
    {
        if (word.Word.Length < MinSpokenLetters)
            return "the word is too short to be heard, and belongs to lessons only";
        if (soundCount * MaxSoundsPerWordSound < sentenceSoundCount)
            return "the word is less than a quarter of its sentence, and a right answer would count as wrong";
        // The program looks up a hyphenated word without its hyphen.
        var unknown = $"{word.Word} {word.American}".ToUpperInvariant().Replace("-", "", StringComparison.Ordinal).Split(' ')
            .FirstOrDefault(part => part.Length >= MinSpokenLetters && !dictionary.ContainsKey(part));
        return unknown == null ? null : $"nobody could say it: {SpeechStep.WordsFile} does not tell how {unknown} sounds";
    }

    private static IEnumerable<(WordRow Word, WordRow Other)> WithSamePicture(ContentContext context, IReadOnlyList<WordRow> words)
    {
        var known = new Dictionary<string, WordRow>(StringComparer.Ordinal);
        foreach (var word in words)
        {
            var picture = IconBuilder.PictureKeyOf(context, word.Word);
            if (!known.TryAdd(picture, word))
                yield return (word, known[picture]);
        }
    }
}
