using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds the speakers of bubbles among the people and things of a spread.</summary>
internal sealed class BookSpeakers(BookPropCatalog props)
{
    /// <summary>Finds who speaks on a page. The voices of animals have the animals' names, and the children share those of a girl and a boy.</summary>
    /// <returns>The speaker, or null if nobody on the page has the voice and the bubble names no other speaker.</returns>
    public BookThing? Find(BookBubble bubble, IEnumerable<BookThing> things, int side)
    {
        var name = bubble.Owner ?? bubble.Speaker;
        return things.FirstOrDefault(thing => IsOnPage(thing, side) && (IsCalled(thing, name) || (bubble.Owner == null && IsChildWithVoice(thing, name))));
    }

    /// <summary>Whether the text of a page says that somebody speaks, as in "I can swim!" said Fox, or that all do, as in "Hello!" they said.</summary>
    public static bool IsSaid(BookPage page, BookThing thing) =>
        page.Lines.Any(line => Regex.IsMatch(line, $@"\b((says|said|asks|asked) {thing.Look.Name}|they (say|said|ask|asked))\b"));

    public static bool IsOnPage(BookThing thing, int side) => thing.Page == side || thing.Page < 0;

    public static bool IsCalled(BookThing thing, string name) =>
        thing.Look.Part == BookLookPart.Whole && thing.Look.Name.Equals(name, StringComparison.OrdinalIgnoreCase);

    private bool IsChildWithVoice(BookThing thing, string voice)
    {
        var name = thing.Look.Name;
        return thing.Look.Part == BookLookPart.Whole && props.IsPerson(name) && !props.IsAdult(name) && voice == (props.IsGirl(name) ? "girl" : "boy");
    }
}
