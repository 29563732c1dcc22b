/*
 * Turns a sprite into textured triangles in a draw list. Add has SliceAxis cut each axis into
 * pieces, and then writes one quad for each pair of a column and a row, so four borders and a
 * stretched middle give 3 x 3 quads. The pieces pass through the static lists Columns and Rows,
 * which each call clears and refills, so calls must not overlap on different threads.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Generates the quads of simple, sliced and tiled sprites.</summary>
internal static class SpriteGeometry
{
    /// <summary>The greatest number of tiles in one direction. A sprite that needs more is stretched instead.</summary>
    private const int MaxTiles = 100;

    private static readonly List<Piece> Columns = [];
    private static readonly List<Piece> Rows = [];

    /// <summary>Adds a sprite in its original size.</summary>
    public static void Add(DrawList list, Sprite sprite, in Matrix4x4 toWorld, Material material, DrawOrder order) =>
        Add(list, sprite, SpriteMode.Simple, sprite.Size, toWorld, material, Color.White, order);

    /// <summary>Adds a sprite in a given size.</summary>
    public static void Add(
        DrawList list, Sprite sprite, SpriteMode mode, Vector2 size, in Matrix4x4 toWorld, Material material, Color color, DrawOrder order)
    {
        var texture = sprite.Texture;
        var area = sprite.Area;
        // With zero borders and no repetition SliceAxis yields at most one piece per axis, so a
        // simple sprite is a single quad.
        var border = mode == SpriteMode.Simple ? Vector4.Zero : sprite.Border;
        var unit = sprite.PixelsPerUnit;
        SliceAxis(Columns, size.X, area.X, area.Width, border.X, border.Z, unit, mode == SpriteMode.Tiled);
        SliceAxis(Rows, size.Y, area.Y, area.Height, border.Y, border.W, unit, mode == SpriteMode.Tiled);

        // Needs both lists complete, because the loops below fill exactly six vertices for each
        // pair of pieces.
        var vertices = list.AddTriangles(Columns.Count * Rows.Count * 6, material, texture, order);
        var pivot = sprite.Pivot * size;
        var packed = color.Packed;
        var pixel = new Vector2(1f / texture.Width, 1f / texture.Height);
        var next = 0;
        foreach (var row in Rows)
        {
            foreach (var column in Columns)
            {
                var low = new Vector2(column.From, row.From) - pivot;
                var high = new Vector2(column.To, row.To) - pivot;
                var lowUv = new Vector2(column.PixelFrom, row.PixelFrom) * pixel;
                var highUv = new Vector2(column.PixelTo, row.PixelTo) * pixel;
                WriteQuad(vertices.Slice(next, 6), low, high, lowUv, highUv, toWorld, packed);
                next += 6;
            }
        }
    }

    /// <summary>
    /// Both triangles run in the same direction, lower left, upper left, upper right and lower
    /// left, upper right, lower right; the two shared corners are copied instead of transformed
    /// again.
    /// </summary>
    private static void WriteQuad(Span<DrawVertex> vertices, Vector2 low, Vector2 high, Vector2 lowUv, Vector2 highUv, in Matrix4x4 toWorld, uint color)
    {
        vertices[0] = Vertex(low.X, low.Y, lowUv.X, lowUv.Y, toWorld, color);
        vertices[1] = Vertex(low.X, high.Y, lowUv.X, highUv.Y, toWorld, color);
        vertices[2] = Vertex(high.X, high.Y, highUv.X, highUv.Y, toWorld, color);
        vertices[3] = vertices[0];
        vertices[4] = vertices[2];
        vertices[5] = Vertex(high.X, low.Y, highUv.X, lowUv.Y, toWorld, color);
    }

    private static DrawVertex Vertex(float x, float y, float u, float v, in Matrix4x4 toWorld, uint color) => new()
    {
        Position = Vector3.Transform(new Vector3(x, y, 0), toWorld),
        Uv = new Vector2(u, v),
        Color = color,
    };

    /// <summary>Divides one axis into pieces: the borders keep their size, and the middle is stretched or repeated.</summary>
    private static void SliceAxis(List<Piece> pieces, float size, float pixelFrom, float pixels, float before, float after, float unit, bool repeats)
    {
        pieces.Clear();
        // If the borders don't fit, both shrink by the same factor.
        var fit = before + after > 0 ? Math.Min(1, Math.Abs(size) * unit / (before + after)) : 1;
        // Borders of 30 and 10 pixels at 100 pixels per unit need 0.4. A size of 0.2 makes fit
        // 0.5, so start and end meet at 0.15 and no room is left for the middle. The border pieces
        // still show all their pixels, only smaller.
        var start = before / unit * fit;
        var end = size - after / unit * fit;
        if (start > 0)
            pieces.Add(new Piece(0, start, pixelFrom, pixelFrom + before));
        SliceMiddle(pieces, start, end, pixelFrom + before, pixelFrom + pixels - after, unit, repeats);
        if (end < size)
            pieces.Add(new Piece(end, size, pixelFrom + pixels - after, pixelFrom + pixels));
    }

    private static void SliceMiddle(List<Piece> pieces, float start, float end, float pixelFrom, float pixelTo, float unit, bool repeats)
    {
        var tile = (pixelTo - pixelFrom) / unit;
        // A tile of zero or less must not reach the loop below, which would never advance. The
        // limit holds for each axis by itself, so one axis can be stretched while the other
        // repeats.
        if (!repeats || tile <= 0 || (end - start) / tile > MaxTiles)
        {
            if (end != start)
                pieces.Add(new Piece(start, end, pixelFrom, pixelTo));
            return;
        }

        // The tolerance of a thousandth of a tile keeps rounding errors from adding a sliver at
        // the end.
        for (var at = start; at < end - tile * 0.001f; at += tile)
        {
            var to = Math.Min(at + tile, end);
            // The last tile is cut, not squeezed: from 0 to 2.5 with tiles of 1 and 100 pixels per
            // unit, the third piece shows only 50 pixels.
            pieces.Add(new Piece(at, to, pixelFrom, pixelFrom + (to - at) * unit));
        }
    }

    private readonly record struct Piece(float From, float To, float PixelFrom, float PixelTo);
}
