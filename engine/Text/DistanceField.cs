using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace GameEngine;

/// <summary>Computes the signed distance field of a glyph.</summary>
/// <remarks>It measures the distances from the outline, because those from a bitmap would be less accurate, above all in thin strokes.</remarks>
internal sealed class DistanceField
{
    /// <summary>The number of texels per em.</summary>
    /// <remarks>interface.glsl repeats it.</remarks>
    public const int Scale = 48;

    /// <summary>The greatest distance from the edge that the field stores, in texels. It limits the width of outlines and shadows.</summary>
    /// <remarks>interface.glsl repeats it.</remarks>
    public const int Reach = 8;

    /// <summary>The greatest distance between a curve and the line segments that approximate it, in texels.</summary>
    private const float Flatness = 0.03f;

    private const int MaxSegmentsPerCurve = 32;

    private static readonly Vector<float> LaneOffsets = CreateLaneOffsets();

    private readonly List<Segment> _segments = [];
    private float[] _distances = [];
    private byte[] _crossings = [];
    private int _stride;

    /// <summary>The texels, row by row from the lowest. They are 128 on the edge, and greater inside the glyph.</summary>
    /// <remarks>The array is reused, and can be longer than <see cref="Width"/> times <see cref="Height"/>.</remarks>
    public byte[] Texels { get; private set; } = [];

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>The left edge of the field, in texels from the pen position.</summary>
    public int Left { get; private set; }

    /// <summary>The lower edge of the field, in texels from the baseline.</summary>
    public int Bottom { get; private set; }

    /// <summary>Computes a glyph's field. Returns false if the glyph is blank.</summary>
    public bool Draw(IGlyphSource source, ushort glyph)
    {
        using var outline = source.OutlineOf(glyph);
        if (outline == null)
            return false;
        _segments.Clear();
        // Merge overlapping strokes, so that no edges remain inside the letter. The result uses the even-odd rule.
        using var merged = outline.Simplify();
        Flatten(merged ?? outline);
        if (_segments.Count == 0)
            return false;
        PrepareTexels();
        foreach (ref readonly var segment in CollectionsMarshal.AsSpan(_segments))
        {
            UpdateDistances(segment);
            MarkCrossings(segment);
        }

        WriteTexels();
        return true;
    }

    private void PrepareTexels()
    {
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (var segment in _segments)
        {
            min = Vector2.Min(min, segment.From);
            max = Vector2.Max(max, segment.From);
        }

        Left = (int)MathF.Floor(min.X) - Reach;
        Bottom = (int)MathF.Floor(min.Y) - Reach;
        Width = (int)MathF.Ceiling(max.X) + Reach - Left;
        Height = (int)MathF.Ceiling(max.Y) + Reach - Bottom;
        // Rows are padded, because UpdateDistances writes whole vectors and may go beyond the end of a row.
        _stride = Width + Vector<float>.Count;
        if (_distances.Length < _stride * Height)
        {
            _distances = new float[_stride * Height];
            _crossings = new byte[_stride * Height];
            Texels = new byte[_stride * Height];
        }

        _distances.AsSpan(0, _stride * Height).Fill(Reach * Reach);
        Array.Clear(_crossings, 0, _stride * Height);
    }

    /// <summary>Reduces the stored squared distances to those from a segment, where the segment is nearer.</summary>
    private void UpdateDistances(in Segment segment)
    {
        var from = segment.From - new Vector2(Left + 0.5f, Bottom + 0.5f);
        var direction = segment.To - segment.From;
        var squaredLength = direction.LengthSquared();
        var directionOverSquaredLength = squaredLength > 0 ? direction / squaredLength : Vector2.Zero;
        var firstX = Math.Max((int)(Math.Min(from.X, from.X + direction.X) - Reach), 0);
        var lastX = Math.Min((int)(Math.Max(from.X, from.X + direction.X) + Reach) + 1, Width - 1);
        var firstY = Math.Max((int)(Math.Min(from.Y, from.Y + direction.Y) - Reach), 0);
        var lastY = Math.Min((int)(Math.Max(from.Y, from.Y + direction.Y) + Reach) + 1, Height - 1);
        for (var y = firstY; y <= lastY; y++)
        {
            var awayY = y - from.Y;
            for (var x = firstX; x <= lastX; x += Vector<float>.Count)
            {
                var awayX = LaneOffsets + new Vector<float>(x - from.X);
                var fraction = awayX * directionOverSquaredLength.X + new Vector<float>(awayY * directionOverSquaredLength.Y);
                fraction = Vector.Min(Vector.Max(fraction, Vector<float>.Zero), Vector<float>.One);
                var offX = awayX - fraction * direction.X;
                var offY = new Vector<float>(awayY) - fraction * direction.Y;
                var row = _distances.AsSpan(y * _stride + x, Vector<float>.Count);
                Vector.Min(offX * offX + offY * offY, new Vector<float>(row)).CopyTo(row);
            }
        }
    }

    /// <summary>Marks the texels at which a segment crosses the rows. A texel is inside if the number of marks up to it in its row is odd.</summary>
    private void MarkCrossings(in Segment segment)
    {
        var from = segment.From - new Vector2(Left + 0.5f, Bottom + 0.5f);
        var to = segment.To - new Vector2(Left + 0.5f, Bottom + 0.5f);
        if (from.Y > to.Y)
            (from, to) = (to, from);
        var slope = (to.X - from.X) / (to.Y - from.Y);
        for (var y = (int)MathF.Ceiling(from.Y); y < to.Y; y++)
            _crossings[y * _stride + (int)MathF.Ceiling(from.X + (y - from.Y) * slope)] ^= 1;
    }

    private void WriteTexels()
    {
        for (var y = 0; y < Height; y++)
        {
            var inside = 0;
            for (var x = 0; x < Width; x++)
            {
                var at = y * _stride + x;
                inside ^= _crossings[at];
                var distance = MathF.Sqrt(_distances[at]) * (inside != 0 ? 1 : -1);
                Texels[y * Width + x] = (byte)Math.Clamp(128 + distance * (127f / Reach), 0, 255);
            }
        }
    }

    private void Flatten(SKPath outline)
    {
        Span<SKPoint> points = stackalloc SKPoint[4];
        using var steps = outline.CreateIterator(forceClose: true);
        for (var verb = steps.Next(points); verb != SKPathVerb.Done; verb = steps.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Line:
                    Add(ToTexels(points[0]), ToTexels(points[1]));
                    break;
                case SKPathVerb.Quad:
                    AddCurve(ToTexels(points[0]), ToTexels(points[1]), ToTexels(points[2]), 1);
                    break;
                case SKPathVerb.Conic:
                    AddCurve(ToTexels(points[0]), ToTexels(points[1]), ToTexels(points[2]), steps.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    AddCubic(ToTexels(points[0]), ToTexels(points[1]), ToTexels(points[2]), ToTexels(points[3]));
                    break;
            }
        }
    }

    private void AddCurve(Vector2 a, Vector2 b, Vector2 c, float weight)
    {
        var pieces = PiecesFor(a - 2 * b + c);
        var last = a;
        for (var i = 1; i <= pieces; i++)
        {
            var t = i / (float)pieces;
            var s = 1 - t;
            var middle = 2 * s * t * weight;
            var point = (a * (s * s) + b * middle + c * (t * t)) / (s * s + middle + t * t);
            Add(last, point);
            last = point;
        }
    }

    private void AddCubic(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var pieces = PiecesFor(3 * Vector2.Max(Vector2.Abs(a - 2 * b + c), Vector2.Abs(b - 2 * c + d)));
        var last = a;
        for (var i = 1; i <= pieces; i++)
        {
            var t = i / (float)pieces;
            var s = 1 - t;
            var point = a * (s * s * s) + b * (3 * s * s * t) + c * (3 * s * t * t) + d * (t * t * t);
            Add(last, point);
            last = point;
        }
    }

    private void Add(Vector2 from, Vector2 to)
    {
        if (from != to)
            _segments.Add(new Segment(from, to));
    }

    /// <summary>The number of line segments that approximate a curve.</summary>
    private static int PiecesFor(Vector2 bend) =>
        Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(bend.Length() / (4 * Flatness))), 1, MaxSegmentsPerCurve);

    private static Vector2 ToTexels(SKPoint point) => new(point.X * Scale, -point.Y * Scale);

    private static Vector<float> CreateLaneOffsets()
    {
        Span<float> steps = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < steps.Length; i++)
            steps[i] = i;
        return new Vector<float>(steps);
    }

    private readonly record struct Segment(Vector2 From, Vector2 To);
}
