using System.IO;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace GameEngine;

/// <summary>An opened font file, which provides metrics, shaping and glyph outlines. Lengths are in em.</summary>
internal sealed class FontFace : IGlyphSource
{
    /// <summary>The number of code points whose presence is cached: all up to the Japanese kana.</summary>
    private const int CachedCodePoints = 0x3100;

    /// <summary>The distance of the underline below the baseline, for fonts that do not define it.</summary>
    private const float DefaultUnderlineDepth = 0.075f;

    private const float DefaultUnderlineThickness = 0.05f;

    private readonly HarfBuzzSharp.Font _shaper;
    private readonly SKFont _outlines;
    private readonly float _em;

    private readonly Presence[] _presence = new Presence[CachedCodePoints];

    public FontFace(string name, byte[] bytes)
    {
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
        var metrics = _outlines.Metrics;
        UnderlinePosition = -(metrics.UnderlinePosition ?? DefaultUnderlineDepth) - (metrics.UnderlineThickness ?? DefaultUnderlineThickness) / 2;
    }

    /// <summary>Whether the font has a character, as far as that is known.</summary>
    private enum Presence : byte
    {
        Unknown,
        Missing,
        Present,
    }

    /// <summary>The height of the top of a line above the baseline.</summary>
    public float Ascent { get; }

    /// <summary>The depth of the bottom of a line below the baseline.</summary>
    public float Descent { get; }

    /// <summary>The additional distance between two lines.</summary>
    public float LineGap { get; }

    /// <summary>The height of the middle of the underline above the baseline, which is usually negative.</summary>
    public float UnderlinePosition { get; }

    /// <summary>Whether the font has a character.</summary>
    public bool Has(int codePoint)
    {
        if (codePoint >= CachedCodePoints)
            return _shaper.TryGetNominalGlyph(codePoint, out _);
        if (_presence[codePoint] == Presence.Unknown)
            _presence[codePoint] = _shaper.TryGetNominalGlyph(codePoint, out _) ? Presence.Present : Presence.Missing;
        return _presence[codePoint] == Presence.Present;
    }

    /// <summary>Shapes the buffer's characters into glyphs, in units that <see cref="ToEm"/> converts.</summary>
    public void Shape(Buffer buffer, Feature[] features) => _shaper.Shape(buffer, features);

    public float ToEm(int units) => units / _em;

    public SKPath? OutlineOf(ushort glyph) => _outlines.GetGlyphPath(glyph);
}
