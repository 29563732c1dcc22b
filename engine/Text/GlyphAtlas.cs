using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>The glyph atlas shared by all fonts. Each glyph is rasterised once, on first use, and serves all sizes.</summary>
/// <remarks>Each of the four colour channels of a page stores glyphs of its own.</remarks>
internal sealed class GlyphAtlas
{
    /// <summary>The width and height of a page in texels.</summary>
    /// <remarks>interface.glsl repeats it.</remarks>
    public const int PageSize = 1024;

    private const int Channels = 4;
    private const int BitsPerChannel = 8;

    private const float UvPerTexel = 1f / PageSize;
    private const float EmPerTexel = 1f / DistanceField.Scale;

    /// <summary>The number of glyphs that are rasterised in parallel before they are stored.</summary>
    private const int BatchSize = 32;

    /// <summary>The height in texels by which a shelf may exceed a glyph as long as there is room for a new shelf.</summary>
    /// <remarks>A little waste is better than many low shelves, which only low glyphs can use.</remarks>
    private const int MaxWastedHeight = 8;

    private static GlyphAtlas? _shared;

    private readonly Dictionary<(IGlyphSource Source, ushort Id), GlyphSlot> _slots = [];
    private readonly List<(IGlyphSource Source, ushort Id)> _missing = [];
    private readonly DistanceField[] _fields = new DistanceField[BatchSize];
    private readonly bool[] _drawn = new bool[BatchSize];
    private readonly List<Shelf> _shelves = [];
    private Texture? _page;
    private int _pages;

    // The initial values are those of a full page, so that the first glyph creates one.
    private int _channel = Channels - 1;
    private int _top = PageSize;

    private GlyphAtlas()
    {
        for (var i = 0; i < BatchSize; i++)
            _fields[i] = new DistanceField();
    }

    public static GlyphAtlas Shared => _shared ??= new GlyphAtlas();

    /// <summary>The page that receives the next glyph.</summary>
    public Texture Page
    {
        get
        {
            if (_page == null)
                OpenChannel();
            return _page!;
        }
    }

    public GlyphSlot GetOrRasterise(IGlyphSource source, ushort id)
    {
        if (_slots.TryGetValue((source, id), out var known))
            return known;
        var slot = _fields[0].Draw(source, id) ? Store(_fields[0]) : default;
        _slots.Add((source, id), slot);
        return slot;
    }

    /// <summary>Rasterises all of a text's new glyphs in parallel, because the first screen in another language may need hundreds.</summary>
    public void Prepare(List<ShapedGlyph> glyphs)
    {
        foreach (ref readonly var glyph in CollectionsMarshal.AsSpan(glyphs))
        {
            if (_slots.TryAdd((glyph.Source, glyph.Id), default))
                _missing.Add((glyph.Source, glyph.Id));
        }

        for (var start = 0; start < _missing.Count; start += BatchSize)
            DrawBatch(start, Math.Min(BatchSize, _missing.Count - start));
        _missing.Clear();
    }

    private void DrawBatch(int start, int count)
    {
        if (count == 1)
            DrawOne(0);
        else
            Parallel.For(0, count, DrawOne);
        for (var i = 0; i < count; i++)
        {
            if (_drawn[i])
                _slots[_missing[start + i]] = Store(_fields[i]);
        }

        void DrawOne(int i) => _drawn[i] = _fields[i].Draw(_missing[start + i].Source, _missing[start + i].Id);
    }

    private GlyphSlot Store(DistanceField field)
    {
        var (x, y) = Allocate(field.Width, field.Height);
        var shift = _channel * BitsPerChannel;
        var pixels = _page!.PixelRows;
        for (var row = 0; row < field.Height; row++)
        {
            var from = field.Texels.AsSpan(row * field.Width, field.Width);
            var to = pixels.Slice((y + row) * PageSize + x, field.Width);
            for (var i = 0; i < from.Length; i++)
                to[i] |= (uint)from[i] << shift;
        }

        _page.Apply(y, field.Height);
        return new GlyphSlot(
            _page,
            _channel,
            new Rect(x * UvPerTexel, y * UvPerTexel, field.Width * UvPerTexel, field.Height * UvPerTexel),
            new Rect(field.Left * EmPerTexel, field.Bottom * EmPerTexel, field.Width * EmPerTexel, field.Height * EmPerTexel));
    }

    /// <summary>Reserves an area on the shelf whose height fits best, or on a new one.</summary>
    private (int X, int Y) Allocate(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in _shelves)
        {
            if (shelf.Height >= height && shelf.Used + width <= PageSize && (best == null || shelf.Height < best.Height))
                best = shelf;
        }

        var hasRoomForShelf = _top + height <= PageSize;
        if (best == null || (hasRoomForShelf && best.Height > height + MaxWastedHeight))
            best = OpenShelf(height);
        var x = best.Used;
        best.Used += width;
        return (x, best.Bottom);
    }

    private Shelf OpenShelf(int height)
    {
        if (_top + height > PageSize)
            OpenChannel();
        var shelf = new Shelf(_top, height);
        _top += height;
        _shelves.Add(shelf);
        return shelf;
    }

    private void OpenChannel()
    {
        _shelves.Clear();
        _top = 0;
        if (++_channel < Channels)
            return;
        _channel = 0;
        _page = new Texture(PageSize, PageSize, $"Glyphs {++_pages}") { HasDataInAlpha = true };
    }

    /// <summary>A horizontal strip of a channel in which glyphs of similar height stand side by side.</summary>
    private sealed class Shelf(int bottom, int height)
    {
        public int Bottom { get; } = bottom;

        public int Height { get; } = height;

        public int Used { get; set; }
    }
}
