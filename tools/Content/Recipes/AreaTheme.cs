/*
 * Picks one row of the table by matching its first cell against the words of the area's name, and
 * splits that row into a theme.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The colours and the scenery of a placeholder area, which are chosen by the words of its name.</summary>
internal sealed record AreaTheme(string Palette, string SkyTop, string SkyHorizon, IReadOnlyList<string> Around, IReadOnlyList<string> Inside)
{
    private const string File = "rules/areas.tsv";

    public static AreaTheme Of(ContentContext context, string area)
    {
        var words = Names.Words(area).ToArray();
        var rows = TableLines.Read(context, File).Skip(1).Select(static line => line.Cells).ToArray();
        // The first matching row in table order wins; with no match the last row serves as the
        // default. Only the chosen row's column count is checked.
        var row = Array.Find(rows, row => words.Contains(row[0])) ?? rows[^1];
        return row.Length == 6
            ? new AreaTheme(row[1] == "-" ? Models.ModelReader.CommonPalette : "Themes/" + row[1], row[2], row[3], row[4].Split(' '), row[5].Split(' '))
            : throw new ContentException($"the row \"{row[0]}\" has {row.Length} columns", File);
    }
}
