using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds the speakers of bubbles and of page texts among the people and things of a spread.</summary>
internal sealed class BookSpeakers(BookPropCatalog props)
{
    private static readonly Regex Saying = new(@"\bthey (?:say|said|ask|asked)\b|\b(?:says?|said|asks?|asked) (?<speaker>[\w ]+)");

    /// <summary>Finds who speaks on a page. The voices of animals have the animals' names, and the children share those of a girl and a boy.</summary>
    /// <returns>The speaker. Null if the one whom the bubble names is not on the page, or if it names nobody and nobody there has its voice.</returns>
    public BookThing? Find(BookBubble bubble, IEnumerable<BookThing> things, int side)
    {
        var name = bubble.Owner ?? bubble.Speaker;
        return things.FirstOrDefault(thing => IsOnPage(thing, side) && (IsCalled(thing, name) || (bubble.Owner == null && IsChildWithVoice(thing, name))));
    }

    /// <summary>Finds who speaks in the text of a page: whoever it names, as in "I can swim!" said Fox.</summary>
    /// <remarks>If it names nobody, the only one on the page speaks. Those who belong to the whole spread are left out.</remarks>
    /// <param name="things">Everything in the picture.</param>
    public static IReadOnlyList<BookThing> InText(BookPage page, int side, IEnumerable<BookThing> things)
    {
        var candidates = things.Where(thing => thing.Page == side && thing.HasFace && thing.Look.Style == BookLookStyle.Whole).ToList();
        var text = string.Join(' ', page.Lines);
        if (Saying.IsMatch(text))
            return candidates.FindAll(thing => IsSaidBy(text, thing));
        return text.Contains('"') && candidates.Count == 1 ? candidates : [];
    }

    public static bool IsOnPage(BookThing thing, int side) => thing.Page == side || thing.Page < 0;

    public static bool IsCalled(BookThing thing, string name) =>
        thing.Look.Style == BookLookStyle.Whole && thing.Look.Name.Equals(name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether somebody speaks, alone or with all others, as in "Hello!" they said. An adjective may stand before the name.</summary>
    private static bool IsSaidBy(string text, BookThing thing)
    {
        var name = new Regex($@"^(the |an? )?(\w+ )?({string.Join('|', BookGaze.WordsFor(thing.Look.Name))})\b", RegexOptions.IgnoreCase);
        return Saying.Matches(text).Any(match => !match.Groups["speaker"].Success || name.IsMatch(match.Groups["speaker"].Value));
    }

    private bool IsChildWithVoice(BookThing thing, string voice)
    {
        var name = thing.Look.Name;
        return thing.Look.Style == BookLookStyle.Whole && props.IsPerson(name) && !props.IsAdult(name) && voice == (props.IsGirl(name) ? "girl" : "boy");
    }
}
