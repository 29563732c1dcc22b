using System;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Content;

/// <summary>Reports the rows of CSV tables that the program would ignore because they contain a comment sign after the beginning.</summary>
public sealed class TableStep : IContentStep
{
    public string Name => "tables";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => file.EndsWith(".csv", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        // The program splits these tables at every line feed, even between quotes.
        foreach (var (index, line) in context.ReadText(context.File).Split('\n').Index())
        {
            if (line.Contains(CsvParser.CommentChar) && !line.StartsWith(CsvParser.CommentChar))
                context.Problem(context.File, index + 1, "", $"a \"{CsvParser.CommentChar}\" drops the whole row");
        }
    }
}
