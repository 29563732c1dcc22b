using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>A material with named colours. Its small texture has a column for each colour, whose rows get darker with the ambient occlusion.</summary>
internal sealed class Palette
{
    private const int Rows = 16;

    private readonly List<string> _names;
    private readonly Color[] _colours;

    /// <summary>Whether the texture has an area for a printed picture below the colours.</summary>
    private readonly bool _hasPrintArea;

    /// <param name="path">The path of the texture and the material in the pack.</param>
    /// <param name="source">The parsed palette file.</param>
    public Palette(string path, JObject source)
    {
        var colours = (JObject)source["colours"]!;
        Path = path;
        Material = new JObject { ["shader"] = "VaskelShader", ["textures"] = new JObject { ["_MainTex"] = path } };
        _hasPrintArea = (bool?)source["print"] ?? false;
        if (source["material"] is JObject more)
            Material.Merge(more);
        _names = [.. colours.Properties().Select(static colour => colour.Name)];
        _colours = [.. colours.Properties().Select(static colour => Color.FromHex((string)colour.Value!))];
    }

    public string Path { get; }

    /// <summary>The source of the material.</summary>
    public JObject Material { get; }

    public bool Has(string colour) => _names.Contains(colour);

    public Color ColourOf(string colour) => _colours[_names.IndexOf(colour)];

    /// <summary>The texture coordinates of a colour.</summary>
    /// <param name="light">The light that reaches the surface, from 0 (the darkest row) to 1 (the plain colour).</param>
    public Vector2 UvOf(string colour, float light)
    {
        var column = (_names.IndexOf(colour) + 0.5f) / _names.Count;
        var row = (0.5f + Math.Clamp(light, 0, 1) * (Rows - 1)) / Rows;
        return new Vector2(column, _hasPrintArea ? float.Lerp(PrintArea.Top, 1, row) : row);
    }

    /// <summary>Draws the texture.</summary>
    /// <param name="print">The SVG source of the printed picture; null fills its area with the first colour.</param>
    /// <exception cref="FormatException">There is a print, but no area for it.</exception>
    public byte[] Texture(string? print = null)
    {
        using var colours = DrawColours();
        if (!_hasPrintArea)
        {
            return print == null
                ? TextureFile.WritePalette(colours.Encode(SKEncodedImageFormat.Png, 100).ToArray())
                : throw new FormatException("the palette has no area for a print, which needs \"print\": true");
        }

        if (print != null)
            return TextureFile.Write(PrintArea.Paint(colours, print));
        using var plain = PrintArea.Plain(colours);
        return TextureFile.WritePalette(plain.Encode(SKEncodedImageFormat.Png, 100).ToArray());
    }

    private SKBitmap DrawColours()
    {
        var picture = new SKBitmap(new SKImageInfo(_names.Count, Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var column = 0; column < _names.Count; column++)
            for (var row = 0; row < Rows; row++)
                picture.SetPixel(column, row, PixelColour.Of(Occluded(_colours[column], 1 - (float)row / (Rows - 1))));
        return picture;
    }

    /// <summary>Darkens a colour by its ambient occlusion.</summary>
    /// <remarks>Light in a corner has been reflected several times by the same colour, so that it also gets more saturated.</remarks>
    private static Color Occluded(Color colour, float light)
    {
        // Red is darkened least, which keeps shadows warm.
        return new Color(
            Channel(colour.R, darkening: 0.26f, saturation: 0.2f),
            Channel(colour.G, darkening: 0.33f, saturation: 0.24f),
            Channel(colour.B, darkening: 0.31f, saturation: 0.28f),
            colour.A);

        float Channel(float value, float darkening, float saturation) => value * (1 - (1 - light) * (darkening + saturation * (1 - value)));
    }
}
