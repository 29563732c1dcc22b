using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>The paths that the assets of books have in the content pack.</summary>
internal static class BookPaths
{
    public const string Books = "Activities/Storybook2/Books/";

    /// <summary>The folder with the simpler pages for beginners.</summary>
    private const string SimplerBooks = "Activities/Storybook2/BooksSimplified/";

    /// <summary>The folder with a book's recordings and pictures, which all teaching cultures share.</summary>
    public static string PartsOf(BookFile book) => $"Activities/BookParts/{(book.IsOfTopic ? "Topics" : "Levels")}/{book.Name}/";

    /// <summary>The folder in which the program looks for a level book.</summary>
    public static string FolderOf(BookFile book, string culture, bool isSimpler = false) => Enum.TryParse<WrenfoldStorybookSubLevel>(book.Name, out var level)
        ? $"{(isSimpler ? SimplerBooks : Books)}{culture}/{StorybookSubLevelHelper.FolderOf(level)}"
        : throw new FormatException("a level book must have the name of its level, such as A1");

    /// <summary>The path of a recording in one teaching culture.</summary>
    public static string Clip(string path, string culture) => culture == Cultures.American ? path + "American" : path;

    public static string Line(BookFile book, int page, int line) => $"{PartsOf(book)}Page{page + 1}Line{line + 1}";

    public static string SimpleLine(BookFile book, int page, int line) => $"{PartsOf(book)}Page{page + 1}Simple{line + 1}";

    public static string Bubble(BookFile book, int page, int bubble) => $"{PartsOf(book)}Page{page + 1}Bubble{bubble + 1}";

    public static string Region(BookFile book, int page, int region) => $"{PartsOf(book)}Page{page + 1}Region{region + 1}";

    /// <summary>The paths of an asset of a topic book, with their teaching cultures. There is one path unless the wordings differ.</summary>
    public static IEnumerable<(string Path, string Culture)> OfTopic(string folder, string name, bool differs) => differs
        ? Cultures.All.Select(culture => ($"{folder}/Localised/{culture}/{name}", culture))
        : [($"{folder}/{name}", Cultures.British)];

    /// <summary>The path of the half of a backdrop that one page of a divided spread shows.</summary>
    public static string HalfBackdrop(BookFile book, string backdrop, int page) => $"{PartsOf(book)}{backdrop}{(page == 0 ? "Left" : "Right")}";
}
