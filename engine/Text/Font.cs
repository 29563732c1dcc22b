using System;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A typeface and the fallback fonts for characters that it lacks.</summary>
public sealed class Font : EngineObject
{
    /// <summary>How much wider on each side, in em, a face gets that has no bold of its own.</summary>
    private const float BoldThickening = 0.018f;

    private readonly FontSource _source;
    private readonly object _gate = new();
    private FontFace? _regular;
    private FontFace? _bold;
    private List<Font>? _fallbacks;

    internal Font(string name, FontSource source) : base(name)
    {
        _source = source;
        Material = new Material(TextMaterials.Shader, name) { Queue = TextMaterials.Queue };
    }

    /// <summary>The default material for texts in this font: plain letters.</summary>
    public Material Material { get; }

    /// <summary>What the shapes of inline pictures are called, by their index.</summary>
    internal IReadOnlyList<string> Pictures => _source.Pictures;

    internal FontFace Regular => _regular ??= FontLibrary.FaceOf(_source.File);

    internal float Thickening => _source.Thickening;

    private FontFace? Bold => _bold ??= _source.Bold == null ? null : FontLibrary.FaceOf(_source.Bold);

    /// <summary>
    /// Opens the fonts of all writing systems on worker threads. A text opens the fonts that it needs by itself, but on the main thread,
    /// and each East Asian font takes up to 0.1 s.
    /// </summary>
    public static Task OpenFallbacks()
    {
        var font = FontLibrary.Default;
        return Task.Run(() => Parallel.ForEach(font.Fallbacks(), static fallback => _ = fallback.Regular));
    }

    /// <summary>
    /// The font to set a text in: this one, or the first fallback that has all of its Latin, Greek and Cyrillic letters, because a word
    /// with letters of two faces looks broken.
    /// </summary>
    internal Font FontFor(ReadOnlySpan<char> text)
    {
        if (HasAlphabetOf(text))
            return this;
        foreach (var font in Fallbacks())
        {
            if (font.HasAlphabetOf(text))
                return font;
        }

        return this;
    }

    /// <summary>The face to draw a character with, and how much to thicken it; null if no font has it.</summary>
    internal (FontFace Face, float Thickening)? FaceFor(int codePoint, bool bold)
    {
        if (OwnFaceFor(codePoint, bold) is { } own)
            return own;
        foreach (var font in Fallbacks())
        {
            if (font.OwnFaceFor(codePoint, bold) is { } other)
                return other;
        }

        return null;
    }

    private bool HasAlphabetOf(ReadOnlySpan<char> text)
    {
        foreach (var character in text)
        {
            if (character is > '\u00BF' and < '\u0590' or > '\u1DFF' and < '\u2000' && !Regular.Has(character))
                return false;
        }

        return true;
    }

    private (FontFace Face, float Thickening)? OwnFaceFor(int codePoint, bool bold)
    {
        if (bold && Bold is { } face && face.Has(codePoint))
            return (face, 0);
        return Regular.Has(codePoint) ? (Regular, Thickening + (bold ? BoldThickening : 0)) : null;
    }

    /// <summary>The fonts named in the source, each followed by its own fallbacks.</summary>
    private List<Font> Fallbacks()
    {
        lock (_gate)
        {
            if (_fallbacks != null)
                return _fallbacks;
            var all = new List<Font>();
            Collect(this, all);
            return _fallbacks = all;
        }
    }

    private void Collect(Font font, List<Font> into)
    {
        foreach (var name in font._source.Fallback)
        {
            var next = FontLibrary.Find(name);
            if (next == null || next == this || into.Contains(next))
                continue;
            into.Add(next);
            Collect(next, into);
        }
    }
}
