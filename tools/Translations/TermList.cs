/*
 * Turns a language's table of terms into Term objects for TermCheck, which applies each of them to
 * each text; a language without a table yields an empty list and so no problems.
 */
using System.Collections.Generic;
using System.Linq;
using Tech.Localisation;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Translations;

/// <summary>Reads the terms of a language from <c>content/texts/terms</c>.</summary>
internal static class TermList
{
    public const string Folder = "texts/terms";

    public static IReadOnlyList<Term> Read(ContentContext context, Language language)
    {
        var file = $"{Folder}/{language}.tsv";
        var terms = new List<Term>();
        if (!context.Exists(file))
            return terms;
        foreach (var (number, cells) in TableLines.Read(context, file))
        {
            // Accepts two or three cells. With two, english is empty and the term applies to texts
            // whatever their English says.
            if (cells is [{ Length: > 0 } name, { Length: > 0 } others, .. { Length: <= 1 } english])
                terms.Add(new Term(language, name, SheetEntry.ListOf(others), [.. english.SelectMany(SheetEntry.ListOf)]));
            else
                context.Problem(file, number, cells[0], "a line has a name, a tab and the names to avoid, and optionally a tab and English words");
        }

        return terms;
    }
}
