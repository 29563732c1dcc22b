using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Two facing pages of a book, with one picture across both or one for each page; or the cover, which has no pages.</summary>
/// <param name="Backdrops">The background of the whole spread, or that of each page.</param>
/// <param name="Items">The items that belong to neither page alone.</param>
public sealed record BookSpread(string[] Backdrops, BookItem[] Items)
{
    public List<BookPage> Pages { get; } = [];

    /// <summary>Whether each page has a picture of its own, because the book names a background for each, or because the same item is on both pages.</summary>
    public bool IsDivided => Backdrops.Length > 1 || (Pages.Count == 2 && (IsRepeated(Pages[0], Pages[1]) || IsRepeated(Pages[1], Pages[0])));

    public string BackdropOf(int page) => Backdrops[page < Backdrops.Length ? page : 0];

    /// <summary>Whether an item of a page is also on the other page, or in somebody's hands there.</summary>
    private static bool IsRepeated(BookPage page, BookPage other) =>
        page.SingleItems.Intersect(other.SingleItems.Concat(other.Items.Select(static item => item.Held).OfType<string>())).Any();
}
