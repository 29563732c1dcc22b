using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Two facing pages of a book: one picture across both, or one for each page.</summary>
/// <param name="Backdrops">One for the whole spread, or one for each page.</param>
/// <param name="Items">What belongs to neither page alone.</param>
public sealed record BookSpread(string[] Backdrops, BookItem[] Items)
{
    public List<BookPage> Pages { get; } = [];

    /// <summary>Whether each page has a picture of its own, with a gap between: nobody and nothing is in one picture twice.</summary>
    public bool IsDivided => Backdrops.Length > 1 || (Pages.Count == 2 && Pages[0].SingleItems.Intersect(Pages[1].SingleItems).Any());

    public string BackdropOf(int page) => Backdrops[page < Backdrops.Length ? page : 0];
}
