using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the teacher's library, which has a category for each game and for pages to print.</summary>
/// <param name="units">All units, in the order in which they are taught.</param>
internal sealed class LibraryBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, LibraryIcons entryIcons, TextCatalog texts, ActivityCatalog activities,
    ActivityDataBuilder data, PhonicsDataBuilder phonics, IReadOnlyList<Unit> units)
{
    public const string File = LessonBuilder.Folder + "library.txt";

    private readonly Unit[] _units = [.. units.Where(static unit => unit.Revised.Count == 0)];

    /// <summary>Reads a page's address on the asset host, its title and the name of its icon.</summary>
    public static (string Address, string Title, string Icon) ReadPage(SheetEntry line) => line.Cells() is [var address, var title, var icon]
        ? (address, title, icon)
        : throw line.Fault("a page has an address on the asset host, a title and an icon, with two spaces between them");

    /// <summary>Whether the title of a page consists of the letters that it teaches, such as "s a t". Other titles begin with a capital.</summary>
    public static bool IsLetters(string title) => char.IsLower(title[0]);

    public void Write()
    {
        if (!context.Exists(File))
            return;
        var categories = context.ReadSheet(File).Inside.Select(AddCategory).OfType<DocumentLink<LibraryCategoryDocument>>().ToList();
        documents.Add("", () => new LibraryDocument { Name = "Library", Categories = categories });
    }

    /// <summary>Adds a category. If it has several games, each of them is a category within it.</summary>
    /// <returns>Null if it would be empty.</returns>
    private DocumentLink<LibraryCategoryDocument>? AddCategory(SheetEntry sheet)
    {
        var games = sheet.List("plays").Select(name => activities.Find(name, sheet)).OfType<Activity>()
            .Select(game => (Game: game, Entries: Entries(game, sheet).ToList()))
            .Where(static game => game.Entries.Count > 0)
            .ToArray();
        return games switch
        {
            [] when sheet.Find("page") != null => Add(sheet, [], []),
            [] => null,
            [var only] => Add(sheet, only.Entries, []),
            _ => Add(sheet, [], [.. games.Select(game => Add(game.Game.Sheet, game.Entries, []))]),
        };
    }

    /// <summary>An entry for everything with which a game can be played, with an icon of its own if there is one.</summary>
    private IEnumerable<LessonEntry> Entries(Activity game, SheetEntry sheet)
    {
        foreach (var (entry, unit) in EntriesWithUnits(game, sheet))
        {
            if (entry.NurseryRhymeDataSource is { } rhyme)
                entryIcons.SetPicture(rhyme, sheet);
            if (entryIcons.Of(entry, unit, sheet) is { } icon)
                entry.Activity = activities.WithIcon(game, icon);
            yield return entry;
        }
    }

    private IEnumerable<(LessonEntry Entry, Unit? Unit)> EntriesWithUnits(Activity game, SheetEntry sheet) =>
        EntriesWithoutUnitWords(game, sheet)?.Select(static entry => (entry, default(Unit))) ?? EntriesOfUnits(game, sheet);

    /// <summary>The entries of a game that has one for each letter, number, rhyme, book or song; null for a game that has one for each unit.</summary>
    private IEnumerable<LessonEntry>? EntriesWithoutUnitWords(Activity game, SheetEntry sheet) => game.Data switch
    {
        ActivityDataSourceType.PhonicsLevel =>
            Enumerable.Range('a', 26).Select(letter => new LessonEntry { Activity = game.Link, PhonicsLevelDataSource = phonics.Letter((char)letter) }),
        ActivityDataSourceType.LetsCount when game.Game == GameRules.Counting =>
            new[] { "3", "5", "10" }.Select(count => data.Entry(game, _units[0], sheet with { Text = count }, data.Dealer([]))!),
        ActivityDataSourceType.WordList when game.Game == GameRules.CountingAnimals => [CountAnimals(game, sheet)],
        _ when ActivityDataBuilder.IsOfUnit(game) => data.Entries(game),
        _ => null,
    };

    /// <summary>The only entry of a game that chooses its animals itself, so that it is the same with all words.</summary>
    private LessonEntry CountAnimals(Activity game, SheetEntry sheet)
    {
        var numbers = _units.First(static unit => unit.Words[0].Row.Kind == PartOfSpeech.Number);
        return data.Entry(game, numbers, sheet, data.Dealer(numbers.Words))!;
    }

    private IEnumerable<(LessonEntry Entry, Unit? Unit)> EntriesOfUnits(Activity game, SheetEntry sheet)
    {
        var needsWords = game.Data is not (ActivityDataSourceType.Video or ActivityDataSourceType.URL);
        foreach (var unit in _units.Where(unit => !needsWords || unit.Words.Count >= GameRules.Of(game).MinWords))
        {
            if (data.Entry(game, unit, sheet, data.Dealer(unit.Words)) is { } entry)
                yield return (entry, unit);
        }
    }

    private DocumentLink<LibraryResourceEntryDocument> AddPage(SheetEntry line)
    {
        var (address, title, icon) = ReadPage(line);
        return documents.Add(address, () => new LibraryResourceEntryDocument
        {
            Name = title,
            DisplayName = IsLetters(title) ? new Translatable<string>(title) : texts[title],
            Icon = icons.Add(icon, line),
            ResourceURL = new Translatable<string>(address),
        });
    }

    private DocumentLink<LibraryCategoryDocument> Add(
        SheetEntry sheet, List<LessonEntry> entries, List<DocumentLink<LibraryCategoryDocument>> subCategories) =>
        documents.Add(ActivityCatalog.KeyOf(sheet), () => new LibraryCategoryDocument
        {
            Name = sheet.Name,
            DisplayName = texts[sheet.Name],
            Icon = icons.AddFor(sheet),
            CategoryActivityEntries = entries,
            SubCategories = subCategories,
            Resources = [.. sheet.Entries("page").Select(AddPage)],
        });
}
