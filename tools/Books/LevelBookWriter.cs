/*
 * Turns one book into pairs of asset path and plain object, ready to be written out, for each
 * culture. For each culture the book's own data comes first, then for each spread its two pages,
 * each with a simpler variant if the book has them, and last the overlay of bubbles and tappable
 * regions. The overlay rests on the laid-out things of the spread: bubbles are tied to their
 * speaker's head, and regions without a stated place take the area of the thing they name. Text
 * that cannot be matched to the picture ends the run with a FormatException.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using Tech.General;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Generates the data assets of a level book for each teaching culture.</summary>
internal sealed class LevelBookWriter(BookFile book, BookPropCatalog props)
{
    // The area of a region, as shares of the thing's square picture.
    private const float ThingWidth = 0.84f;
    private const float ThingHeight = 0.88f;
    /// <summary>
    /// Figures get a narrower and lower area than other things of the same size: at size 100, 48 by
    /// 68 pixels instead of 84 by 88.
    /// </summary>
    private const float FigureWidth = 0.48f;
    private const float FigureHeight = 0.68f;

    /// <summary>The greatest distance in pixels of the end of a bubble's tail from the speaker's head.</summary>
    private const float MaxTailDistance = 60;

    /// <summary>The particle effect that a tapped region shows.</summary>
    private const string FoundEffect = "Activities/Storybook2/Found";

    private readonly BookSpeakers _speakers = new(props);

    /// <summary>
    /// The sequence is lazy, so a FormatException for a misplaced bubble or region appears only
    /// while the caller enumerates it, after earlier assets have already been handed out.
    /// </summary>
    public IEnumerable<(string File, object Source)> Sources() => Cultures.All.SelectMany(SourcesIn);

    /// <summary>The place of a bubble, and the corner to which it extends from its tail.</summary>
    /// <exception cref="FormatException">The speaker is not on the page, or the tail ends too far from the speaker's head.</exception>
    public (BookPlace Place, string Direction) PlaceOf(BookBubble bubble, BookBubbleLayout layout, IReadOnlyList<BookThing> things, int side)
    {
        // The speaker is needed even if the author states the bubble's place, because the tail is
        // measured against it below.
        var speaker = _speakers.Find(bubble, things, side) ?? throw new FormatException(
            $"\"{bubble.Owner ?? bubble.Speaker}\" is not on the page to say \"{bubble.Words}\". "
            + $"Add the speaker, or name another one, as in \"{bubble.Speaker} at Mouse: ...\"");
        // A stated place wins over the calculated one, and extends to the upper right from its
        // tail unless a direction is stated too.
        var (place, direction) = bubble.Place != null ? (bubble.Place, bubble.Direction ?? "UpperRight") : layout.PlaceOf(bubble, speaker, side);
        // Stated and calculated places are both checked. A distance of exactly 60 pixels still
        // passes.
        var distance = BookBubbleLayout.TailDistance(place, direction, speaker);
        if (distance > MaxTailDistance)
            throw new FormatException($"the tail of \"{bubble.Words}\" ends {distance:0} pixels from the speaker's head; state another place");
        return (place, direction);
    }

    private IEnumerable<(string File, object Source)> SourcesIn(string culture)
    {
        var folder = "assets/" + BookPaths.FolderOf(book, culture);
        var simplerFolder = "assets/" + BookPaths.FolderOf(book, culture, isSimpler: true);
        var titleAudio = BookPaths.Clip(BookPaths.PartsOf(book) + "Title", culture);
        var bookData = new { type = nameof(BookData), title = book.Title, spreadCount = book.Spreads.Count, titleAudio };
        yield return (folder + "BookData.asset.json", bookData);
        foreach (var (number, spread) in book.Spreads.Index())
        {
            // Folders count spreads from 1, while the page numbers in clip paths count from 0.
            var name = $"Spread{number + 1}/";
            foreach (var (side, page) in spread.Pages.Index())
            {
                var file = $"{name}{(side == 0 ? "LeftPage" : "RightPage")}.asset.json";
                // The right page of the second spread, for example, has number 2 * 1 + 1 = 3. The
                // variable belongs to this round of the loop, so the lambdas below keep the right
                // number even though the page's clips are evaluated later.
                var pageNumber = 2 * number + side;
                var data = Page(page.Lines, line => BookPaths.Line(book, pageNumber, line), culture);
                yield return (folder + file, data);
                if (!book.HasSimplePages)
                    continue;
                // A page without simpler lines reuses the ordinary data, including its recordings,
                // so the simpler folder has no gaps.
                var simplerData = page.SimpleLines.Length > 0 ? Page(page.SimpleLines, line => BookPaths.SimpleLine(book, pageNumber, line), culture) : data;
                yield return (simplerFolder + file, simplerData);
            }

            // Overlays, like the book data, go only to the ordinary folder.
            yield return ($"{folder}{name}SpreadData.asset.json", Overlay(spread, number, culture));
        }
    }

    /// <summary>The data of one page.</summary>
    /// <param name="clipOf">Returns the path of the recording of a line.</param>
    private static object Page(string[] lines, Func<int, string> clipOf, string culture) => new
    {
        type = nameof(PageData),
        text = lines.Select(line => BookText.Printed(culture, line)),
        clips = lines.Select((_, line) => BookPaths.Clip(clipOf(line), culture)),
        clipsIndex = Enumerable.Range(0, lines.Length),
        audioClipDelays = new int[lines.Length],
    };

    /// <summary>The speech bubbles and regions of a spread.</summary>
    private Dictionary<string, object> Overlay(BookSpread spread, int number, string culture)
    {
        // Bubbles and regions share this one layout, which holds the things of both pages; the
        // side picks out those of a page.
        var things = BookLayout.Of(props, spread);
        var bubbleLayout = new BookBubbleLayout(spread, things);
        // The index starts again at 0 on each page, so a clip is identified by page number and
        // index together. The list is built at once, so errors arise here and not when the object
        // is written.
        var bubbles = spread.Pages.SelectMany((page, side) => page.Bubbles.Select((bubble, index) =>
            Bubble(bubble, bubbleLayout, things, side, ClipOf(bubble, 2 * number + side, index, culture), culture))).ToList();
        var overlay = new Dictionary<string, object> { ["type"] = nameof(SpreadData), ["speechBubbles"] = bubbles };
        var regions = spread.Pages.SelectMany((page, side) => page.Regions.Select((region, index) =>
            Region(region, things, side, ClipOf(region, 2 * number + side, index, culture)))).ToList();
        // The key is left out if the spread has no regions, whereas the bubbles are written even
        // if there are none.
        if (regions.Count > 0)
            overlay["interactables"] = regions;
        return overlay;
    }

    private string ClipOf(BookBubble bubble, int page, int index, string culture) =>
        BookPaths.Clip(BookPaths.Bubble(book, page, index), culture);

    /// <summary>
    /// A region without words of its own plays a recording found by its name and culture alone, so
    /// regions of the same name share it across pages and books.
    /// </summary>
    private string ClipOf(BookRegion region, int page, int index, string culture) => region.Words == null
        ? $"{BookFile.NarratorFolder}/Localised/{culture}/{AssetHelper.SanitizeMemberName(region.Name)}"
        : BookPaths.Clip(BookPaths.Region(book, page, index), culture);

    private object Bubble(BookBubble bubble, BookBubbleLayout bubbleLayout, List<BookThing> things, int side, string clip, string culture)
    {
        var (place, direction) = PlaceOf(bubble, bubbleLayout, things, side);
        return new
        {
            anchorMin = new[] { place.Left / 100, place.Bottom / 100 },
            anchorMax = new[] { place.Right / 100, place.Top / 100 },
            direction,
            text = BookText.Printed(culture, bubble.Words),
            audioClips = new[] { clip },
        };
    }

    private static object Region(BookRegion region, List<BookThing> things, int side, string clip)
    {
        // The thing is looked up only if no place is stated, so a region with a place may have a
        // name that matches nothing in the picture.
        var place = region.Place ?? AreaOf(ThingCalled(region.Name, things, side));
        return new
        {
            name = region.Name,
            anchorMin = new[] { place.Left / 100, place.Bottom / 100 },
            anchorMax = new[] { place.Right / 100, place.Top / 100 },
            audioClip = clip,
            specialFX = FoundEffect,
        };
    }

    private static BookThing ThingCalled(string name, List<BookThing> things, int side)
    {
        // Spaces are dropped before the comparison, so "red ball" is sought as "redball". If
        // several things match, the first in the layout's order is taken.
        var key = name.Replace(" ", "");
        return things.Find(thing => BookSpeakers.IsOnPage(thing, side) && BookSpeakers.IsCalled(thing, key))
            ?? throw new FormatException($"the region \"{name}\" needs a place, since no such thing is on its page");
    }

    /// <summary>The area that a thing covers, in percent of the spread.</summary>
    private static BookPlace AreaOf(BookThing thing)
    {
        var isFigure = thing.Look.Pose != null;
        var halfWidth = thing.Size * (isFigure ? FigureWidth : ThingWidth) / 2;
        var height = thing.Size * (isFigure ? FigureHeight : ThingHeight);
        // Things near the viewer have their feet below the picture, so the lower edge stops at the
        // picture's end. The upper edge is still measured from the real feet: a thing 440 pixels
        // high with feet 60 pixels below the picture gets a region of 380.
        return new BookPlace(
            BookBubbleLayout.PercentOfWidth(thing.Feet.X - halfWidth),
            BookBubbleLayout.PercentOfHeight(MathF.Min(thing.Feet.Y, BookLayout.Height)),
            BookBubbleLayout.PercentOfWidth(thing.Feet.X + halfWidth),
            BookBubbleLayout.PercentOfHeight(thing.Feet.Y - height));
    }
}
