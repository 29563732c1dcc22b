using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the library: a category for each game, since its cards show only what it is played with, and for pages of the web.</summary>
/// <param name="units">In the order in which they are taught.</param>
internal sealed class LibraryBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, TextCatalog texts, ActivityCatalog activities,
    ActivityDataBuilder data, IReadOnlyList<Unit> units)
{
    private const string File = LessonBuilder.Folder + "library.txt";

    private readonly Unit[] _units = [.. units.Where(static unit => unit.Revised.Count == 0)];

    public void Write()
    {
        if (!context.Exists(File))
            return;
        var shelves = SheetEntry.Read(context, File).Inside.Select(AddShelf).OfType<DocumentLink<LibraryCategoryDocument>>().ToList();
        documents.Add("", () => new LibraryDocument { Name = "Library", Categories = shelves });
    }

    /// <returns>Null while there is nothing to put on it.</returns>
    private DocumentLink<LibraryCategoryDocument>? AddShelf(SheetEntry sheet)
    {
        var games = sheet.List("plays").Select(name => activities.Find(name, sheet)).OfType<Activity>()
            .Select(game => (Game: game, Entries: Entries(game, sheet).ToList())).Where(static shelf => shelf.Entries.Count > 0).ToArray();
        return games switch
        {
            [] when sheet.Find("page") != null => Add(sheet.Name, sheet, [], []),
            [] => null,
            [var only] => Add(sheet.Name, sheet, only.Entries, []),
            _ => Add(sheet.Name, sheet, [], [.. games.Select(shelf => Add(shelf.Game.Sheet.Name, shelf.Game.Sheet, shelf.Entries, []))]),
        };
    }

    private IEnumerable<LessonEntry> Entries(Activity game, SheetEntry sheet) => game.Data switch
    {
        ActivityDataSourceType.PhonicsLevel =>
            Enumerable.Range('a', 26).Select(letter => new LessonEntry { Activity = game.Link, PhonicsLevelDataSource = data.Letter((char)letter) }),
        ActivityDataSourceType.LetsCount when game.Plays == "LetsCount" =>
            new[] { "3", "5", "10" }.Select(count => data.Entry(game, _units[0], sheet with { Text = count }, new WordDealer([]))!),
        ActivityDataSourceType.Video or ActivityDataSourceType.URL =>
            _units.Select(unit => data.Entry(game, unit, sheet, new WordDealer([]))).OfType<LessonEntry>(),
        _ when ActivityDataBuilder.IsOfUnit(game) => data.Entries(game),
        _ => _units
            .Where(unit => unit.Words.Count >= data.LeastWordsOf(game))
            .Select(unit => data.Entry(game, unit, sheet, new WordDealer(unit.Words)) is { } entry ? WithIcon(entry, unit) : null)
            .OfType<LessonEntry>(),
    };

    /// <summary>Gives the words of an entry the icon of their unit. Lessons, which show games side by side, keep the icons of the games.</summary>
    private LessonEntry WithIcon(LessonEntry entry, Unit unit)
    {
        if (entry.WordListDataSource is { } link)
        {
            var words = (WordListDataSourceDocument)documents.Get(link);
            entry.WordListDataSource = documents.Add($"library/{unit.Key}/{words.Name}", () => new WordListDataSourceDocument
            {
                Name = words.Name,
                Words = words.Words,
                IconOverride = icons.Add(unit.Sheet["icon"], unit.Sheet),
            });
        }

        return entry;
    }

    private DocumentLink<LibraryResourceEntryDocument> AddPage(SheetEntry line)
    {
        if (line.Cells() is not [var address, var title, var icon])
            throw line.Fault("a page has an address on the asset host, a title and an icon, with two blanks between them");
        return documents.Add(address, () => new LibraryResourceEntryDocument
        {
            Name = title,
            DisplayName = texts[title],
            Icon = icons.Add(icon, line),
            ResourceURL = new Translatable<string>(address),
        });
    }

    private DocumentLink<LibraryCategoryDocument> Add(
        string title, SheetEntry sheet, List<LessonEntry> entries, List<DocumentLink<LibraryCategoryDocument>> shelves) =>
        documents.Add(ActivityCatalog.KeyOf(sheet), () => new LibraryCategoryDocument
        {
            Name = title,
            DisplayName = texts[title],
            Icon = icons.AddFor(sheet),
            CategoryActivityEntries = entries,
            SubCategories = shelves,
            Resources = [.. sheet.Entries("page").Select(AddPage)],
        });
}
