/*
 * Turns the characters of a tagged text into glyphs and per-character measures, both stored in a
 * ShapedText. Shape walks through the text run by run: FindRun decides how far the next run
 * reaches and which face draws it, then ShapeRun sends it through HarfBuzz, or PlaceSpecial
 * handles a single character that no typeface draws. MarkBreaks finally notes where lines may end.
 * The HarfBuzz buffer and the set of reported characters are static and unlocked, so calls must
 * not overlap.
 */
using System;
using System.Collections.Generic;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace GameEngine;

/// <summary>Shapes characters into glyphs, choosing a typeface for each.</summary>
internal static class TextShaper
{
    /// <summary>The width of a tab, in em.</summary>
    private const float TabAdvance = 1;

    // Ligatures are off, because texts that appear letter by letter need a glyph for each character.
    private static readonly Feature[] WithKerning = [Off("liga"), Off("clig"), Off("calt")];
    /// <summary>
    /// Ligatures stay off here too, since this list extends the other one.
    /// </summary>
    private static readonly Feature[] WithoutKerning = [.. WithKerning, Off("kern")];

    /// <summary>
    /// At this cluster level marks keep their own character index instead of merging with their
    /// base letter, so ShapeRun can assign glyphs to single characters.
    /// </summary>
    private static readonly Buffer Buffer = new() { ClusterLevel = ClusterLevel.MonotoneCharacters };

    private static readonly HashSet<int> ReportedMissing = [];

    public static void Shape(TaggedText text, Font font, bool kerning, ShapedText result)
    {
        var characters = text.Characters;
        font = font.FontFor(characters);
        result.Clear(text.Length);
        result.Face = font.Regular;
        // Must follow Clear and precede the loop, because it writes the direction levels into the
        // result's characters and FindRun splits runs by them.
        result.HasRightToLeft = TextDirection.Mark(characters, result.Characters);
        // Each run covers at least one character, as the first one passes every test in FindRun,
        // so the loop always advances.
        for (var i = 0; i < characters.Length;)
        {
            var run = FindRun(text, i, font, result);
            if (run.Face != null)
                ShapeRun(text, i, run, kerning ? WithKerning : WithoutKerning, result);
            else
                PlaceSpecial(text, i, font, result);
            i = run.End;
        }

        MarkBreaks(characters, result);
    }

    private static Feature Off(string feature) => new(Tag.Parse(feature), 0);

    /// <summary>Finds the run of characters that can be shaped together: same typeface, size, script and direction.</summary>
    private static Run FindRun(TaggedText text, int start, Font font, ShapedText result)
    {
        var characters = text.Characters;
        if (IsSpecial(characters[start]))
            return new Run(null, 0, default, start + 1);
        var style = text.StyleOf(start);
        (FontFace Face, float Thickening)? chosen = null;
        var script = Script.Common;
        var i = start;
        while (i < characters.Length && !IsSpecial(characters[i]))
        {
            var next = text.StyleOf(i);
            // Only size, weight and direction split a run. Vertical offset and indent may vary
            // within it, because ShapeRun reads them for each character.
            if (next.Size != style.Size || next.Bold != style.Bold || result.Characters[i].Level != result.Characters[start].Level)
                break;
            var codePoint = CodePointAt(characters, i, out var units);
            var own = ScriptOf(codePoint);
            // Common characters join any script: in "a, б" the comma and space stay with the Latin
            // letter, and the run ends before the Cyrillic one.
            if (own != Script.Common && script != Script.Common && own != script)
                break;
            if (!IsNeverDrawn(codePoint))
            {
                var face = font.FaceFor(codePoint, style.Bold) ?? ReportMissing(codePoint, font);
                if (chosen != null && chosen != face)
                    break;
                chosen = face;
            }

            if (own != Script.Common)
                script = own;
            i += units;
        }

        // A run of only undrawn characters, such as spaces, has chosen no face and takes the
        // regular one.
        var (usedFace, thickening) = chosen ?? (font.Regular, font.Thickening);
        return new Run(usedFace, thickening, script, i);
    }

    private static void ShapeRun(TaggedText text, int start, in Run run, Feature[] features, ShapedText result)
    {
        var face = run.Face!;
        Buffer.ClearContents();
        // Passing the whole text with a range makes the clusters indices into the whole text, not
        // into the run.
        Buffer.AddUtf16(text.Characters, start, run.End - start);
        Buffer.Direction = result.Characters[start].Level == TextDirection.RightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        Buffer.Script = run.Script;
        face.Shape(Buffer, features);

        var scale = text.StyleOf(start).Size;
        for (var i = start; i < run.End; i++)
            SetLine(ref result.Characters[i], face, scale, text.StyleOf(i));
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            // Right-to-left glyphs arrive in visual order, with descending clusters, so the owner
            // is looked up and not counted along.
            var character = (int)infos[i].Cluster;
            ref var owner = ref result.Characters[character];
            if (owner.GlyphCount++ == 0)
                owner.FirstGlyph = result.Glyphs.Count;
            // Positions start at the character's own origin. At scale 2, a first glyph advancing
            // 0.5 em moves the next to 1, and an offset of -0.1 em puts that one at 0.8.
            var x = owner.Advance + face.ToEm(positions[i].XOffset) * scale;
            var y = face.ToEm(positions[i].YOffset) * scale + text.StyleOf(character).VerticalOffset;
            result.Glyphs.Add(new ShapedGlyph(face, (ushort)infos[i].Codepoint, x, y, scale, run.Thickening));
            owner.Advance += face.ToEm(positions[i].XAdvance) * scale;
        }
    }

    /// <summary>Positions a line break, a tab or an inline picture, none of which comes from a typeface.</summary>
    private static void PlaceSpecial(TaggedText text, int at, Font font, ShapedText result)
    {
        var style = text.StyleOf(at);
        ref var character = ref result.Characters[at];
        SetLine(ref character, font.Regular, style.Size, style);
        character.FirstGlyph = result.Glyphs.Count;
        if (text.Characters[at] == '\t')
            character.Advance = TabAdvance * style.Size;
        // This check must come first: ShapeOf(-1) returns 0, the bar, which would then be drawn at
        // each line break and tab.
        if (style.Picture == TextStyle.NoPicture)
            return;
        var shape = TextPictures.ShapeOf(style.Picture);
        if (shape < 0)
            return;
        character.Advance = TextPictures.AdvanceOf(shape) * style.Size;
        character.GlyphCount = 1;
        result.Glyphs.Add(new ShapedGlyph(TextPictures.All, (ushort)shape, 0, style.VerticalOffset, style.Size, 0));
    }

    /// <summary>
    /// The offset shifts the extent without changing its height: ascent 0.9 and descent 0.2 at
    /// scale 1, raised by 0.3, become 1.2 and -0.1.
    /// </summary>
    private static void SetLine(ref ShapedCharacter character, FontFace face, float scale, in TextStyle style)
    {
        character.Face = face;
        character.Ascent = face.Ascent * scale + style.VerticalOffset;
        character.Descent = face.Descent * scale - style.VerticalOffset;
        character.Indent = style.Indent;
    }

    /// <summary>
    /// Runs over the whole text after shaping, since a break depends on the next character, which
    /// may be in another run. The last character never allows a break after it.
    /// </summary>
    private static void MarkBreaks(ReadOnlySpan<char> characters, ShapedText result)
    {
        for (var i = 0; i < characters.Length; i++)
        {
            ref var character = ref result.Characters[i];
            character.EndsLine = LineBreaks.IsLineEnd(characters[i]);
            character.IsSpace = character.EndsLine || characters[i] == '\r' || LineBreaks.IsSpace(characters[i]);
            character.IsJoined = LineBreaks.IsJoined(characters[i]);
            character.MayBreakAfter = i + 1 < characters.Length && LineBreaks.CanBreakBetween(characters[i], characters[i + 1]);
        }
    }

    private static bool IsSpecial(char character) => character is TaggedText.Picture or < ' ' or '\u2028';

    /// <summary>
    /// An unpaired surrogate counts as one unit and becomes U+FFFD, which keeps ConvertFromUtf32 in
    /// ReportMissing from throwing.
    /// </summary>
    private static int CodePointAt(ReadOnlySpan<char> characters, int at, out int units)
    {
        units = 1;
        if (!char.IsHighSurrogate(characters[at]) || at + 1 >= characters.Length || !char.IsLowSurrogate(characters[at + 1]))
            return char.IsSurrogate(characters[at]) ? 0xFFFD : characters[at];
        units = 2;
        return char.ConvertToUtf32(characters[at], characters[at + 1]);
    }

    private static Script ScriptOf(int codePoint)
    {
        if (codePoint < 0x80)
            return char.IsAsciiLetter((char)codePoint) ? Script.Latin : Script.Common;
        var script = UnicodeFunctions.Default.GetScript(codePoint);
        // Combining marks inherit their script, so treating them as common keeps them in the run
        // of their base letter.
        return script == Script.Inherited ? Script.Common : script;
    }

    // Spaces, soft hyphens, joiners and variation selectors are never drawn, so they need not be in the typeface.
    private static bool IsNeverDrawn(int codePoint) =>
        codePoint is ' ' or 0xAD or >= 0x200B and <= 0x200F or >= 0x2060 and <= 0x2064 or >= 0xFE00 and <= 0xFE0F or 0xFEFF;

    /// <summary>Reports a character that no font has, and returns the regular face, which draws its symbol for missing characters.</summary>
    private static (FontFace Face, float Thickening) ReportMissing(int codePoint, Font font)
    {
        // Add returns false for a known code point, so each is logged once, whichever font lacked
        // it first.
        if (ReportedMissing.Add(codePoint))
            EngineLog.Warning($"No font has the character {char.ConvertFromUtf32(codePoint)} (U+{codePoint:X4}).");
        return (font.Regular, 0);
    }

    /// <summary>A run of characters that are shaped together.</summary>
    /// <param name="Face">The typeface; null for a single character that does not come from one.</param>
    /// <param name="End">The index after the last character.</param>
    private readonly record struct Run(FontFace? Face, float Thickening, Script Script, int End);
}
