using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>A term of the school year.</summary>
/// <param name="Sheet">The entry that describes it.</param>
/// <param name="Units">The unit of each week, in order.</param>
/// <param name="Without">The names of the activities that its lessons leave out wherever their plans offer another one.</param>
internal sealed record Term(SheetEntry Sheet, IReadOnlyList<Unit> Units, IReadOnlyCollection<string> Without)
{
    public const string File = LessonBuilder.Folder + "terms.txt";

    public static IReadOnlyList<Term> ReadAll(ContentContext context, IReadOnlyList<Unit> units)
    {
        if (!context.Exists(File))
            return [];
        return
        [
            .. context.ReadSheet(File).Inside.Select(term => new Term(
                term,
                [.. term.Entries("units").SelectMany(line => Unit.Find(context, units, line))],
                term.List("without"))),
        ];
    }
}
