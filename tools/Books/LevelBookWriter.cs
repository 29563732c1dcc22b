using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using GameEngine;
using Tech.General;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Writes the data assets of a level book.</summary>
internal sealed class LevelBookWriter(BookFile book, BookProps props)
{
    // A bubble above somebody's head, in percent of the spread.
    private const float BubbleWidth = 25;
    private const float BubbleHeight = 17;
    private const float HighestBubble = 98;

    /// <summary>Of the picture and the texts below it, in the measure of <see cref="BookLayout.Width"/>.</summary>
    private const float SpreadHeight = 784;

    // The visible part of a thing's square picture that a region covers.
    private const float ThingWidth = 0.84f;
    private const float ThingHeight = 0.88f;
    private const float FigureWidth = 0.48f;
    private const float FigureHeight = 0.68f;

    /// <summary>What a found thing gives off.</summary>
    private const string FoundEffect = "Activities/Storybook2/Found";

    public IEnumerable<(string File, object Source)> Sources() => BookPaths.Cultures.SelectMany(OfCulture);

    private IEnumerable<(string File, object Source)> OfCulture(string culture)
    {
        var folder = "assets/" + BookPaths.FolderOf(book, culture);
        var simplerFolder = "assets/" + BookPaths.FolderOf(book, culture, isSimpler: true);
        var data = new { type = "BookData", title = book.Title, spreadCount = book.Spreads.Count, titleAudio = BookPaths.PartsOf(book) + "Title" };
        yield return (folder + "BookData.asset.json", data);
        foreach (var (number, spread) in book.Spreads.Index())
        {
            var name = $"Spread{number + 1}/";
            foreach (var (side, page) in spread.Pages.Index())
            {
                var file = $"{name}{(side == 0 ? "LeftPage" : "RightPage")}.asset.json";
                var pageNumber = 2 * number + side;
                yield return (folder + file, Page(page.Lines, line => BookPaths.Line(book, pageNumber, line), culture));
                if (!book.HasSimplePages)
                    continue;
                yield return (simplerFolder + file, page.SimpleLines.Length > 0
                    ? Page(page.SimpleLines, line => BookPaths.SimpleLine(book, pageNumber, line), culture)
                    : Page(page.Lines, line => BookPaths.Line(book, pageNumber, line), culture));
            }

            yield return ($"{folder}{name}SpreadData.asset.json", Overlay(spread, number, culture));
        }
    }

    private static object Page(string[] lines, Func<int, string> clipOf, string culture)
    {
        var page = new PageData
        {
            Text = [.. lines.Select(line => Wording.In(culture, line))],
            Clips = [.. new AudioClip?[lines.Length]],
            ClipsIndex = [.. Enumerable.Range(0, lines.Length)],
            AudioClipDelays = [.. new int[lines.Length]],
        };
        page.Repair();
        return new
        {
            type = nameof(PageData),
            text = page.Text,
            clips = lines.Select((text, line) => BookPaths.Clip(clipOf(line), text, culture)),
            clipsIndex = page.ClipsIndex,
            audioClipDelays = page.AudioClipDelays,
        };
    }

    private Dictionary<string, object> Overlay(BookSpread spread, int number, string culture)
    {
        var things = BookLayout.Of(props, spread);
        var bubbles = spread.Pages.SelectMany((page, side) => page.Bubbles.Select((bubble, index) =>
            Bubble(bubble, things, side, BookPaths.Clip(BookPaths.Bubble(book, 2 * number + side, index), bubble.Words, culture), culture)));
        var overlay = new Dictionary<string, object> { ["type"] = "SpreadData", ["speechBubbles"] = bubbles };
        var regions = spread.Pages.SelectMany((page, side) => page.Regions.Select((region, index) =>
            Region(region, things, side, ClipOf(region, 2 * number + side, index, culture)))).ToList();
        if (regions.Count > 0)
            overlay["interactables"] = regions;
        return overlay;
    }

    private string ClipOf(BookRegion region, int page, int index, string culture) => region.Words == null
        ? $"{BookFile.NarratorFolder}/Localised/{culture}/{AssetHelper.SanitizeMemberName(region.Name)}"
        : BookPaths.Clip(BookPaths.Region(book, page, index), region.Words, culture);

    private static object Bubble(BookBubble bubble, List<BookThing> things, int side, string clip, string culture)
    {
        var (place, direction) = bubble.Place != null ? (bubble.Place, bubble.Direction ?? "UpperRight") : AboveSpeaker(bubble, things, side);
        return new
        {
            anchorMin = new[] { place.Left / 100, place.Bottom / 100 },
            anchorMax = new[] { place.Right / 100, place.Top / 100 },
            direction,
            text = Wording.In(culture, bubble.Words),
            audioClips = new[] { clip },
        };
    }

    private static object Region(BookRegion region, List<BookThing> things, int side, string clip)
    {
        var place = region.Place ?? PlaceOf(ThingCalled(region.Name, things, side));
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
        var key = name.Replace(" ", "");
        return things.Find(thing => (thing.Page == side || thing.Page < 0) && thing.Look.Name.Equals(key, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"the region \"{name}\" needs a place, since no such thing is on its page");
    }

    private static BookPlace PlaceOf(BookThing thing)
    {
        var isFigure = thing.Look.Pose != null;
        var halfWidth = thing.Size * (isFigure ? FigureWidth : ThingWidth) / 2;
        var height = thing.Size * (isFigure ? FigureHeight : ThingHeight);
        return new BookPlace(
            PercentOfWidth(thing.Feet.X - halfWidth),
            PercentAbove(thing.Feet.Y),
            PercentOfWidth(thing.Feet.X + halfWidth),
            PercentAbove(thing.Feet.Y - height));
    }

    private static float PercentOfWidth(float x) => Math.Clamp(x / BookLayout.Width * 100, 0, 100);

    private static float PercentAbove(float y) => Math.Clamp((1 - y / SpreadHeight) * 100, 0, 100);

    /// <summary>The tail is a quarter in from the end that is nearer to the speaker.</summary>
    private static (BookPlace Place, string Direction) AboveSpeaker(BookBubble bubble, List<BookThing> things, int side)
    {
        var own = things.Where(thing => thing.Page == side || thing.Page < 0).ToList();
        // Animals have voices of their own name; children share those of a girl and a boy.
        var speaker = own.Find(thing => thing.Look.Name.Equals(bubble.Speaker, StringComparison.OrdinalIgnoreCase))
            ?? own.Find(static thing => thing.Look.Pose != null) ?? own.FirstOrDefault()
            ?? throw new FormatException($"nobody is there to say \"{bubble.Words}\"");
        var x = speaker.Feet.X / BookLayout.Width * 100;
        var leansLeft = x + BubbleWidth * 0.75f > side * 50 + 49;
        var left = Math.Clamp(leansLeft ? x - BubbleWidth * 0.75f : x - BubbleWidth * 0.25f, 1, 99 - BubbleWidth);
        return (new BookPlace(left, HighestBubble - BubbleHeight, left + BubbleWidth, HighestBubble), leansLeft ? "UpperLeft" : "UpperRight");
    }
}
