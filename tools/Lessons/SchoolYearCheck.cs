using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Songs;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Checks the words, questions and texts of all units that teach words, and that all units are taught and cover all core words.</summary>
public sealed partial class SchoolYearCheck : IContentStep
{
    private const int MinWords = 8;
    private const int MaxWords = 10;

    /// <summary>The name of a unit's line for its level book.</summary>
    private const string Reader = "reader";

    public string Name => "school year";

    public int Version => 15;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == Term.File ? file : null;

    public void Run(ContentContext context)
    {
        var table = CurriculumStep.ReadTable(context);
        var songs = SongSheet.ReadAll(SoundSources.Of(context)).SelectMany(static sheet => sheet.Songs).ToArray();
        var scheduledUnits = context.ReadSheet(Term.File).Inside
            .SelectMany(static term => term.Entries("units"))
            .SelectMany(static line => SheetEntry.ListOf(line.Text))
            .ToHashSet(StringComparer.Ordinal);
        var unitOfWord = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var unit in context.List(UnitQuestion.Folder).Order(StringComparer.Ordinal).Select(file => context.ReadSheet(file)))
        {
            var name = Path.GetFileNameWithoutExtension(unit.File);
            if (!scheduledUnits.Contains(name))
                context.Problem(Term.File, 0, name, "no term teaches this unit");
            if (unit.Find(Unit.RevisesLine) != null)
                continue;
            CheckWords(context, unit, name, unitOfWord);
            CheckTexts(context, unit, [.. Texts(context, table, songs, unit)]);
        }

        foreach (var word in WordCatalog.Read(context).Where(word => word.IsCore && !unitOfWord.ContainsKey(word.Word)))
            context.Problem(WordCatalog.File, word.Line, word.Word, "it is a core word, and no unit teaches it");
    }

    /// <summary>Reports a unit with too few or too many words, and words that are taught twice.</summary>
    /// <param name="unitOfWord">The words of the units checked so far, with the names of their units. The words of this unit are added.</param>
    private static void CheckWords(ContentContext context, SheetEntry unit, string name, Dictionary<string, string> unitOfWord)
    {
        var line = unit.Require("words").Line;
        var words = unit.List("words");
        if (words.Length is < MinWords or > MaxWords)
            context.Problem(unit.File, line, "words", $"a unit has {MinWords} to {MaxWords} words, and here are {words.Length}");
        foreach (var word in words)
        {
            if (!unitOfWord.TryAdd(word, name))
                context.Problem(unit.File, line, word, $"{unitOfWord[word]} teaches this word already");
        }
    }

    /// <summary>Reports a unit whose question is in none of its texts, and texts that have neither that question nor its words.</summary>
    private static void CheckTexts(ContentContext context, SheetEntry unit, (string Name, string Text)[] texts)
    {
        var questions = unit.All("question").Select(static question => EnglishText.Read(question).British).ToArray();
        if (questions.Length == 0)
            context.Problem(unit.File, 0, "question", "a unit needs a question for the children to ask, and its answers");
        else if (!Array.Exists(texts, text => Asks(text.Text)))
            context.Problem(unit.File, unit.Find("question")!.Line, "question", "no song, rhyme or book of the unit asks it");
        // Level books repeat what children can read by themselves.
        foreach (var (name, _) in texts.Where(text => text.Name != Reader && !Asks(text.Text) && !HasWords(text.Text)))
            context.Problem(unit.File, unit.Find(name)!.Line, name, "it has neither the question of the unit nor its words");

        bool HasWords(string text) => Array.Exists(unit.List("words"), word => IsIn(word, text));

        bool Asks(string text) => Array.Exists(questions, question => Plain(text).Contains(BeginningOf(question), StringComparison.Ordinal));

        static string BeginningOf(string question) => Plain(question).Split('_')[0].TrimEnd('?');
    }

    /// <summary>A text in lower case, with the British wording of a book, and with " is" for "'s", since books say "What is" for "What's".</summary>
    private static string Plain(string text) => Wording.British(text).ToLowerInvariant().Replace("'s ", " is ", StringComparison.Ordinal);

    /// <summary>The texts of a unit's book, reader, rhyme and song, with the names of the lines that select them.</summary>
    private static IEnumerable<(string Name, string Text)> Texts(
        ContentContext context, CurriculumTable table, IReadOnlyList<SongVariation> songs, SheetEntry unit)
    {
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["book"]) is { } book)
            yield return ("book", TextOf($"{BookFile.TopicFolder}/{table.BookOf(book).BookFolder}{BookFile.Ending}"));
        if (table.DataSources.FirstOrDefault(source => source.Name == unit[Reader]) is { } reader)
            yield return (Reader, TextOf($"{BookFile.LevelFolder}/{reader.Content}{BookFile.Ending}"));
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["rhyme"]) is { } rhyme)
            yield return ("rhyme", Notes().Replace(TextOf($"sounds/songs/{rhyme.Content}.song"), ""));
        if (songs.FirstOrDefault(song => song.Path == unit["song"]) is { } sung)
        {
            var words = sung.Items.SelectMany(static item => item.Words).Select(static word => SongWords.ToLyrics(word.Word));
            yield return ("song", string.Join(' ', words.Concat(VersesOf(sung))));
        }

        // The score also has the verses of the family's other songs.
        IEnumerable<string> VersesOf(SongVariation song) => TextOf(song.Sheet.ScoreFile).Split('\n')
            .Where(line => line.Contains($"{{{song.Parameters[0]}", StringComparison.Ordinal)).Select(static line => Notes().Replace(line, ""));

        string TextOf(string file) => context.Exists(file) ? context.ReadText(file) : "";
    }

    /// <summary>Whether a text has a word, or a longer word that begins with it, such as its plural.</summary>
    /// <remarks>A final "y" after a consonant does not count: "rain" in the text is enough for the word "rainy".</remarks>
    private static bool IsIn(string word, string text) =>
        Regex.IsMatch(text, $@"\b{Regex.Escape(FinalYAfterConsonant().Replace(word, ""))}", RegexOptions.IgnoreCase);

    [GeneratedRegex("(?<=[^aeiou])y$")]
    private static partial Regex FinalYAfterConsonant();

    /// <summary>The notes after the syllables of a song, with the hyphens between syllables.</summary>
    [GeneratedRegex(@"-@[^,\s]+(?:[,\s|]|_(?:@[^,\s]+)?)+|@[^,\s]+")]
    private static partial Regex Notes();
}
