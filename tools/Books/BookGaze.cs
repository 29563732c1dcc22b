using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds out from the text of a page at whom or what each person and animal looks, where the author of the book does not say it.</summary>
/// <param name="placed">Everybody and everything on the spread, before they turn to each other.</param>
internal sealed class BookGaze(BookPropCatalog props, BookSpread spread, IReadOnlyList<(BookItem Item, BookThing Thing)> placed)
{
    /// <summary>The word for somebody who looks at the reader although the text names something else.</summary>
    public const string Reader = "Reader";

    private const RegexOptions AnyCase = RegexOptions.IgnoreCase;

    /// <summary>Whoever is spoken to, as in "Good night, cow!".</summary>
    private static readonly Regex Address = new(@"(?:,|\b(?:hello|hi|goodbye|thank you)) (?<name>\w+)(?= ?[!?.,""])", AnyCase);

    /// <summary>The words for whatever somebody looks at or listens to, up to the end of the sentence.</summary>
    private static readonly Regex Look =
        new(@"\b(?:look(?:s|ed|ing)?|sees?|saw|watch(?:es|ed|ing)?|hears?|heard|finds?|found|here comes?)\b(?<name>[^.!?]*)", AnyCase);

    /// <summary>Words by which the text speaks to the reader, often as somebody in the picture.</summary>
    private static readonly Regex ToReader = new(@"\b(?:I|I'm|my|me|we|our|you|your|hello|hi|goodbye)\b", AnyCase);

    /// <summary>Words for things that have another name in books.</summary>
    private static readonly Dictionary<string, string[]> OtherWords = new()
    {
        ["Man"] = ["man", "driver", "cook"],
        ["Mother"] = ["mum", "mother"],
        ["Father"] = ["dad", "father"],
        ["Bicycle"] = ["bike", "bicycle"],
        ["Duckling"] = ["duck", "duckling"],
        ["KiteOnString"] = ["kite"],
        ["Notes"] = ["music", "song"],
        ["Television"] = ["tv", "television"],
    };

    private readonly BookSpeakers _speakers = new(props);

    /// <summary>The person or thing at which somebody looks because of the text; null if the text does not tell.</summary>
    public BookThing? TargetOf(BookItem item, BookThing watcher)
    {
        if (!IsFree(item) || watcher.Page < 0 || spread.Pages.Count == 0)
            return null;
        var page = spread.Pages[watcher.Page];
        var text = string.Join(' ', page.Lines.Concat(page.Bubbles.Select(static bubble => bubble.Words)).Select(Wording.British));
        var others = placed.Where(other => IsOther(other, item, watcher)).ToList();
        return Named(Address, text, others) ?? Named(Look, text, others) ?? InConversation(page, watcher, others) ?? Mentioned(page, text, others);
    }

    /// <summary>Whether somebody may turn to others, and is not asleep, on the way or busy.</summary>
    private bool IsFree(BookItem item) =>
        item is { Facing: 0, Count: 1, Thought: null, Motion: not (BookMotion.Enter or BookMotion.Leave or BookMotion.Fly) }
        && (item.Pose == null ? props[item.Name] is { Facing: not 0, IsVehicle: false } : BookPoses.IsFreeToLook(item.Pose));

    /// <summary>
    /// Whether somebody can look at another thing: it is in the same picture and at the right height, and neither is in, on, under or behind the other.
    /// </summary>
    private bool IsOther((BookItem Item, BookThing Thing) other, BookItem item, BookThing watcher) =>
        other.Item != item && other.Item.Name != item.Base && other.Item.Base != item.Name
        && (!spread.IsDivided || other.Thing.Page == watcher.Page) && IsWhereLooked(item.Pose, watcher, other.Thing);

    /// <summary>Whether a thing is high or low enough for somebody who looks or points up or down.</summary>
    private static bool IsWhereLooked(string? pose, BookThing watcher, BookThing thing)
    {
        if (BookPoses.LooksUp(pose))
            return thing.Top < watcher.Top;
        return !BookPoses.LooksAtThing(pose) || thing.Top > watcher.Top;
    }

    private static BookThing? Named(Regex pattern, string text, List<(BookItem Item, BookThing Thing)> others) =>
        pattern.Matches(text).Select(match => FirstIn(match.Groups["name"].Value, others)).FirstOrDefault(static thing => thing != null);

    /// <summary>The partner of somebody who talks, or listens to somebody else.</summary>
    private BookThing? InConversation(BookPage page, BookThing watcher, List<(BookItem Item, BookThing Thing)> others)
    {
        var speakers = page.Bubbles.Select(bubble => _speakers.Find(bubble, placed.Select(static one => one.Thing), watcher.Page))
            .Concat(BookSpeakers.InText(page, watcher.Page, placed.Select(static one => one.Thing)))
            .OfType<BookThing>().ToList();
        if (speakers.Count == 0)
            return null;
        var partners = others.Select(static other => other.Thing).Where(static thing => thing.HasFace);
        if (!speakers.Contains(watcher))
            partners = partners.Where(speakers.Contains);
        return partners.OrderByDescending(thing => thing.Page == watcher.Page).ThenBy(thing => Vector2.Distance(thing.Feet, watcher.Feet)).FirstOrDefault();
    }

    /// <summary>The first person or animal that the text names or, without one, the first thing. A text that speaks to the reader tells nothing.</summary>
    private static BookThing? Mentioned(BookPage page, string text, List<(BookItem Item, BookThing Thing)> others) =>
        page.Lines.Any(line => ToReader.IsMatch(line)) ? null : FirstIn(text, others.FindAll(static other => other.Thing.HasFace)) ?? FirstIn(text, others);

    private static BookThing? FirstIn(string text, List<(BookItem Item, BookThing Thing)> others)
    {
        var words = Regex.Matches(text.ToLowerInvariant(), @"\w+").Select(static match => match.Value);
        return words.Select(word => others.Find(other => IsCalled(other.Item, word)).Thing).FirstOrDefault(static thing => thing != null);
    }

    /// <summary>Whether a word means an item or what it holds.</summary>
    private static bool IsCalled(BookItem item, string word) => WordsFor(item.Name).Concat(item.Held == null ? [] : WordsFor(item.Held))
        .Any(name => word == name || word == name + "s" || word == name + "es");

    /// <summary>The words that mean a person or thing. Of names such as CrackedEgg, the last part counts.</summary>
    public static string[] WordsFor(string name) => OtherWords.GetValueOrDefault(name) ?? [Regex.Match(name, "[A-Z][a-z]*$").Value.ToLowerInvariant()];
}
