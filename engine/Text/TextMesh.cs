using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The glyph quads of a text in the order of its characters, so that a text can appear letter by letter.</summary>
internal sealed class TextMesh
{
    /// <summary>The margin around plain glyphs for anti-aliasing, in texels of their distance fields.</summary>
    private const float PlainMargin = 4;

    private const float Texel = 1f / DistanceField.Scale;

    private readonly List<Quad> _quads = [];
    private Color _color;
    private bool _extraPadding;
    private float _em;

    /// <summary>The colours of the corners of all visible characters, four for each.</summary>
    public Color[] Colors { get; private set; } = [];

    /// <summary>The bounds of all quads, including their margins.</summary>
    public Bounds Bounds { get; private set; }

    public void Build(TextBlock block, Color color, bool extraPadding)
    {
        _quads.Clear();
        _extraPadding = extraPadding;
        _em = block.Em;
        GlyphAtlas.Shared.Prepare(block.Shaped.Glyphs);
        var characters = CollectionsMarshal.AsSpan(block.Characters);
        var colorCount = 0;
        for (var i = 0; i < characters.Length; i++)
        {
            var before = _quads.Count;
            AddGlyphs(block, i, characters[i], colorCount);
            if (block.Tagged.StyleOf(i).Underlined)
                AddUnderline(block, i, characters[i], colorCount);
            var isVisible = _quads.Count > before;
            characters[i] = characters[i] with { IsVisible = isVisible, FirstVertex = colorCount };
            if (isVisible)
                colorCount += 4;
        }

        if (Colors.Length < colorCount)
            Colors = new Color[colorCount];
        Paint(block, color);
        Measure();
    }

    /// <summary>Applies a new base colour. Per-letter colours are lost only if it differs from the old one.</summary>
    public void Recolour(TextBlock block, Color color)
    {
        if (_color != color)
            Paint(block, color);
    }

    /// <summary>Adds the quads of the first characters: all shadows, then all outlines, then the letters, so that none covers a neighbour.</summary>
    public void AddTo(List<UiVertex> triangles, int characters, Material material)
    {
        var quads = CollectionsMarshal.AsSpan(_quads);
        var count = quads.Length;
        while (count > 0 && quads[count - 1].Character >= characters)
            count--;
        quads = quads[..count];
        var outline = TextMaterials.HasOutline(material) ? material.GetFloat(TextMaterials.OutlineWidth) : 0;
        if (TextMaterials.HasShadow(material))
        {
            var shadow = material.GetVector(TextMaterials.ShadowOffset);
            Add(triangles, quads, new Layer(material.GetColor(TextMaterials.ShadowColor), new Vector2(shadow.X, shadow.Y) * _em, outline, shadow.Z));
        }

        if (outline > 0)
            Add(triangles, quads, new Layer(material.GetColor(TextMaterials.OutlineColor), Vector2.Zero, outline, 0));
        Add(triangles, quads, new Layer(null, Vector2.Zero, 0, 0));
    }

    private void AddGlyphs(TextBlock block, int character, in TextCharacter position, int colors)
    {
        ref var shaped = ref block.Shaped.Characters[character];
        for (var i = shaped.FirstGlyph; i < shaped.FirstGlyph + shaped.GlyphCount; i++)
        {
            var glyph = block.Shaped.Glyphs[i];
            var slot = GlyphAtlas.Shared.GetOrRasterise(glyph.Source, glyph.Id);
            if (slot.Page == null)
                continue;
            var pen = new Vector2(position.BottomLeft.X + glyph.X * _em, position.Baseline + glyph.Y * _em);
            var size = _em * glyph.Scale;
            _quads.Add(new Quad(
                new Rect(pen + slot.Area.Position * size, slot.Area.Size * size),
                slot.Uv, slot.Page, slot.Channel, glyph.Thickening, character, colors, size));
        }
    }

    /// <summary>Adds the part of an underline below one character. Each has a part of its own, because the text may appear letter by letter.</summary>
    private void AddUnderline(TextBlock block, int character, in TextCharacter position, int colors)
    {
        var style = block.Tagged.StyleOf(character);
        var face = block.Shaped.Characters[character].Face;
        var bar = GlyphAtlas.Shared.GetOrRasterise(TextPictures.All, TextPictures.Bar);
        var size = _em * style.Size;
        var y = position.Baseline + style.VerticalOffset * _em + (face.UnderlinePosition + bar.Area.Y) * size;
        // All columns in the middle of the bar are alike, so one of them is enough for any length.
        _quads.Add(new Quad(
            new Rect(position.BottomLeft.X, y, position.BottomRight.X - position.BottomLeft.X, bar.Area.Height * size),
            new Rect(bar.Uv.Centre.X, bar.Uv.Y, 0, bar.Uv.Height),
            bar.Page!, bar.Channel, 0, character, colors, size));
    }

    private void Paint(TextBlock block, Color color)
    {
        _color = color;
        foreach (ref readonly var quad in CollectionsMarshal.AsSpan(_quads))
        {
            var own = block.Tagged.StyleOf(quad.Character).Color is { } tagged ? tagged.WithAlpha(tagged.A * color.A) : color;
            Colors.AsSpan(quad.Colors, 4).Fill(own);
        }
    }

    private void Measure()
    {
        Bounds = default;
        for (var i = 0; i < _quads.Count; i++)
        {
            var area = _quads[i].Area;
            var box = new Bounds(new Vector3(area.Position, 0), new Vector3(area.Right, area.Top, 0));
            Bounds = i == 0 ? box : Bounds.With(box);
        }
    }

    private void Add(List<UiVertex> triangles, ReadOnlySpan<Quad> quads, in Layer layer)
    {
        // The shader takes the channel from the integer part of the sum, and the softness from its fraction.
        const float MaxSoftness = 0.9f;
        var spread = layer.Color != null || _extraPadding;
        foreach (ref readonly var quad in quads)
        {
            var area = quad.Area;
            var uv = quad.Uv;
            if (!spread)
                Crop(ref area, ref uv, quad.Size);
            var detail = new Vector2(quad.Channel + Math.Min(layer.Softness, MaxSoftness), quad.Thickening + layer.Width);
            var lowerLeft = new Vector3(area.Position + layer.Offset, 0);
            var colors = Colors.AsSpan(quad.Colors, 4);
            var corner = new UiVertex { Texture = quad.Page, IsGlyph = true, GlyphParameters = detail };
            var first = triangles.Count;
            triangles.Add(At(corner, lowerLeft, uv.Position, colors[0], layer));
            triangles.Add(At(corner, lowerLeft + new Vector3(0, area.Height, 0), new Vector2(uv.X, uv.Top), colors[1], layer));
            triangles.Add(At(corner, lowerLeft + new Vector3(area.Size, 0), new Vector2(uv.Right, uv.Top), colors[2], layer));
            triangles.Add(triangles[first + 2]);
            triangles.Add(At(corner, lowerLeft + new Vector3(area.Width, 0, 0), new Vector2(uv.Right, uv.Y), colors[3], layer));
            triangles.Add(triangles[first]);
        }
    }

    private static UiVertex At(UiVertex corner, Vector3 position, Vector2 uv, Color color, in Layer layer)
    {
        corner.Position = position;
        corner.Uv = uv;
        corner.Color = layer.Color is { } own ? own.WithAlpha(own.A * color.A) : color;
        return corner;
    }

    /// <summary>Crops the margin that only outlines and shadows need, because it costs as much fill rate as the glyph itself.</summary>
    private static void Crop(ref Rect area, ref Rect uv, float size)
    {
        const float CroppedTexels = DistanceField.Reach - PlainMargin;
        // An underline has no margin to its left and right.
        var isUnderline = uv.Width == 0;
        var inset = new Vector2(isUnderline ? 0 : 1, 1) * CroppedTexels;
        area = Shrink(area, inset * Texel * size);
        uv = Shrink(uv, inset / GlyphAtlas.PageSize);
    }

    private static Rect Shrink(Rect area, Vector2 inset) => new(area.Position + inset, area.Size - 2 * inset);

    /// <summary>The quad of one glyph.</summary>
    /// <param name="Area">The area of the glyph's distance field, in the text's space.</param>
    /// <param name="Colors">The index of the first of its corners' colours.</param>
    /// <param name="Size">The length of one em at this character.</param>
    private readonly record struct Quad(
        Rect Area, Rect Uv, Texture Page, int Channel, float Thickening, int Character, int Colors, float Size);

    /// <summary>One of the layers in which a text is drawn: the shadow, the outline or the letters themselves.</summary>
    /// <param name="Color">The colour of the shadow or outline; null uses the letters' own colours.</param>
    /// <param name="Width">The width in em that is added around the letters.</param>
    private readonly record struct Layer(Color? Color, Vector2 Offset, float Width, float Softness);
}
