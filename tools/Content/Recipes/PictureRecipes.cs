using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using GameEngine;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for missing pictures: the picture of a word in their name, or else a letter on a tile.</summary>
public sealed class PictureRecipes : IContentStep
{
    private const float DotStep = 30;

    /// <summary>The file name extensions of all kinds of picture sources.</summary>
    private static readonly string[] Endings = [".svg", ".png", ".jpg", ".webp", ".portrait", ".collage", ".room"];

    private static readonly string[] ComposedEndings = [PortraitStep.Ending, CollageStep.Ending];

    private static readonly string[] Numbers =
    [
        "", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen",
        "fifteen", "sixteen", "seventeen", "eighteen", "nineteen", "twenty",
    ];

    private static readonly Dictionary<string, string> Shapes = new()
    {
        ["circle"] = "M50 8a42 42 0 1 1 0 84a42 42 0 1 1 0 -84Z",
        ["diamond"] = "M50 4L90 50L50 96L10 50Z",
        ["heart"] = "M50 92C10 62 4 44 8 28C14 6 40 4 50 26C60 4 86 6 92 28C96 44 90 62 50 92Z",
        ["hexagon"] = "M28 12H72L94 50L72 88H28L6 50Z",
        ["rectangle"] = "M4 24H96V76H4Z",
        ["semi"] = "M4 72a46 46 0 0 1 92 0Z",
        ["square"] = "M12 12H88V88H12Z",
        ["star"] = "M50 6L63 36L96 39L71 61L79 93L50 76L21 93L29 61L4 39L37 36Z",
        ["triangle"] = "M50 8L94 88H6Z",
        ["cross"] = "M36 8H64V36H92V64H64V92H36V64H8V36H36Z",
        ["horizontal"] = "M0 0H100V50H0Z",
        ["vertical"] = "M0 0H50V100H0Z",
    };

    public string Name => "pictures";

    public int Version => 3427;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == KeyTable.File ? "pictures" : null;

    public void Run(ContentContext context)
    {
        var colours = Colours.Read(context);
        var pictures = new WordPictures(context);
        using var letters = new Letters(context);
        foreach (var row in KeyTable.Read(context).Rows
            .Where(static row => row.IsUsed && row.AssetType is "sprite" or "texture")
            .DistinctBy(static row => row.Path))
        {
            if (Array.Exists(Endings, ending => context.Exists($"assets/{row.Path}{ending}")))
                continue;
            var (ending, bytes) = SourceOf(row, context, colours, pictures, letters);
            context.AddPlaceholder($"assets/{row.Path}{ending}", bytes);
        }

        for (var letter = 'A'; letter <= 'Z'; letter++)
            context.AddPlaceholder($"assets/Looks/Letters/{letter}.svg", Encoding.UTF8.GetBytes(TextTile($"{letter}", colours.For($"{letter}"), letters)));
    }

    /// <summary>A tile with a white letter or number.</summary>
    private static string TextTile(string text, Color colour, Letters letters) =>
        Tile(colour, $"<path d=\"{letters.Outline(text, 50, 48, 60, 56)}\" fill=\"#FFFFFF\"/>");

    /// <summary>The ending of a picture that is a portrait or a collage; null for others.</summary>
    private static string? ComposedEndingOf(ContentContext context, string path) =>
        Array.Find(ComposedEndings, ending => context.Exists($"assets/{path}{ending}"));

    /// <summary>The source of a picture and the ending of its file: a drawing, or a copy of the portrait or collage of its word.</summary>
    private static (string Ending, byte[] Bytes) SourceOf(AssetKeyRow row, ContentContext context, Colours colours, WordPictures pictures, Letters letters)
    {
        var name = row.Path[(row.Path.LastIndexOf('/') + 1)..];
        var colour = colours.For(name);
        if (DrawKind(row.Content, name, colour, letters) is { } drawing)
            return Vector(drawing);
        if (Array.IndexOf(Numbers, name.ToLowerInvariant()) is > 0 and var number)
            return Vector(TextTile($"{number}", colour, letters));
        var found = PictureOf(row, pictures);
        if (found != null && ComposedEndingOf(context, found) is { } ending)
            return (ending, context.Read($"assets/{found}{ending}"));
        if (found == null || !context.Exists($"assets/{found}.svg"))
            return Vector(TextTile($"{char.ToUpperInvariant(name[0])}", colour, letters));
        var picture = context.ReadText($"assets/{found}.svg");
        // "PurpleHorse" is the picture of a horse in shades of purple.
        var words = Names.Words(name);
        return Vector(words.Count > 1 && colours.In(words[0]) is { } tint ? Tinted(picture, tint) : picture);

        static (string Ending, byte[] Bytes) Vector(string source) => (".svg", Encoding.UTF8.GetBytes(source));
    }

    /// <summary>The SVG source of a picture that only its kind of content, its name and its colour determine; null for all others.</summary>
    private static string? DrawKind(string? content, string name, Color colour, Letters letters)
    {
        switch (content)
        {
            case "background" or "page picture" or "painting backdrop":
                return Backdrop(colour);
            case "panel background" or "card back" or "card background" or "tile picture":
                return Tile(colour, "");
            case "shape" or "tally icon" or "mask shape" when Shapes.Keys.FirstOrDefault(Names.Words(name).Contains) is { } shape:
                return Picture($"<path d=\"{Shapes[shape]}\" fill=\"{(content == "mask shape" ? "#FFFFFF" : Css(colour))}\"/>");
            case "dot picture":
                return Dots(int.Parse(name["Dot".Length..], CultureInfo.InvariantCulture), colour);
            case "colour gradient":
                string[] skinColours = ["#FFE3CF", "#F3C29B", "#C98F5F", "#8A5A38", "#5A3A26"];
                string[] eyeColours = ["#3B3F4C", "#7A4A2A", "#9C7A3C", "#55A267", "#3FA9F5", "#9FB0C8"];
                return Gradient(name.EndsWith("Skin", StringComparison.Ordinal) ? skinColours : eyeColours);
            case "logo":
                var ink = name.Contains("Purp", StringComparison.Ordinal) ? "#7A5BD0" : "#FFFFFF";
                return Picture($"<path d=\"{letters.Outline("Wrenfold", 100, 30, 190, 50)}\" fill=\"{ink}\"/>", 200, 60);
        }

        return name == "Transparent" || content is "cloud shadow" or "character skin"
            ? Picture("<rect width=\"100\" height=\"100\" fill=\"#FFFFFF\" fill-opacity=\"0\"/>")
            : null;
    }

    /// <summary>The picture of a word in the asset's name or in its hint.</summary>
    private static string? PictureOf(AssetKeyRow row, WordPictures pictures)
    {
        var name = row.Path[(row.Path.LastIndexOf('/') + 1)..];
        if (pictures.Find(name) is { } picture)
            return picture;
        if (row.Hint == null)
            return null;
        // A hint such as "watch: orange watch" names the subject in its last part.
        var subject = row.Hint.Split('(', ':')[^1].TrimEnd(')');
        return pictures.Find(subject) ?? pictures.Find(row.Hint);
    }

    /// <summary>A colour without its alpha, such as "#FF8800".</summary>
    private static string Css(Color colour) => colour.ToHex()[..7];

    private static string Picture(string body, float width = 100, float height = 100) =>
        FormattableString.Invariant($"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {width} {height}\">{body}</svg>");

    private static string Tile(Color colour, string body) => Picture(
        $"<rect x=\"3\" y=\"6\" width=\"94\" height=\"92\" rx=\"24\" fill=\"{Css(Color.Lerp(colour, Color.Black, 0.2f))}\"/>"
        + $"<rect x=\"3\" y=\"2\" width=\"94\" height=\"90\" rx=\"24\" fill=\"{Css(colour)}\"/>{body}");

    /// <summary>A background for the whole screen: a vertical gradient of one colour, with large bubbles.</summary>
    private static string Backdrop(Color colour)
    {
        var light = Color.Lerp(colour, Color.White, 0.55f);
        var dark = Color.Lerp(colour, Color.White, 0.25f);
        return "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 1152 784\" data-scale=\"0.5\">"
            + $"<defs><linearGradient id=\"wall\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\">"
            + $"<stop offset=\"0\" stop-color=\"{Css(light)}\"/>"
            + $"<stop offset=\"1\" stop-color=\"{Css(dark)}\"/></linearGradient></defs>"
            + "<rect width=\"1152\" height=\"784\" fill=\"url(#wall)\"/>"
            + "<g fill=\"#FFFFFF\" fill-opacity=\"0.14\"><circle cx=\"140\" cy=\"120\" r=\"170\"/><circle cx=\"1040\" cy=\"660\" r=\"230\"/>"
            + "<circle cx=\"930\" cy=\"110\" r=\"80\"/><circle cx=\"260\" cy=\"700\" r=\"110\"/></g></svg>";
    }

    /// <summary>Dots in rows of five, so that a child can count them at a glance.</summary>
    private static string Dots(int count, Color colour)
    {
        const int MostInRow = 5;
        const int MostRows = 3;
        var columns = Math.Min(count, MostInRow);
        var rows = (count + MostInRow - 1) / MostInRow;
        var dots = Enumerable.Range(0, count).Select(index =>
        {
            var x = DotStep * (index % MostInRow + (MostInRow - columns + 1) / 2f);
            var y = DotStep * (index / MostInRow + (MostRows - rows + 1) / 2f);
            return FormattableString.Invariant($"<circle cx=\"{x:0.#}\" cy=\"{y:0.#}\" r=\"{DotStep * 0.4f:0.#}\"/>");
        });
        return Picture($"<g fill=\"{Css(colour)}\">{string.Concat(dots)}</g>", MostInRow * DotStep, MostRows * DotStep);
    }

    private static string Gradient(string[] colours) => Picture(
        "<defs><linearGradient id=\"row\">"
            + string.Concat(colours.Select((colour, index) =>
                FormattableString.Invariant($"<stop offset=\"{(float)index / (colours.Length - 1):0.##}\" stop-color=\"{colour}\"/>")))
            + "</linearGradient></defs><rect width=\"200\" height=\"24\" rx=\"12\" fill=\"url(#row)\"/>",
        200,
        24);

    /// <summary>A picture in shades of one colour.</summary>
    private static string Tinted(string picture, Color colour)
    {
        var start = picture.IndexOf('>') + 1;
        var end = picture.LastIndexOf("</svg>", StringComparison.Ordinal);
        return picture[..start]
            + $"<defs><filter id=\"paint\" color-interpolation-filters=\"sRGB\">"
            + $"<feColorMatrix type=\"matrix\" values=\"{Row(colour.R)} {Row(colour.G)} {Row(colour.B)} 0 0 0 1 0\"/></filter></defs>"
            + $"<g filter=\"url(#paint)\">{picture[start..end]}</g></svg>\n";

        // One row of the colour matrix, which gives a channel the picture's brightness times that channel of the colour.
        // Dark colours are lightened a little, so that eyes and edges remain visible.
        static string Row(float channel)
        {
            const float RedWeight = 0.24f;
            const float GreenWeight = 0.6f;
            const float BlueWeight = 0.1f;
            const float Lightening = 0.3f;
            const float BlackLevel = 0.12f;
            var gain = Lightening + channel;
            return FormattableString.Invariant(
                $"{RedWeight * gain:0.###} {GreenWeight * gain:0.###} {BlueWeight * gain:0.###} 0 {BlackLevel * channel:0.###}");
        }
    }
}
