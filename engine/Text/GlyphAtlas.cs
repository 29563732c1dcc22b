using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The drawn glyphs of all fonts. Each is drawn once, when a text first needs it, and serves all sizes.</summary>
/// <remarks>A page keeps four fields in each texel, one a channel: that holds four times as many glyphs before a new page is needed.</remarks>
internal sealed class GlyphAtlas
{
    public const int PageSize = 1024;

    private const int Layers = 4;

    private static GlyphAtlas? _shared;

    private readonly Dictionary<(IGlyphSource Source, ushort Id), GlyphSlot> _slots = [];
    private readonly DistanceField _field = new();
    private readonly List<Shelf> _shelves = [];
    private Texture? _page;

    // As if the last layer of a page were full, so that the first glyph opens one.
    private int _layer = Layers - 1;
    private int _top = PageSize;

    public static GlyphAtlas Shared => _shared ??= new GlyphAtlas();

    public List<Texture> Pages { get; } = [];

    public GlyphSlot Find(IGlyphSource source, ushort id)
    {
        if (_slots.TryGetValue((source, id), out var slot))
            return slot;
        using var outline = source.OutlineOf(id);
        if (outline != null && _field.Draw(outline))
            slot = Store();
        _slots[(source, id)] = slot;
        return slot;
    }

    private GlyphSlot Store()
    {
        var (x, y) = TakePlace(_field.Width, _field.Height);
        var shift = _layer * 8;
        var pixels = _page!.PixelRows;
        for (var row = 0; row < _field.Height; row++)
        {
            var from = _field.Texels.AsSpan(row * _field.Width, _field.Width);
            var to = pixels.Slice((y + row) * PageSize + x, _field.Width);
            for (var i = 0; i < from.Length; i++)
                to[i] |= (uint)from[i] << shift;
        }

        _page.Apply(y, _field.Height);
        const float texel = 1f / PageSize;
        const float em = 1f / DistanceField.Scale;
        return new GlyphSlot(
            _page,
            _layer,
            new Rect(x * texel, y * texel, _field.Width * texel, _field.Height * texel),
            new Rect(_field.Left * em, _field.Bottom * em, _field.Width * em, _field.Height * em));
    }

    /// <summary>Finds room on the shelf that the glyph fills best, or opens a new one.</summary>
    private (int X, int Y) TakePlace(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in _shelves)
        {
            if (shelf.Height >= height && shelf.Used + width <= PageSize && (best == null || shelf.Height < best.Height))
                best = shelf;
        }

        // A little waste is better than many thin shelves that fit nothing.
        if (best == null || best.Height > height + 8 && _top + height <= PageSize)
            best = OpenShelf(height);
        var x = best.Used;
        best.Used += width;
        return (x, best.Bottom);
    }

    private Shelf OpenShelf(int height)
    {
        if (_top + height > PageSize)
            OpenLayer();
        var shelf = new Shelf(_top, height);
        _top += height;
        _shelves.Add(shelf);
        return shelf;
    }

    private void OpenLayer()
    {
        _shelves.Clear();
        _top = 0;
        if (++_layer < Layers)
            return;
        _layer = 0;
        _page = new Texture(PageSize, PageSize, $"Glyphs {Pages.Count + 1}") { HoldsValues = true };
        Pages.Add(_page);
    }

    private sealed class Shelf(int bottom, int height)
    {
        public int Bottom { get; } = bottom;

        public int Height { get; } = height;

        public int Used { get; set; }
    }
}
