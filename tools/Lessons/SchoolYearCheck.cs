using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Songs;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Names units that are too short or too long or without a fitting book, rhyme or song, and words that no unit teaches.</summary>
public sealed partial class SchoolYearCheck : IContentStep
{
    private const int LeastWords = 8;
    private const int MostWords = 10;

    /// <summary>How many words of a unit its book, rhyme and song use together.</summary>
    private const int LeastUsedWords = 2;

    private const string Units = LessonBuilder.Folder + "units";

    public string Name => "school year";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file == Term.File ? file : null;

    public void Run(ContentContext context)
    {
        var table = JsonConvert.DeserializeObject<CurriculumTable>(context.ReadText(CurriculumStep.Table))!.WithBooksWithoutTopic();
        var songs = SongSheet.ReadAll(SoundSources.Of(context)).SelectMany(static sheet => sheet.Songs).ToArray();
        var scheduled = SheetEntry.Read(context, Term.File).Inside
            .SelectMany(static term => term.Entries("units"))
            .SelectMany(static line => line.Text.Split(',', StringSplitOptions.TrimEntries))
            .ToHashSet(StringComparer.Ordinal);
        var homes = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var unit in context.List(Units).Order(StringComparer.Ordinal).Select(file => SheetEntry.Read(context, file)))
        {
            var name = Path.GetFileNameWithoutExtension(unit.File);
            if (!scheduled.Contains(name))
                context.Problem(Term.File, 0, name, "no term teaches this unit");
            if (unit.Find(Unit.RevisesLine) != null)
                continue;
            var words = unit.Require("words");
            var taught = unit.List("words");
            if (taught.Length is < LeastWords or > MostWords)
                context.Problem(unit.File, words.Line, "words", $"a unit has {LeastWords} to {MostWords} words, and here are {taught.Length}");
            foreach (var word in taught.Where(word => !homes.TryAdd(word, name)))
                context.Problem(unit.File, words.Line, word, $"{homes[word]} teaches this word already");
            var texts = Texts(context, table, songs, unit).ToArray();
            if (taught.Count(word => Array.Exists(texts, text => IsIn(word, text))) < LeastUsedWords)
                context.Problem(unit.File, words.Line, "words", $"the unit needs a book, rhyme or song that has at least {LeastUsedWords} of them");
        }

        foreach (var word in WordCatalog.Read(context).Where(word => word.IsCore && !homes.ContainsKey(word.Word)))
            context.Problem(WordCatalog.File, word.Line, word.Word, "it is a core word, and no unit teaches it");
    }

    /// <summary>What the book, reader, rhyme and song of a unit say.</summary>
    private static IEnumerable<string> Texts(ContentContext context, CurriculumTable table, IReadOnlyList<SongVariation> songs, SheetEntry unit)
    {
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["book"]) is { } book)
            yield return TextOf($"{BookFile.TopicFolder}/{table.BookOf(book).BookFolder}{BookFile.Ending}");
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["reader"]) is { } reader)
            yield return TextOf($"{BookFile.LevelFolder}/{reader.Content}{BookFile.Ending}");
        if (table.DataSources.FirstOrDefault(source => source.Name == unit["rhyme"]) is { } rhyme)
            yield return Notes().Replace(TextOf($"sounds/songs/{rhyme.Content}.song"), "");
        if (songs.FirstOrDefault(song => song.Path == unit["song"]) is { } sung)
            yield return string.Join(' ', sung.Items.SelectMany(static item => item.Words).Select(static word => SongWords.Spoken(word.Word)));

        string TextOf(string file) => context.Exists(file) ? context.ReadText(file) : "";
    }

    /// <summary>Whether a text has the word, or a form of it with an ending.</summary>
    private static bool IsIn(string word, string text) => Regex.IsMatch(text, $@"\b{Regex.Escape(word)}", RegexOptions.IgnoreCase);

    /// <summary>The notes behind the syllables of a song, and the hyphens between them.</summary>
    [GeneratedRegex(@"-@[^,\s]+[,\s|]+|@[^,\s]+")]
    private static partial Regex Notes();
}
