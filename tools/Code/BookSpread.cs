using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Two facing pages of a book: one picture across both, or one for each page.</summary>
/// <param name="Backdrops">The background of the whole spread, or that of each page.</param>
/// <param name="Items">The items that belong to neither page alone.</param>
public sealed record BookSpread(string[] Backdrops, BookItem[] Items)
{
    public List<BookPage> Pages { get; } = [];

    /// <summary>Whether each page has a picture of its own, because the backgrounds differ or the same item is on both pages.</summary>
    public bool IsDivided => Backdrops.Length > 1 || (Pages.Count == 2 && Pages[0].SingleItems.Intersect(Pages[1].SingleItems).Any());

    public string BackdropOf(int page) => Backdrops[page < Backdrops.Length ? page : 0];
}
