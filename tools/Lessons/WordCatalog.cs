using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>The words that are taught, from <c>content/words.tsv</c>.</summary>
internal static class WordCatalog
{
    public const string File = "words.tsv";

    public static IReadOnlyList<WordRow> Read(ContentContext context)
    {
        var words = new List<WordRow>();
        foreach (var (place, line) in context.ReadText(File).Split('\n').Index())
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            var cells = line.TrimEnd('\r').Split('\t');
            if (cells.Length != 6 || !Enum.TryParse(cells[4], out PartOfSpeech kind) || cells[5].Split(' ').Count(static word => word == "_") != 1)
                context.Problem(File, place + 1, line, "a line has level, core, word, american, kind and a sentence with one \"_\"");
            else if (words.Exists(known => known.Word == cells[2]))
                context.Problem(File, place + 1, cells[2], "the word stands here twice");
            else
                words.Add(new WordRow(cells[0], cells[1] == "*", cells[2], cells[3].Length == 0 ? cells[2] : cells[3], kind, cells[5], place + 1));
        }

        return words;
    }
}
