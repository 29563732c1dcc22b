using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Turns the flowers of a backdrop into separate things, and leaves out those that another thing would cover, even if only partly.</summary>
internal static partial class BackdropFlowers
{
    // The width of the vector pictures of backdrops, and the height of a flower in them.
    private const float BackdropWidth = 840;
    private const float FlowerHeight = 30;

    /// <summary>The width of a flower, as a share of its height.</summary>
    private const float FlowerWidth = 0.64f;

    // The widths that people with their arms, and animals with their tails, may cover, as shares of their heights.
    private const float PersonWidth = 0.9f;
    private const float AnimalWidth = 1.5f;

    // The free space beside a flower, and above and below it, in pixels. It also keeps flowers off shadows.
    private const float SideMargin = 8;
    private const float VerticalMargin = 24;

    /// <summary>The vector picture of a backdrop without its flowers.</summary>
    public static string Without(string backdrop) => Flower().Replace(backdrop, "");

    /// <summary>The flowers that stand free in a picture.</summary>
    /// <param name="backdrop">The vector picture of the backdrop.</param>
    /// <param name="visible">The visible part of the picture.</param>
    /// <param name="things">Everything on the spread.</param>
    public static List<BookThing> Of(string backdrop, PageArea page, SKRect visible, float zoom, BookPropCatalog props, IEnumerable<BookThing> things)
    {
        var covered = things.Where(thing => page.Number < 0 || thing.Page == page.Number).Select(thing => CoveredArea(thing, props)).ToList();
        var area = BookLayout.BackdropArea(BookLayout.Width, visible.MidX, zoom);
        var scale = area.Width / BackdropWidth;
        var flowers = new List<BookThing>();
        foreach (var match in Flower().Matches(backdrop).Cast<Match>())
        {
            var feet = new Vector2(area.Left, area.Top) + new Vector2(Number(match, "x"), Number(match, "y")) * scale;
            var height = FlowerHeight * Number(match, "scale") * scale;
            var halfWidth = height * FlowerWidth / 2;
            var place = new SKRect(feet.X - halfWidth, feet.Y - height, feet.X + halfWidth, feet.Y);
            if (!visible.Contains(place) || covered.Exists(place.IntersectsWith))
                continue;
            var look = new BookLook(match.Groups["name"].Value == "pink" ? "PinkDaisy" : "Daisy");
            flowers.Add(new BookThing(look, null, page.Number, feet, height / BookThing.FilledShare, height, feet.Y, BookMotion.Still));
        }

        return flowers;
    }

    private static SKRect CoveredArea(BookThing thing, BookPropCatalog props)
    {
        var area = thing.Area;
        if (thing.Look.Pose != null)
        {
            var width = thing.Height * (props.IsPerson(thing.Look.Name) ? PersonWidth : AnimalWidth);
            area = new SKRect(thing.Feet.X - width / 2, area.Top, thing.Feet.X + width / 2, area.Bottom);
        }

        area.Inflate(SideMargin, VerticalMargin);
        return area;
    }

    private static float Number(Match flower, string group) => float.Parse(flower.Groups[group].ValueSpan, CultureInfo.InvariantCulture);

    [GeneratedRegex("""<use href="#(?<name>daisy|pink)" transform="translate\((?<x>[\d.]+) (?<y>[\d.]+)\) scale\((?<scale>[\d.]+)\)"/>""")]
    private static partial Regex Flower();
}
