using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the library: a shelf for each game, since its cards show only what it is played with.</summary>
internal sealed class LibraryBuilder(
    ContentContext context, DocumentCatalog documents, IconBuilder icons, TextCatalog texts, ActivityCatalog activities,
    ActivityDataBuilder data, IReadOnlyList<Unit> units)
{
    private const string File = LessonBuilder.Folder + "library.txt";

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
            new[] { "3", "5", "10" }.Select(count => data.Entry(game, units[0], sheet with { Text = count }, new WordDealer([]))!),
        ActivityDataSourceType.Video or ActivityDataSourceType.URL =>
            units.Select(unit => data.Entry(game, unit, sheet, new WordDealer([]))).OfType<LessonEntry>(),
        _ when ActivityDataBuilder.IsOfUnit(game) => data.Entries(game),
        _ => units
            .Where(unit => unit.Words.Count >= data.LeastWordsOf(game))
            .Select(unit => data.Entry(game, unit, sheet, new WordDealer(unit.Words)))
            .OfType<LessonEntry>(),
    };

    private DocumentLink<LibraryCategoryDocument> Add(
        string title, SheetEntry sheet, List<LessonEntry> entries, List<DocumentLink<LibraryCategoryDocument>> shelves) =>
        documents.Add(title, () => new LibraryCategoryDocument
        {
            Name = title,
            DisplayName = texts[title],
            Icon = icons.Add(sheet["icon"], sheet),
            CategoryActivityEntries = entries,
            SubCategories = shelves,
        });
}
