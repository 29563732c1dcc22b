using System;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook2;

/// <summary>A book's letter is its series and its digit its number; the introduction is the one book of series 0.</summary>
public static class StorybookSubLevelHelper
{
    public static (int SeriesNumber, int BookNumber) FromSubLevel(WrenfoldStorybookSubLevel subLevel) =>
        subLevel == WrenfoldStorybookSubLevel.Introductions ? (0, 1) : (subLevel.ToString()[0] - 'A' + 1, subLevel.ToString()[1] - '0');

    public static WrenfoldStorybookSubLevel FromSeriesNumberAndBookNumber(int seriesNumber, int bookNumber) =>
        seriesNumber == 0 ? WrenfoldStorybookSubLevel.Introductions : Enum.Parse<WrenfoldStorybookSubLevel>($"{(char)('A' + seriesNumber - 1)}{bookNumber}");

    /// <summary>The folder of a book below that of all books, with a slash at its end.</summary>
    public static string FolderOf(WrenfoldStorybookSubLevel subLevel)
    {
        var (series, book) = FromSubLevel(subLevel);
        return $"Series{series}/Book{book}/";
    }
}
