using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Chooses the letters, and the words in which they are heard, for the activities of a week of phonics.</summary>
internal sealed class PhonicsDataBuilder(ContentContext context, DocumentCatalog documents, IReadOnlyList<TaughtWord> words, SoundExamples examples)
{
    /// <summary>The number of cards in phonics revision.</summary>
    private const int RevisionCards = 4;

    /// <summary>The number of words for which sound sort has room behind each letter.</summary>
    private const int WordsInRow = 3;

    public DocumentLink<PhonicsLevelDataSourceDocument> Letter(char letter) => documents.Add($"{letter}", () => new PhonicsLevelDataSourceDocument
    {
        Name = $"{letter}",
        PhonicsLevel = Enum.Parse<WrenfoldPhonicsLevel>($"{letter}", ignoreCase: true),
    });

    /// <summary>The first of the letters that a line of a plan selects.</summary>
    public DocumentLink<PhonicsLevelDataSourceDocument> Letter(SheetEntry line, Unit unit) => Letter(Letters(line, unit)[0][0]);

    /// <summary>Chooses words in which the sounds of a line's letters are heard, and reports a problem if there are too few.</summary>
    /// <returns>Null if nobody could tell the sounds apart.</returns>
    public DocumentLink<PhonicsWordListDataSourceDocument>? WordsWithSounds(Activity activity, Unit unit, SheetEntry line)
    {
        var letters = Letters(line, unit);
        // Nobody can sort c and k by ear.
        if (activity.Game == GameRules.SoundSort && letters is [var one, var other] && LetterSounds.SoundAlike(one, other))
            return null;

        var wordsOfEach = activity.Game switch
        {
            GameRules.SoundSort => WordsInRow,
            GameRules.PhonicsRevision => Math.Max(1, RevisionCards / letters.Length),
            _ => SoundExamples.DefaultWords,
        };

        // Sound sort has a row for each letter, so a word must not have the sounds of two letters.
        var otherSounds = activity.Game == GameRules.SoundSort ? letters : [];
        var chosen = letters
            .SelectMany(letter => examples.Of(letter, wordsOfEach, otherSounds).Select(word => (Letter: letter, Word: word)))
            .DistinctBy(static pair => pair.Word)
            .Select(static pair => new WordWithPhonic { Word = pair.Word.Link, Phonic = pair.Word.Phonics[LetterSounds.Of(pair.Letter)] })
            .ToList();
        if (chosen.Count < GameRules.Of(activity).MinWords)
        {
            var wanted = string.Join(" or ", letters);
            context.Problem(line.File, line.Line, activity.Sheet.Name, $"only {chosen.Count} words have the sound of {wanted} in all kinds of English");
        }

        var key = string.Join('-', letters) + (wordsOfEach == SoundExamples.DefaultWords ? "" : "/" + activity.Game);
        return documents.Add(key, () => new PhonicsWordListDataSourceDocument { Name = string.Join(" and ", letters), Words = chosen });
    }

    /// <summary>
    /// The words that a line of a phonics plan names. By default, the phonics check gets words that begin with the week's letters, and other games get those
    /// that children build.
    /// </summary>
    /// <remarks>For word building, reports named words in which some letters have a sound that the children have not learnt for them yet.</remarks>
    /// <returns>Null if there are too few.</returns>
    public TaughtWord[]? WordsOf(Activity activity, Unit unit, SheetEntry line)
    {
        var chosen = TaughtWord.NamedIn(line, words);
        if (activity.Game == GameRules.WordBuilding)
        {
            foreach (var word in chosen)
            {
                if (LetterSounds.UnknownPart(word, unit.KnownParts) is { } unknown)
                    context.Problem(line.File, line.Line, word.Text, unknown);
            }
        }

        if (chosen.Length == 0)
            chosen = activity.Game == GameRules.PhonicsCheck ? [.. unit.Letters.SelectMany(WordsBeginningWith)] : [.. unit.BuiltWords];
        return chosen.Length < GameRules.Of(activity).MinWords ? null : chosen;
    }

    /// <summary>The letters that a line of a plan selects; by default all letters of the week.</summary>
    private static string[] Letters(SheetEntry line, Unit unit) => line.Text switch
    {
        "first" => unit.Letters[..1],
        "second" => unit.Letters[1..],
        "with earlier" => [.. unit.Letters, .. unit.EarlierLetters],
        "" or "both" => unit.Letters,
        { Length: 1 } letter => [letter],
        _ => throw line.Fault($"\"{line.Text}\" selects no letters; write a letter, first, second, both or \"with earlier\""),
    };

    private IEnumerable<TaughtWord> WordsBeginningWith(string letters) =>
        examples.Of(letters).Where(word => LetterSounds.BeginsWith(word, letters));
}
