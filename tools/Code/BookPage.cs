using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>One page of a book: the items in its half of the picture, its text, and everything that the reader can tap.</summary>
public sealed class BookPage(BookItem[] items, string[] lines)
{
    public BookItem[] Items { get; } = items;

    /// <summary>The lines of the text, with British and American wordings as <see cref="Wording"/> reads them.</summary>
    public string[] Lines { get; } = lines;

    /// <summary>The text for beginners; empty if there is none.</summary>
    public string[] SimpleLines { get; set; } = [];

    /// <summary>The pictures to choose from, the right one first.</summary>
    public string[] Answers { get; set; } = [];

    /// <summary>Whether every answer is right.</summary>
    public bool AnyAnswer { get; set; }

    public List<BookBubble> Bubbles { get; } = [];

    public List<BookRegion> Regions { get; } = [];

    /// <summary>The names of all items that the page shows once, and of the things that they are in, on, under or behind.</summary>
    public IEnumerable<string> SingleItems =>
        Items.Where(static item => item.Count == 1).SelectMany(static item => item.Base == null ? [item.Name] : new[] { item.Name, item.Base });
}
