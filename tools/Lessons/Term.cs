using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>A term of the school year.</summary>
/// <param name="Sheet">Its lines, below its name.</param>
/// <param name="Units">One for each week, in the order in which they are taught.</param>
/// <param name="Without">The activities that its lessons leave out.</param>
internal sealed record Term(SheetEntry Sheet, IReadOnlyList<Unit> Units, IReadOnlyCollection<string> Without)
{
    public const string File = LessonBuilder.Folder + "terms.txt";

    public static IReadOnlyList<Term> ReadAll(ContentContext context, IReadOnlyList<Unit> units)
    {
        if (!context.Exists(File))
            return [];
        return
        [
            .. SheetEntry.Read(context, File).Inside.Select(term => new Term(
                term,
                [.. term.Entries("units").SelectMany(line => Unit.Find(context, units, line))],
                term.List("without"))),
        ];
    }
}
