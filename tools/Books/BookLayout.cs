using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the position and size of everything on a spread. All lengths are in pixels, from the upper left.</summary>
internal static class BookLayout
{
    public const int Width = 1152;
    public const int Height = 576;

    /// <summary>The width of the gap between the pictures of a divided spread.</summary>
    public const int Gap = 16;

    // The heights of the ground on which things usually stand, and of that near the horizon.
    public const float Ground = 512;
    public const float Horizon = 396;

    /// <summary>Large things stand behind the others, a little nearer to the horizon.</summary>
    public const float LargeThingOffset = 34;

    /// <summary>The distance of people from the front of the counter behind which they stand.</summary>
    public const float CounterDepth = 50;

    /// <summary>The free space at the edges of a page.</summary>
    public const float Margin = 20;

    /// <summary>The height by which the picture of a spread is shorter if a page has answers, which need the room.</summary>
    private const int AnswerRoom = 52;

    /// <summary>The height of the visible part of a spread's picture.</summary>
    public static int HeightOf(BookSpread spread) => Height - (spread.Pages.Exists(static page => page.Answers.Length > 0) ? AnswerRoom : 0);

    /// <summary>The things of a spread, ordered from back to front.</summary>
    public static List<BookThing> Of(BookPropCatalog props, BookSpread spread)
    {
        var scene = new BookScene();
        var whole = spread.Pages.Count == 0 ? PageArea.OfCover() : PageArea.OfSpread();
        new ItemPlacer(props, spread, whole, scene).Place(spread.Items);
        var pages = spread.Pages.Select((_, number) => PageArea.OfPage(number, spread.IsDivided)).ToList();
        foreach (var page in pages)
            new ItemPlacer(props, spread, page, scene).Place(spread.Pages[page.Number].Items);

        // One foreground is enough for a spread.
        var pictures = spread.IsDivided ? pages : [whole];
        var foreground = pictures.Select(picture => BookForeground.Of(props.StageOf(spread.BackdropOf(picture.PictureNumber)), picture, scene.Things))
            .FirstOrDefault(static thing => thing != null);
        if (foreground != null)
            scene.Things.Add(foreground);
        scene.Things.AddRange(pictures.SelectMany(FlowersOf).ToList());

        new WatcherTurning(props, spread, scene).Apply();
        List<BookThing> things = [.. scene.Things.OrderBy(static thing => thing.Depth)];
        OpenMouths(props, spread, things);
        return things;

        List<BookThing> FlowersOf(PageArea picture)
        {
            var zoom = picture.IsCover ? 1 : BookSizes.Of(props, spread, picture.PictureNumber).Zoom;
            var area = new SKRect(picture.Left, 0, picture.Right, HeightOf(spread));
            return BackdropFlowers.Of(props.ReadBackdrop(spread.BackdropOf(picture.PictureNumber)), picture, area, zoom, props, scene.Things);
        }
    }

    /// <summary>The area that an enlarged backdrop covers.</summary>
    /// <param name="width">The width of the backdrop before it is enlarged.</param>
    /// <param name="middle">The middle of the picture, which stays in its place.</param>
    public static SKRect BackdropArea(float width, float middle, float zoom) =>
        new(middle * (1 - zoom), Ground * (1 - zoom), middle + (width - middle) * zoom, Ground + (Height - Ground) * zoom);

    /// <summary>The side on which a thing has more room: 1 for the right, -1 for the left.</summary>
    public static int TowardsMiddle(BookThing thing) => TowardsMiddle(thing.Page, thing.Feet.X);

    /// <inheritdoc cref="TowardsMiddle(BookThing)"/>
    /// <param name="page">The page to which the thing belongs: 0 or 1, or -1 for the whole spread.</param>
    /// <param name="x">The distance of the thing's middle from the left edge of the spread.</param>
    public static int TowardsMiddle(int page, float x)
    {
        // Rounding can place a thing in the middle of a page slightly to the right.
        const float Tolerance = 1;
        var isRightOfMiddle = page < 0 ? x > Width / 2f : x % (Width / 2f) > Width / 4f + Tolerance;
        return isRightOfMiddle ? -1 : 1;
    }

    /// <summary>Opens the mouths of everybody who speaks in a bubble or in the text.</summary>
    private static void OpenMouths(BookPropCatalog props, BookSpread spread, List<BookThing> things)
    {
        var finder = new BookSpeakers(props);
        foreach (var (side, page) in spread.Pages.Index())
        {
            var speakers = page.Bubbles.Select(bubble => finder.Find(bubble, things, side)).OfType<BookThing>()
                .Concat(BookSpeakers.InText(page, side, things));
            foreach (var speaker in speakers.Distinct().ToList())
                things[things.IndexOf(speaker)] = speaker with { Look = props.Speaking(speaker.Look), NextLook = props.Speaking(speaker.NextLook) };
        }
    }
}
