using System;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Content;

/// <summary>Names the rows of text tables that the program would drop, but for those that begin as a comment.</summary>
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
