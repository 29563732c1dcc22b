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

/// <summary>Reports units with too few or too many words or without a suitable book, rhyme or song, and core words that no unit teaches.</summary>
public sealed partial class SchoolYearCheck : IContentStep
{
    private const int MinWords = 8;
    private const int MaxWords = 10;

    /// <summary>The minimum number of a unit's words that its book, reader, rhyme and song must use together.</summary>
    private const int MinUsedWords = 2;

    private const string Units = LessonBuilder.Folder + "units";

    public string Name => "school year";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == Term.File ? file : null;

    public void Run(ContentContext context)
    {
        var table = CurriculumStep.ReadTable(context);
        var songs = SongSheet.ReadAll(SoundSources.Of(context)).SelectMany(static sheet => sheet.Songs).ToArray();
        var scheduledUnits = SheetEntry.Read(context, Term.File).Inside
            .SelectMany(static term => term.Entries("units"))
            .SelectMany(static line => line.Text.Split(',', StringSplitOptions.TrimEntries))
            .ToHashSet(StringComparer.Ordinal);
        var unitOfWord = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var unit in context.List(Units).Order(StringComparer.Ordinal).Select(file => SheetEntry.Read(context, file)))
        {
            var name = Path.GetFileNameWithoutExtension(unit.File);
            if (!scheduledUnits.Contains(name))
                context.Problem(Term.File, 0, name, "no term teaches this unit");
            if (unit.Find(Unit.RevisesLine) != null)
                continue;
            var line = unit.Require("words").Line;
            var words = unit.List("words");
            if (words.Length is < MinWords or > MaxWords)
                context.Problem(unit.File, line, "words", $"a unit has {MinWords} to {MaxWords} words, and here are {words.Length}");
            foreach (var word in words.Where(word => !unitOfWord.TryAdd(word, name)))
                context.Problem(unit.File, line, word, $"{unitOfWord[word]} teaches this word already");
            var texts = Texts(context, table, songs, unit).ToArray();
            if (words.Count(word => Array.Exists(texts, text => IsIn(word, text))) < MinUsedWords)
                context.Problem(unit.File, line, "words", $"the unit needs a book, rhyme or song that has at least {MinUsedWords} of them");
        }

        foreach (var word in WordCatalog.Read(context).Where(word => word.IsCore && !unitOfWord.ContainsKey(word.Word)))
            context.Problem(WordCatalog.File, word.Line, word.Word, "it is a core word, and no unit teaches it");
    }

    /// <summary>The texts of a unit's book, reader, rhyme and song.</summary>
    private static IEnumerable<string> Texts(ContentContext context, CurriculumTable table, IReadOnlyList<SongVariation> songs, SheetEntry unit)
    {
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["book"]) is { } book)
            yield return TextOf($"{BookFile.TopicFolder}/{table.BookOf(book).BookFolder}{BookFile.Ending}");
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["reader"]) is { } reader)
            yield return TextOf($"{BookFile.LevelFolder}/{reader.Content}{BookFile.Ending}");
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["rhyme"]) is { } rhyme)
            yield return Notes().Replace(TextOf($"sounds/songs/{rhyme.Content}.song"), "");
        if (songs.FirstOrDefault(song => song.Path == unit["song"]) is { } sung)
            yield return string.Join(' ', sung.Items.SelectMany(static item => item.Words).Select(static word => SongWords.ToLyrics(word.Word)));

        string TextOf(string file) => context.Exists(file) ? context.ReadText(file) : "";
    }

    /// <summary>Whether a text has a word, or a longer word that begins with it, such as its plural.</summary>
    private static bool IsIn(string word, string text) => Regex.IsMatch(text, $@"\b{Regex.Escape(word)}", RegexOptions.IgnoreCase);

    /// <summary>The notes after the syllables of a song, with the hyphens between syllables.</summary>
    [GeneratedRegex(@"-@[^,\s]+[,\s|]+|@[^,\s]+")]
    private static partial Regex Notes();
}
