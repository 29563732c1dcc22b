using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Divides a sprite into columns and rows: the borders keep their size, and the middle is stretched or repeated.</summary>
internal sealed class SpriteSlices
{
    /// <summary>A sprite with more pieces than this has wrong settings. Its middle is stretched instead, because so many would take too long.</summary>
    private const int MaxPieces = 10_000;

    /// <summary>The fraction of a tile up to which the last one is left out, because it would exist only through rounding errors.</summary>
    private const float MinLastTile = 0.001f;

    public List<SpritePiece> Columns { get; } = [];

    public List<SpritePiece> Rows { get; } = [];

    /// <param name="area">The sprite's area of the texture, in pixels.</param>
    /// <param name="border">The borders in pixels: left, bottom, right and top.</param>
    /// <param name="size">The size in which the sprite is drawn.</param>
    /// <param name="pixelsPerUnit">The number of pixels in a unit of that size.</param>
    /// <param name="repeats">Whether the middle is repeated.</param>
    public void Divide(Rect area, Vector4 border, Vector2 size, float pixelsPerUnit, bool repeats)
    {
        var columns = CountTiles(size.X, (area.Width - border.X - border.Z) / pixelsPerUnit);
        var rows = CountTiles(size.Y, (area.Height - border.Y - border.W) / pixelsPerUnit);
        var isTiled = repeats && columns * rows <= MaxPieces;
        Divide(Columns, size.X, area.X, area.Right, border.X, border.Z, pixelsPerUnit, isTiled);
        Divide(Rows, size.Y, area.Y, area.Top, border.Y, border.W, pixelsPerUnit, isTiled);
    }

    /// <summary>Returns the number of tiles that would fill the whole size, which is at least 1, because a part of a tile is a piece too.</summary>
    private static float CountTiles(float size, float tile) => tile > 0 ? Math.Max(1, Math.Abs(size) / tile) : 1;

    private static void Divide(
        List<SpritePiece> pieces, float size, float pixelFrom, float pixelTo, float before, float after, float pixelsPerUnit, bool repeats)
    {
        pieces.Clear();
        // If the borders don't fit, both shrink by the same factor.
        var fit = before + after > 0 ? Math.Min(1, Math.Abs(size) * pixelsPerUnit / (before + after)) : 1;
        var start = before / pixelsPerUnit * fit;
        var end = size - after / pixelsPerUnit * fit;
        if (start > 0)
            pieces.Add(new SpritePiece(0, start, pixelFrom, pixelFrom + before, IsMiddle: false));
        if (repeats && pixelTo - after > pixelFrom + before)
            AddTiles(pieces, start, end, pixelFrom + before, pixelTo - after, pixelsPerUnit);
        else if (end != start)
            pieces.Add(new SpritePiece(start, end, pixelFrom + before, pixelTo - after, IsMiddle: true));
        if (end < size)
            pieces.Add(new SpritePiece(end, size, pixelTo - after, pixelTo, IsMiddle: false));
    }

    private static void AddTiles(List<SpritePiece> pieces, float start, float end, float pixelFrom, float pixelTo, float pixelsPerUnit)
    {
        var tile = (pixelTo - pixelFrom) / pixelsPerUnit;
        for (var at = start; at < end - tile * MinLastTile; at += tile)
        {
            var to = Math.Min(at + tile, end);
            pieces.Add(new SpritePiece(at, to, pixelFrom, pixelFrom + (to - at) * pixelsPerUnit, IsMiddle: true));
        }
    }
}
