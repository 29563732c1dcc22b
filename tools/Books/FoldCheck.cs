using System;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Checks that the fold between the pages of a book runs through no face.</summary>
internal static class FoldCheck
{
    /// <summary>The least distance of a head from the fold, as a share of the head's width.</summary>
    private const float MinDistance = 0.06f;

    /// <exception cref="FormatException">A head is too near to the fold.</exception>
    public static void Run(BookFile book, BookPropCatalog props)
    {
        // A divided spread has a gap between its pictures instead.
        foreach (var (number, spread) in book.Spreads.Index().Where(static spread => !spread.Item.IsDivided))
        {
            if (BookLayout.Of(props, spread).Find(static thing => thing.HasFace && IsInFold(thing)) is { } thing)
                throw new FormatException($"the fold of spread {number + 1} runs through the face of {thing.Look.Name}; state another place, as in \"at 60\"");
        }
    }

    private static bool IsInFold(BookThing thing)
    {
        const float Fold = BookLayout.Width / 2f;
        var head = thing.Head;
        var margin = MinDistance * head.Width;
        return head.Left - margin < Fold && head.Right + margin > Fold;
    }
}
