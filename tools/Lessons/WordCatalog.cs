using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Reads all words of the curriculum from <c>content/words.tsv</c>.</summary>
internal static class WordCatalog
{
    public const string File = "words.tsv";

    public static IReadOnlyList<WordRow> Read(ContentContext context)
    {
        var words = new List<WordRow>();
        foreach (var (index, line) in context.ReadText(File).Split('\n').Index())
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            if (WordRow.Read(line, index + 1) is not { } row)
                context.Problem(File, index + 1, line, "a line has level, core, word, american, kind, question and a whole sentence with one \"_\"");
            else if (words.Exists(known => known.Word == row.Word))
                context.Problem(File, index + 1, row.Word, "the word stands here twice");
            else
                words.Add(row);
        }

        return words;
    }
}
