/*
 * Parses a picture book from lines that each consist of a key and a text. The constructor passes
 * them one by one to TryReadEntry, which handles the entries of the whole book and hands the rest
 * to TryReadPageEntry for the page read last. So the order of lines matters: a page belongs to the
 * spread above it, and bubbles, answers and the like belong to the page above them. Checks that
 * need the complete book follow after the last line. The key methods derive asset names from the
 * book's name and the page's position.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>A picture book in the format that content/books/README.md describes.</summary>
public sealed class BookFile
{
    public const string Ending = ".book";
    public const string TopicFolder = "books/topics";
    public const string LevelFolder = "books/levels";
    public const string TopicAssets = "Activities/Storybook/";
    public const string NarratorFolder = "Activities/VoiceOver/Narrator";

    /// <exception cref="FormatException">The book is incomplete, or has an invalid line, whose number is in the message.</exception>
    public BookFile(string file, IEnumerable<string> lines)
    {
        Name = Path.GetFileNameWithoutExtension(file);
        // Must be set before the lines are read, because it decides which page entries are
        // allowed. The comparison expects a path with forward slashes that starts at "books", such
        // as books/topics/Farm.book.
        IsOfTopic = file.StartsWith(TopicFolder, StringComparison.Ordinal);
        foreach (var (index, line) in lines.Select(static line => line.Trim()).Index().Where(static line => line.Item is not ([] or ['#', ..])))
        {
            try
            {
                // A key without a text, such as "title" alone, gives only one part and is refused.
                // Readers further down throw FormatException too, and the handler below adds the
                // line number to all of these.
                if (line.Split(' ', 2, StringSplitOptions.TrimEntries) is not [var key, var text] || !TryReadEntry(key, text))
                    throw new FormatException(line);
            }
            catch (FormatException fault)
            {
                throw new FormatException($"line {index + 1} can't be understood here: {fault.Message}", fault);
            }
        }

        // These rules can be checked only now, since the title and cover may stand anywhere in the
        // file and a spread gets its pages from later lines.
        if (Title == "" || Cover == null || Spreads.Count == 0 || Spreads.Exists(static spread => spread.Pages.Count != 2))
            throw new FormatException("a book has a title, a cover, and spreads of two pages each");
        if (Spreads.Exists(static spread => spread.IsDivided && spread.Items.Length > 0))
            throw new FormatException("a spread with a picture for each page can't have items that belong to both pages");
    }

    public string Name { get; }

    /// <summary>Whether it is a topic book, which is read page by page with questions. The others are level books.</summary>
    public bool IsOfTopic { get; }

    public string Title { get; private set; } = "";

    /// <summary>The cover, as a spread without pages.</summary>
    public BookSpread Cover { get; private set; } = null!;

    /// <summary>The child to whose family the parents and other relatives in the book belong; null for Ben.</summary>
    public string? Family { get; private set; }

    /// <summary>The topics that show the book's cover as their picture.</summary>
    public string[] Thumbnails { get; private set; } = [];

    public List<BookSpread> Spreads { get; } = [];

    /// <summary>
    /// The order is that of reading, and the position in it is the page index that the key methods
    /// take: the first page of the second spread has index 2.
    /// </summary>
    public IEnumerable<BookPage> Pages => Spreads.SelectMany(static spread => spread.Pages);

    public bool HasSimplePages => Pages.Any(static page => page.SimpleLines.Length > 0);

    /// <summary>The keys that a topic book adds to an asset folder.</summary>
    public IEnumerable<string> KeysIn(string folder) => folder switch
    {
        NarratorFolder => Pages.Select((_, page) => NarrationKey(page)),
        TopicAssets + "Images" => Thumbnails.Select(static topic => $"TitlePage{topic}Thumbnail"),
        _ when folder == $"{TopicAssets}JSON/{Name}" => Pages.Select(static (_, page) => ScriptKey(page)),
        _ => [],
    };

    /// <summary>
    /// The index starts at 0 and the key at 1, so page 0 gives Page1Data.
    /// </summary>
    public static string ScriptKey(int page) => $"Page{page + 1}Data";

    /// <summary>
    /// For a book named Farm, page 0 gives BookFarmPage1.
    /// </summary>
    public string NarrationKey(int page) => $"Book{Name}Page{page + 1}";

    private static BookItem[] ReadItems(string text) => Array.ConvertAll(SheetEntry.ListOf(text), BookItem.Read);

    private static string[] SplitParts(string text) => text.Split('|', StringSplitOptions.TrimEntries);

    private bool TryReadEntry(string key, string text)
    {
        // Null until the newest spread has a page. An entry for a page directly after a "spread"
        // line is therefore refused, and does not end up on the last page of the previous spread.
        var page = Spreads.LastOrDefault()?.Pages.LastOrDefault();
        switch (key)
        {
            case "title":
                Title = text;
                return true;
            case "family":
                Family = text;
                return true;
            case "thumbnail":
                Thumbnails = SheetEntry.ListOf(text);
                return true;
            case "cover":
                Cover = ReadSpread(text);
                return true;
            case "spread":
                Spreads.Add(ReadSpread(text));
                return true;
            // At least two parts are needed: the items, then one or more lines of text. "Tree, Bus
            // | Hello! | Goodbye!" gives a page with the items Tree and Bus and two lines. If the
            // pattern or the condition fails, the entry falls through to the default case, which
            // refuses it.
            case "page" when Spreads.Count > 0 && SplitParts(text) is [var items, _, ..] parts:
                Spreads[^1].Pages.Add(new BookPage(ReadItems(items), parts[1..]));
                return true;
            default:
                return page != null && TryReadPageEntry(page, key, text);
        }
    }

    /// <summary>
    /// Answers belong to topic books only; simple text, bubbles and regions belong to level books
    /// only. A repeated "ask", "choose" or "simple" replaces the earlier one, while bubbles and
    /// regions add up. False makes the constructor report the line.
    /// </summary>
    private bool TryReadPageEntry(BookPage page, string key, string text)
    {
        switch (key)
        {
            case "ask" or "choose" when IsOfTopic:
                page.Answers = SheetEntry.ListOf(text);
                page.AnyAnswer = key == "choose";
                return true;
            case "simple" when !IsOfTopic:
                page.SimpleLines = SplitParts(text);
                return true;
            case "bubble" when !IsOfTopic:
                page.Bubbles.Add(BookBubble.Read(text));
                return true;
            case "region" when !IsOfTopic:
                page.Regions.Add(BookRegion.Read(text));
                return true;
            default:
                return false;
        }
    }

    /// <summary>Reads "Town: Tree, Bus" or "Town | Garden".</summary>
    private static BookSpread ReadSpread(string text)
    {
        // The colon is split off first, so a bar counts as a separator of pictures only to the
        // left of it. "Town: Tree, Bus" gives one picture name and two items, and "Town | Garden"
        // gives two names and no items.
        var parts = text.Split(':', 2, StringSplitOptions.TrimEntries);
        return new BookSpread(SplitParts(parts[0]), parts.Length > 1 ? ReadItems(parts[1]) : []);
    }
}
