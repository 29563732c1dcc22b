/*
 * Turns each table line, a word and the words listed with it, into pairs, reporting faulty entries
 * to the build while still keeping the good ones of the same line.
 */
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Reads the pairs of words that no game may offer beside each other from <c>content/similar-words.tsv</c>.</summary>
internal static class SimilarWordTable
{
    public const string File = "similar-words.tsv";

    /// <param name="context">The build, to which faulty lines are reported.</param>
    /// <param name="known">All words of the curriculum.</param>
    /// <returns>Each pair once.</returns>
    public static IReadOnlyList<(string One, string Other)> Read(ContentContext context, IReadOnlyCollection<string> known)
    {
        var pairs = new List<(string One, string Other)>();
        foreach (var (number, cells) in TableLines.Read(context, File))
        {
            if (cells is not [var word, var others])
            {
                context.Problem(File, number, cells[0], "a line has a word, a tab, and the words that must not stand beside it");
                continue;
            }

            // The separator is a comma with a blank, so "cat,hat" stays one name and is looked up
            // as such.
            string[] similar = others.Split(", ");
            foreach (var unknown in similar.Prepend(word).Where(name => !known.Contains(name)))
                context.Problem(File, number, unknown, $"the word is not in {WordCatalog.File}");
            foreach (var other in similar.Where(known.Contains))
            {
                // Order does not matter: after "cat" with "hat", a line "hat" with "cat" is a
                // repeat. Only the order read first is stored, so a lookup in the result must try
                // both. If the line's own word is unknown, no branch applies, as it is reported
                // above.
                if (other == word)
                    context.Problem(File, number, other, "the word stands beside itself");
                else if (pairs.Contains((word, other)) || pairs.Contains((other, word)))
                    context.Problem(File, number, other, $"the pair with \"{word}\" stands here twice");
                else if (known.Contains(word))
                    pairs.Add((word, other));
            }
        }

        return pairs;
    }
}
