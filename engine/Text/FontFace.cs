using System.IO;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace GameEngine;

/// <summary>One opened font file: which characters it has, how they are set side by side, and their outlines. Lengths are in em.</summary>
internal sealed class FontFace : IGlyphSource
{
    private readonly HarfBuzzSharp.Font _shaper;
    private readonly SKFont _outlines;
    private readonly float _em;

    // Caches "checked" and "present" bits for the most common characters.
    private readonly byte[] _known = new byte[0x3100];

    public FontFace(string name, byte[] bytes)
    {
        Name = name;
        // Both libraries read the same bytes for as long as the process lives.
        var data = PagedFontData.Keep(bytes);
        var typeface = SKTypeface.FromData(SKData.Create(data, bytes.Length)) ?? throw new InvalidDataException($"\"{name}\" is no font.");
        using var blob = new Blob(data, bytes.Length, MemoryMode.ReadOnly);
        using var face = new Face(blob, 0);
        _em = face.UnitsPerEm;
        _shaper = new HarfBuzzSharp.Font(face);
        _shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        _shaper.SetFunctionsOpenType();
        _outlines = new SKFont(typeface, 1) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        _shaper.TryGetHorizontalFontExtents(out var extents);
        Ascent = extents.Ascender / _em;
        Descent = -extents.Descender / _em;
        LineGap = extents.LineGap / _em;
        UnderlinePosition = -(_outlines.Metrics.UnderlinePosition ?? 0.1f);
    }

    public string Name { get; }

    /// <summary>From the baseline up to the top of the line.</summary>
    public float Ascent { get; }

    /// <summary>From the baseline down to the bottom of the line.</summary>
    public float Descent { get; }

    public float LineGap { get; }

    /// <summary>The middle of the underline, from the baseline up, so mostly below zero.</summary>
    public float UnderlinePosition { get; }

    public bool Has(int codePoint)
    {
        if (codePoint >= _known.Length)
            return _shaper.TryGetNominalGlyph(codePoint, out _);
        if (_known[codePoint] == 0)
            _known[codePoint] = (byte)(_shaper.TryGetNominalGlyph(codePoint, out _) ? 3 : 1);
        return _known[codePoint] == 3;
    }

    /// <summary>Shapes the buffer's characters into glyphs, in units that <see cref="ToEm"/> converts.</summary>
    public void Shape(Buffer buffer, Feature[] features) => _shaper.Shape(buffer, features);

    public float ToEm(int units) => units / _em;

    public SKPath? OutlineOf(ushort glyph) => _outlines.GetGlyphPath(glyph);
}
