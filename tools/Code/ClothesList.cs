using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Reads the names in the list of clothes, which become members of enumerations without having files of their own.</summary>
public static class ClothesList
{
    public const string File = "rules/clothes.tsv";

    /// <summary>The colours in which a piece of clothing is made, which are also the names of its icons.</summary>
    public static IEnumerable<string> NamesIn(string folder, IEnumerable<string> lines)
    {
        var piece = folder.EndsWith("/Icons", StringComparison.Ordinal) ? folder[..^6] : folder;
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
