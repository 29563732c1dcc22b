using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>Reads the tab-separated tables of the content.</summary>
internal static class TableLines
{
    /// <summary>The cells of each line with its number. Empty lines, comments, which begin with "#", and blanks at the end of a line are left out.</summary>
    public static IEnumerable<(int Number, string[] Cells)> Read(ContentContext context, string file) => Parse(context.ReadText(file));

    /// <inheritdoc cref="Read"/>
    public static IEnumerable<(int Number, string[] Cells)> Parse(string table)
    {
        foreach (var (index, line) in table.Split('\n').Index())
        {
            var row = line.TrimEnd('\r', ' ');
            if (row.Length > 0 && row[0] != '#')
                yield return (index + 1, row.Split('\t'));
        }
    }
}
