using System;
using System.Collections.Generic;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A typeface and the fallback fonts for characters that it lacks.</summary>
public sealed class Font : EngineObject
{
    /// <summary>The width in em that is added on each side of a letter to imitate bold, if the font has no bold file.</summary>
    private const float BoldThickening = 0.018f;

    private readonly FontSource _source;
    private readonly Lock _gate = new();
    private FontFace? _regular;
    private FontFace? _bold;
    private List<Font>? _fallbacks;

    internal Font(string name, FontSource source) : base(name)
    {
        _source = source;
        Material = new Material(TextMaterials.Shader, name) { Queue = TextMaterials.Queue };
    }

    /// <summary>The default material for texts in this font, without outline or shadow.</summary>
    public Material Material { get; }

    internal FontFace Regular => _regular ??= FontLibrary.FaceOf(_source.File);

    internal float Thickening => _source.Thickening;

    private FontFace? Bold => _bold ??= _source.Bold == null ? null : FontLibrary.FaceOf(_source.Bold);

    /// <summary>Opens the fonts of all writing systems on worker threads.</summary>
    /// <remarks>Texts open the fonts that they need by themselves, but on the main thread, where an East Asian font takes up to 0.1 s.</remarks>
    public static Task OpenFallbacks()
    {
        var font = FontLibrary.Default;
        return Task.Run(() => Parallel.ForEach(font.Fallbacks(), static fallback => _ = fallback.Regular));
    }

    /// <summary>Returns this font or, if it lacks any alphabetic character of a text, the first fallback that has them all, if there is one.</summary>
    /// <remarks>Otherwise words with rare letters would mix two typefaces.</remarks>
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

    /// <summary>Finds a face that has a character, and returns it with the thickening that it needs; null if there is none.</summary>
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
            if (IsAlphabetic(character) && !Regular.Has(character))
                return false;
        }

        return true;
    }

    /// <summary>Whether a character is in the Unicode blocks of Latin, Greek and Cyrillic letters. Every font has the ASCII ones.</summary>
    private static bool IsAlphabetic(char character) => character is (> '\u00BF' and < '\u0530') or (> '\u1DFF' and < '\u2000');

    private (FontFace Face, float Thickening)? OwnFaceFor(int codePoint, bool bold)
    {
        if (bold && Bold is { } face && face.Has(codePoint))
            return (face, 0);
        return Regular.Has(codePoint) ? (Regular, Thickening + (bold ? BoldThickening : 0)) : null;
    }

    /// <summary>The fallback fonts in order, each followed by its own fallbacks.</summary>
    private List<Font> Fallbacks()
    {
        lock (_gate)
        {
            if (_fallbacks != null)
                return _fallbacks;
            var fallbacks = new List<Font>();
            Collect(this, fallbacks);
            _fallbacks = fallbacks;
            return fallbacks;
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
