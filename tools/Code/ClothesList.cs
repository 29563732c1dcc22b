using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Reads the list of clothes, whose entries have asset keys but no source files of their own.</summary>
public static class ClothesList
{
    public const string File = "rules/clothes.tsv";

    private const string IconFolder = "/Icons";

    /// <summary>The names of the materials and icons of a piece of clothing, one for each of its colours.</summary>
    /// <param name="folder">The asset folder of the piece, or the folder of its icons.</param>
    /// <param name="lines">The lines of the list.</param>
    public static IEnumerable<string> NamesIn(string folder, IEnumerable<string> lines)
    {
        var piece = folder.EndsWith(IconFolder, StringComparison.Ordinal) ? folder[..^IconFolder.Length] : folder;
        var isPiece = false;
        foreach (var cells in lines.Where(static line => line.Length > 0 && line[0] != '#').Select(static line => line.Split('\t')))
        {
            if (cells[0].Contains('/'))
                isPiece = cells[0] == piece;
            else if (isPiece)
                yield return cells[0];
        }
    }
}
