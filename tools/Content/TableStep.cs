using System;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Content;

/// <summary>Reports the rows of CSV tables that the program would ignore because they contain a comment sign after the beginning.</summary>
public sealed class TableStep : IContentStep
{
    public string Name => "tables";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file.EndsWith(".csv", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var number = 1;
        foreach (var line in CsvParser.BreakCSVFileInToLines(context.ReadText(context.File)))
        {
            if (line.Contains(CsvParser.CommentChar) && !line.StartsWith(CsvParser.CommentChar))
                context.Problem(context.File, number, "", $"a \"{CsvParser.CommentChar}\" drops the whole row");
            number += 1 + line.Count(static character => character == '\n');
        }
    }
}
