/*
 * Turns the lines of the word table into rows, in the order in which they are read, and reports
 * malformed or repeated ones instead of returning them.
 */
using System.Collections.Generic;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Reads all words of the curriculum from <c>content/words.tsv</c>.</summary>
internal static class WordCatalog
{
    public const string File = FolderKeys.WordTable;

    private const string Format = "a line has level, core, word, american, kind, question and a whole sentence with one \"_\"";

    public static IReadOnlyList<WordRow> Read(ContentContext context)
    {
        var words = new List<WordRow>();
        foreach (var (number, cells) in TableLines.Read(context, File))
        {
            // A malformed line may lack a word cell, so all its cells are reported. Repeats are
            // found by the British form, case included: "Cat" may follow "cat", and the first of
            // two equal words stays.
            if (WordRow.Read(cells, number) is not { } row)
                context.Problem(File, number, string.Join('\t', cells), Format);
            else if (words.Exists(known => known.Word == row.Word))
                context.Problem(File, number, row.Word, "the word stands here twice");
            else
                words.Add(row);
        }

        return words;
    }
}
