using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Everything that has been placed on a spread so far.</summary>
internal sealed class BookScene
{
    /// <summary>All that is painted, in the order in which it was added.</summary>
    public List<BookThing> Things { get; } = [];

    /// <summary>The placed items with the things that are painted for them. An item that stands for several things appears several times.</summary>
    public List<(BookItem Item, BookThing Thing)> Placed { get; } = [];

    public void Add(BookItem item, BookThing thing)
    {
        Things.Add(thing);
        Placed.Add((item, thing));
    }
}
