using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Names the assets that a book is made of.</summary>
internal static class BookPaths
{
    public const string British = "en-UK";
    public const string American = "en-US";

    public static readonly string[] Cultures = [British, American];

    private const string Books = "Activities/Storybook2/Books/";
    private const string SimplerBooks = "Activities/Storybook2/BooksSimplified/";

    /// <summary>Where a book's recordings and pictures lie, whatever kind of English is taught.</summary>
    public static string PartsOf(BookFile book) => $"Activities/BookParts/{(book.IsOfTopic ? "Topics" : "Levels")}/{book.Name}/";

    /// <summary>The folder in which the program looks for a level book.</summary>
    public static string FolderOf(BookFile book, string culture, bool isSimpler = false) => Enum.TryParse<WrenfoldStorybookSubLevel>(book.Name, out var level)
        ? $"{(isSimpler ? SimplerBooks : Books)}{culture}/{StorybookSubLevelHelper.FolderOf(level)}"
        : throw new FormatException("a level book is called like its level, as A1");

    /// <summary>The recording of a text, which both kinds of English share unless they word it differently.</summary>
    public static string Clip(string path, string text, string culture) => Wording.Differs(text) && culture == American ? path + "American" : path;

    public static string Line(BookFile book, int page, int line) => $"{PartsOf(book)}Page{page + 1}Line{line + 1}";

    public static string SimpleLine(BookFile book, int page, int line) => $"{PartsOf(book)}Page{page + 1}Simple{line + 1}";

    public static string Bubble(BookFile book, int page, int bubble) => $"{PartsOf(book)}Page{page + 1}Bubble{bubble + 1}";

    public static string Region(BookFile book, int page, int region) => $"{PartsOf(book)}Page{page + 1}Region{region + 1}";

    /// <summary>Where a topic's asset lies: once, or for each kind of English.</summary>
    public static IEnumerable<(string Path, string Culture)> OfTopic(string folder, string name, bool differs) => differs
        ? Cultures.Select(culture => ($"{folder}/Localised/{culture}/{name}", culture))
        : [($"{folder}/{name}", British)];

    /// <summary>The half of a backdrop that one page of a divided spread shows.</summary>
    public static string HalfBackdrop(BookFile book, string backdrop, int page) => $"{PartsOf(book)}{backdrop}{(page == 0 ? "Left" : "Right")}";
}
