using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>The colours of a model as a small texture: one column for each, darker and warmer from top to bottom.</summary>
internal sealed class Palette
{
    private const int Rows = 16;

    private readonly List<string> _names;

    /// <summary>Whether the texture has room for a print below the colours.</summary>
    private readonly bool _hasPrint;

    /// <param name="path">Where texture and material lie in the pack.</param>
    /// <param name="source">Has the "colours", and what the "material" says besides.</param>
    public Palette(string path, JObject source)
    {
        var colours = (JObject)source["colours"]!;
        Path = path;
        Material = new JObject { ["shader"] = "VaskelShader", ["textures"] = new JObject { ["_MainTex"] = path } };
        _hasPrint = (bool?)source["print"] ?? false;
        if (source["material"] is JObject more)
            Material.Merge(more);
        _names = [.. colours.Properties().Select(static colour => colour.Name)];
        Colours = [.. colours.Properties().Select(static colour => Color.FromHex((string)colour.Value!))];
    }

    public string Path { get; }

    public JObject Material { get; }

    public IReadOnlyList<Color> Colours { get; }

    /// <summary>The place of a colour across the texture; null if there is none of that name.</summary>
    public float? PlaceOf(string colour) => _names.IndexOf(colour) is >= 0 and var column ? (column + 0.5f) / _names.Count : null;

    public Color ColourOf(string colour) => Colours[_names.IndexOf(colour)];

    /// <summary>The place of a colour in the texture; a shade of 1 is full light.</summary>
    public Vector2 PlaceOf(string colour, float shade)
    {
        var height = (0.5f + Math.Clamp(shade, 0, 1) * (Rows - 1)) / Rows;
        return new Vector2(PlaceOf(colour)!.Value, _hasPrint ? float.Lerp(PrintArea.Top, 1, height) : height);
    }

    /// <param name="print">The vector picture in the print area; null leaves that in the first colour.</param>
    public byte[] Texture(string? print = null)
    {
        using var colours = Shades();
        if (!_hasPrint)
            return TextureFile.WritePalette(colours.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        if (print != null)
            return TextureFile.Write(PrintArea.Paint(colours, print));
        using var plain = PrintArea.Plain(colours);
        return TextureFile.WritePalette(plain.Encode(SKEncodedImageFormat.Png, 100).ToArray());
    }

    private SKBitmap Shades()
    {
        var picture = new SKBitmap(new SKImageInfo(_names.Count, Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var column = 0; column < _names.Count; column++)
            for (var row = 0; row < Rows; row++)
            {
                var colour = Shaded(Colours[column], 1 - (float)row / (Rows - 1));
                picture.SetPixel(column, row, new SKColor(Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A)));
            }

        return picture;
    }

    /// <summary>Light that comes out of a corner has met the colour several times: it is deeper, not just darker.</summary>
    private static Color Shaded(Color colour, float shade)
    {
        var deep = 1 - shade;
        return new Color(
            colour.R * (1 - deep * (0.26f + 0.2f * (1 - colour.R))),
            colour.G * (1 - deep * (0.33f + 0.24f * (1 - colour.G))),
            colour.B * (1 - deep * (0.31f + 0.28f * (1 - colour.B))),
            colour.A);
    }

    private static byte Byte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
