/*
 * Fills in a picture for each used sprite or texture path in the key table that has no source
 * picture yet. Run first looks for a word in the file name and copies that word's picture. Failing
 * that, LetterTile draws an SVG with the name's first letter on a tile in the name's colour.
 */
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using SkiaSharp;
using Tech.General;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for missing pictures: the picture of a word in their name, or else a letter on a tile.</summary>
public sealed class PictureRecipes : IContentStep
{
    public string Name => "pictures";

    public int Version => 3432;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == KeyTable.File ? "pictures" : null;

    public void Run(ContentContext context)
    {
        var colours = Colours.Read(context);
        var pictures = new WordPictures(context);
        using var font = new PictureFont(context);
        foreach (var row in KeyTable.Read(context).Rows
            .Where(static row => row.IsUsed && row.AssetType is "sprite" or "texture")
            .DistinctBy(static row => row.Path))
        {
            if (PictureSources.Find(context, row.Path) != null)
                continue;
            var name = PathHelper.GetFileName(row.Path);
            // Both lookups must succeed: a word without a picture source still gets a letter tile.
            // The copy keeps the source's extension because its bytes are not converted.
            if (pictures.Find(name) is { } word && PictureSources.Find(context, word) is { } source)
                context.AddPlaceholder($"assets/{row.Path}{Path.GetExtension(source)}", context.Read(source));
            else
                context.AddPlaceholder($"assets/{row.Path}.svg", Encoding.UTF8.GetBytes(LetterTile(name[0], colours.For(name), font)));
        }
    }

    private static string LetterTile(char letter, Color colour, PictureFont font)
    {
        using var outline = font.Outline($"{char.ToUpperInvariant(letter)}", SKRect.Create(20, 20, 60, 56));
        // SVG paints later elements over earlier ones, so the letter comes last. The darker tile
        // ends at y = 98 and the one over it at 92, which leaves a lower edge 6 high.
        return "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 100 100\">"
            + $"<rect x=\"3\" y=\"6\" width=\"94\" height=\"92\" rx=\"24\" fill=\"{Css(Color.Lerp(colour, Color.Black, 0.2f))}\"/>"
            + $"<rect x=\"3\" y=\"2\" width=\"94\" height=\"90\" rx=\"24\" fill=\"{Css(colour)}\"/>"
            + $"<path d=\"{outline.ToSvgPathData()}\" fill=\"#FFFFFF\"/></svg>";
    }

    /// <summary>A colour without its alpha, such as "#FF8800".</summary>
    private static string Css(Color colour) => colour.ToHex()[..7];
}
