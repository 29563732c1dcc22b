using System;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook2;

/// <summary>Converts between a book's level, such as C4, and its series and book number.</summary>
/// <remarks>The letter is the series and the digit the book. Series 0 has one book, the introduction.</remarks>
public static class StorybookSubLevelHelper
{
    private const int BeforeFirstLetter = 'A' - 1;

    public static (int SeriesNumber, int BookNumber) FromSubLevel(WrenfoldStorybookSubLevel subLevel)
    {
        if (subLevel == WrenfoldStorybookSubLevel.Introductions)
            return (0, 1);
        var name = subLevel.ToString();
        return (name[0] - BeforeFirstLetter, name[1] - '0');
    }

    /// <exception cref="ArgumentException">There is no such book.</exception>
    public static WrenfoldStorybookSubLevel FromSeriesNumberAndBookNumber(int seriesNumber, int bookNumber) => seriesNumber == 0
        ? WrenfoldStorybookSubLevel.Introductions
        : Enum.Parse<WrenfoldStorybookSubLevel>($"{(char)(seriesNumber + BeforeFirstLetter)}{bookNumber}");

    /// <summary>The path of a book's folder below the folder of all books, with a slash at its end.</summary>
    public static string FolderOf(WrenfoldStorybookSubLevel subLevel)
    {
        var (series, book) = FromSubLevel(subLevel);
        return $"Series{series}/Book{book}/";
    }
}
