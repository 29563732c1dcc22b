using System;
using System.Buffers;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>Draws models in the light of the world, without a graphics card: the same picture on every machine.</summary>
internal sealed class PortraitPainter : IDisposable
{
    /// <summary>Each pixel is made of so many by so many.</summary>
    private const int Fineness = 3;

    private const float Margin = 0.06f;

    /// <summary>Sides of so many fine pixels look round; longer ones are divided, into at most <see cref="MostSteps"/> parts.</summary>
    private const float SmoothSide = 18;
    private const int MostSteps = 3;

    private static readonly Vector3 ToSun = Vector3.Normalize(new Vector3(-0.45f, 0.75f, 0.6f));
    private static readonly Vector3 Sun = new(0.42f, 0.4f, 0.36f);
    private static readonly Vector3 Sky = new(0.68f, 0.69f, 0.72f);
    private static readonly Vector3 Ground = new(0.784f, 0.722f, 0.675f);

    private static readonly Vector3 FullyOccluded = new(0.66f, 0.6f, 0.62f);

    private readonly int _size;
    private readonly int _mostSteps;
    private readonly Vector4[] _colours;
    private readonly float[] _depths;

    private PortraitPainter(int size, int mostSteps)
    {
        _size = size * Fineness;
        _mostSteps = mostSteps;
        // Fresh buffers of this size cost more in page faults than the painting does.
        _colours = ArrayPool<Vector4>.Shared.Rent(_size * _size);
        _depths = ArrayPool<float>.Shared.Rent(_size * _size);
        Array.Clear(_colours, 0, _size * _size);
        Array.Fill(_depths, float.MinValue, 0, _size * _size);
    }

    public void Dispose()
    {
        ArrayPool<Vector4>.Shared.Return(_colours);
        ArrayPool<float>.Shared.Return(_depths);
    }

    /// <param name="pieces">All that is seen. Figures look along z, and so at the painter.</param>
    /// <param name="yaw">How far they turn away from the painter, in degrees.</param>
    /// <param name="heights">The lowest and the highest that the picture shows; null: all of it.</param>
    /// <param name="size">Pixels along each side.</param>
    /// <param name="metres">How much the picture shows, with the ground at its lower edge; null: as much as there is to see.</param>
    /// <param name="isRounded">Whether the triangles are bent to their normals. A wall would bulge through its roof.</param>
    public static byte[] Paint(IReadOnlyList<PortraitPiece> pieces, float yaw, Vector2? heights, int size, float? metres = null, bool isRounded = true)
    {
        var turn = Turned(yaw);
        var places = pieces.Select(piece => Array.ConvertAll(piece.Positions, place => Vector3.Transform(place, turn))).ToArray();
        var seen = places.SelectMany(static piece => piece).Where(place => heights is not { } limits || (place.Y > limits.X && place.Y < limits.Y)).ToArray();
        var low = seen.Aggregate(Vector3.Min);
        var high = seen.Aggregate(Vector3.Max);
        var scale = (1 - Margin * 2) / MathF.Max(high.X - low.X, high.Y - low.Y);
        var middle = (low + high) / 2;
        if (metres is { } shown)
        {
            scale = 1 / shown;
            middle = new Vector3(0, shown * (0.5f - Margin), 0);
        }

        using var painter = new PortraitPainter(size, isRounded ? MostSteps : 1);
        foreach (var isSeeThrough in new[] { false, true })
        {
            for (var i = 0; i < pieces.Count; i++)
            {
                if (pieces[i].Material.IsSeeThrough == isSeeThrough)
                    painter.Add(pieces[i], places[i], turn, scale * painter._size, middle);
            }
        }

        return painter.Finish(size);
    }

    /// <summary>Where a point of a figure lies in a picture that shows some metres of it, each from 0 to 1 and from the upper left.</summary>
    public static Vector2 PlaceOf(Vector3 point, float yaw, float metres)
    {
        var seen = Vector3.Transform(point, Turned(yaw)) / metres;
        return new Vector2(0.5f - seen.X, 1 - Margin - seen.Y);
    }

    private static Matrix4x4 Turned(float yaw) => Matrix4x4.CreateRotationY(yaw * MathF.PI / 180) * Matrix4x4.CreateRotationX(0.1f);

    private void Add(PortraitPiece piece, Vector3[] places, Matrix4x4 turn, float scale, Vector3 middle)
    {
        var normals = Array.ConvertAll(piece.Normals, normal => Vector3.TransformNormal(normal, turn));
        var indices = piece.Mesh.Triangles[0];
        // A piece is divided evenly, or gaps would open between its triangles.
        var steps = Math.Clamp((int)MathF.Ceiling(MeanSide(places, indices) * scale / SmoothSide), 1, _mostSteps);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var rounded = RoundedTriangle.Of(CornerAt(indices[i]), CornerAt(indices[i + 1]), CornerAt(indices[i + 2]), steps);
            foreach (var (a, b, c) in rounded)
                Fill(piece.Material, OnPicture(a), OnPicture(b), OnPicture(c));
        }

        PortraitCorner CornerAt(int index) => new(places[index], normals[index], piece.Mesh.Uvs[index], piece.Mesh.Normals[index].Length());

        // The one who looks back along z has x on the left.
        PortraitCorner OnPicture(PortraitCorner corner) => corner with
        {
            Place = new Vector3(_size / 2f - (corner.Place.X - middle.X) * scale, _size / 2f - (corner.Place.Y - middle.Y) * scale, corner.Place.Z),
        };
    }

    private void Fill(PortraitMaterial material, PortraitCorner a, PortraitCorner b, PortraitCorner c)
    {
        var p = a.Place;
        var q = b.Place;
        var r = c.Place;
        var area = (q.X - p.X) * (r.Y - p.Y) - (q.Y - p.Y) * (r.X - p.X);
        // Back faces are culled as in the game, which hides the arcs of closed eyes.
        if (area < 1e-4f)
            return;
        var low = Vector3.Min(p, Vector3.Min(q, r));
        var high = Vector3.Max(p, Vector3.Max(q, r));
        for (var y = Math.Max((int)low.Y, 0); y <= Math.Min((int)high.Y + 1, _size - 1); y++)
            for (var x = Math.Max((int)low.X, 0); x <= Math.Min((int)high.X + 1, _size - 1); x++)
            {
                var u = ((q.X - x) * (r.Y - y) - (q.Y - y) * (r.X - x)) / area;
                var v = ((r.X - x) * (p.Y - y) - (r.Y - y) * (p.X - x)) / area;
                var w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0)
                    continue;
                var depth = p.Z * u + q.Z * v + r.Z * w;
                var pixel = y * _size + x;
                if (depth <= _depths[pixel])
                    continue;
                var colour = material.At(a.Uv * u + b.Uv * v + c.Uv * w);
                var openness = MathF.Min(a.Openness * u + b.Openness * v + c.Openness * w, 1);
                var albedo = new Vector3(colour.X, colour.Y, colour.Z) * Vector3.Lerp(FullyOccluded, Vector3.One, openness);
                var lit = Lit(albedo, Vector3.Normalize(a.Normal * u + b.Normal * v + c.Normal * w));
                if (!material.IsSeeThrough)
                    _depths[pixel] = depth;
                _colours[pixel] = new Vector4(lit, 1) * colour.W + _colours[pixel] * (1 - colour.W);
            }
    }

    private static float MeanSide(Vector3[] places, int[] indices)
    {
        var sum = 0f;
        for (var i = 0; i < indices.Length; i += 3)
            sum += Vector3.Distance(places[indices[i]], places[indices[i + 1]]);
        return sum * 3 / Math.Max(indices.Length, 1);
    }

    private static Vector3 Lit(Vector3 colour, Vector3 normal)
    {
        var sun = Math.Clamp((Vector3.Dot(normal, ToSun) + 0.4f) / 1.4f, 0, 1);
        var rim = 1 - MathF.Max(normal.Z, 0);
        return colour * (Vector3.Lerp(Ground, Sky, normal.Y * 0.5f + 0.5f) + Sun * sun) + Sky * (rim * rim * rim * 0.12f);
    }

    private byte[] Finish(int size)
    {
        var pixels = new SKColor[size * size];
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
            {
                var sum = Vector4.Zero;
                for (var j = 0; j < Fineness; j++)
                    for (var i = 0; i < Fineness; i++)
                        sum += Vector4.Min(_colours[(y * Fineness + j) * _size + x * Fineness + i], Vector4.One);
                var alpha = sum.W / (Fineness * Fineness);
                var colour = alpha > 0 ? sum / sum.W : Vector4.Zero;
                pixels[y * size + x] = new SKColor(Byte(colour.X), Byte(colour.Y), Byte(colour.Z), Byte(alpha));
            }

        // All at once: setting pixels one by one takes longer than painting them.
        using var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = pixels };
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    private static byte Byte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
