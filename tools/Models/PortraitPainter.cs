using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Models;

/// <summary>A software renderer that draws models in the light of the world, with the same result on every machine.</summary>
internal sealed class PortraitPainter
{
    /// <summary>The number of samples in each pixel, for anti-aliasing. The processor calculates with all of them at the same time.</summary>
    private const int SamplesPerPixel = PortraitSamples.PerPixel;

    /// <summary>The empty border, as a share of the picture's size.</summary>
    private const float Margin = 0.06f;

    /// <summary>The mean side of a piece's triangles up to which it looks round, in pixels.</summary>
    /// <remarks>The triangles of coarser pieces are divided into at most <see cref="MaxSteps"/> parts along each side.</remarks>
    private const float MaxSmoothSide = 6;

    private const int MaxSteps = 3;

    /// <summary>The angle at which the viewer looks down, in radians.</summary>
    private const float Pitch = 0.1f;

    /// <summary>Wrapped diffuse lighting: the sun reaches all surfaces whose cosine with its direction is above the negative of this.</summary>
    private const float SunWrap = 0.4f;

    /// <summary>Twice the area of the smallest triangle that is painted, in square pixels.</summary>
    private const float MinTriangleArea = 1e-5f;

    /// <summary>The strength of the light that shines around the outline of a figure.</summary>
    private const float RimLight = 0.12f;

    /// <summary>The direction to the sun, which is behind the viewer's right shoulder.</summary>
    private static readonly Vector3 ToSun = Vector3.Normalize(new Vector3(-0.45f, 0.75f, 0.6f));

    // The light of the world's outdoor areas.
    private static readonly Vector3 Sun = new(0.42f, 0.4f, 0.36f);
    private static readonly Vector3 Sky = new(0.68f, 0.69f, 0.72f);
    private static readonly Vector3 Ground = new(0.784f, 0.722f, 0.675f);

    /// <summary>The colour by which white surfaces are multiplied at the outline of a figure.</summary>
    private static readonly Vector3 WhiteRim = new(0.6f, 0.68f, 0.85f);

    /// <summary>A colour counts as white from this value of its darkest channel.</summary>
    private const float DarkestWhite = 0.78f;

    /// <summary>The colour by which a surface is multiplied where the ambient occlusion is strongest.</summary>
    private static readonly Vector3 FullyOccluded = new(0.66f, 0.6f, 0.62f);

    // The places of the samples in a pixel. No two are in the same row or column, so that nearly upright and level edges are smooth, too.
    private static readonly Vector256<float> SampleX = Vector256.Create(9f, 7, 13, 5, 3, 1, 11, 15) / 16;
    private static readonly Vector256<float> SampleY = Vector256.Create(5f, 11, 9, 3, 13, 7, 15, 1) / 16;

    /// <summary>The size of the picture in pixels.</summary>
    private readonly int _size;

    private readonly int _maxSteps;
    private readonly PortraitSamples _samples;

    private PortraitPainter(int size, int maxSteps)
    {
        _size = size;
        _maxSteps = maxSteps;
        _samples = PortraitSamples.Empty(_size);
    }

    /// <summary>Paints a square picture with a transparent background, and returns it as a PNG file.</summary>
    /// <param name="pieces">The visible meshes. Figures face the viewer.</param>
    /// <param name="yaw">The angle by which the figure turns to the side, in degrees.</param>
    /// <param name="heights">The lower and the upper limit, in metres, of the part that is fitted into the picture; null to fit the whole figure.</param>
    /// <param name="size">The width and height in pixels.</param>
    /// <param name="isRounded">Whether to bend the triangles to their normals, which suits everything but buildings.</param>
    public static byte[] Paint(IReadOnlyList<PortraitPiece> pieces, float yaw, Vector2? heights, int size, bool isRounded = true)
    {
        using var picture = Draw(pieces, yaw, heights, size, metres: null, isRounded);
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(TextureCompressor.FastPng)!;
        return file.ToArray();
    }

    /// <summary>Paints a picture that becomes a part of another one.</summary>
    /// <param name="heights">The limits, in metres, of the part that is fitted into the picture; null for all. Ignored with <paramref name="metres"/>.</param>
    /// <param name="metres">The height that the picture covers, with the ground near its lower edge; null to fit it to the figure.</param>
    public static SKImage PaintImage(IReadOnlyList<PortraitPiece> pieces, float yaw, Vector2? heights, int size, float? metres = null)
    {
        using var picture = PaintBitmap(pieces, yaw, heights, size, metres);
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);
    }

    /// <summary>Paints a picture on which something else can be drawn.</summary>
    public static SKBitmap PaintBitmap(IReadOnlyList<PortraitPiece> pieces, float yaw, Vector2? heights, int size, float? metres = null)
    {
        using var picture = Draw(pieces, yaw, heights, size, metres, isRounded: true);
        var part = new SKBitmap(new SKImageInfo(size, size).WithColorSpace(SKColorSpace.CreateSrgb()));
        using var pixels = picture.PeekPixels();
        pixels.ReadPixels(part.Info, part.GetPixels(), part.RowBytes);
        return part;
    }

    /// <summary>The position of a point of a figure in a picture that covers the given height, from 0 to 1 and from the upper left.</summary>
    public static Vector2 Project(Vector3 point, float yaw, float metres)
    {
        var projected = Vector3.Transform(point, ViewFrom(yaw)) / metres;
        return new Vector2(0.5f - projected.X, 1 - Margin - projected.Y);
    }

    private static SKBitmap Draw(IReadOnlyList<PortraitPiece> pieces, float yaw, Vector2? heights, int size, float? metres, bool isRounded)
    {
        var view = ViewFrom(yaw);
        var positions = pieces.Select(piece => Array.ConvertAll(piece.Positions, position => Vector3.Transform(position, view))).ToArray();
        var visible = positions.SelectMany(static piece => piece)
            .Where(position => heights is not { } limits || (position.Y > limits.X && position.Y < limits.Y))
            .ToArray();
        var low = visible.Aggregate(Vector3.Min);
        var high = visible.Aggregate(Vector3.Max);
        var scale = (1 - Margin * 2) / MathF.Max(high.X - low.X, high.Y - low.Y);
        var middle = (low + high) / 2;
        if (metres is { } covered)
        {
            scale = 1 / covered;
            middle = new Vector3(0, covered * (0.5f - Margin), 0);
        }

        var painter = new PortraitPainter(size, isRounded ? MaxSteps : 1);
        // Solid parts first, since patches lie on them and transparent parts are blended over them.
        foreach (var isTransparent in new[] { false, true })
            foreach (var isPatch in new[] { false, true })
                for (var i = 0; i < pieces.Count; i++)
                {
                    if (pieces[i].Material.IsTransparent == isTransparent)
                        painter.Draw(pieces[i], positions[i], view, scale * painter._size, middle, isPatch);
                }

        return painter.Finish();
    }

    /// <summary>The rotation to the space of the viewer, who looks slightly down.</summary>
    private static Matrix4x4 ViewFrom(float yaw) => Matrix4x4.CreateRotationY(yaw * MathF.PI / 180) * Matrix4x4.CreateRotationX(Pitch);

    /// <summary>Draws the patches of a piece, or everything else.</summary>
    private void Draw(PortraitPiece piece, Vector3[] positions, Matrix4x4 view, float scale, Vector3 middle, bool isPatch)
    {
        var indices = piece.Mesh.Triangles[0];
        var firstOfPatches = indices.Length - piece.PatchCorners;
        var first = isPatch ? firstOfPatches : 0;
        var end = isPatch ? indices.Length : firstOfPatches;
        if (first == end)
            return;
        var normals = Array.ConvertAll(piece.Normals, normal => Vector3.TransformNormal(normal, view));
        // All triangles of a piece are divided alike, or gaps would open between them.
        var steps = Math.Clamp((int)MathF.Ceiling(MeanSide(positions, indices) * scale / MaxSmoothSide), 1, _maxSteps);
        Span<PortraitCorner> points = stackalloc PortraitCorner[RoundedTriangle.PointCount(steps)];
        for (var i = first; i < end; i += 3)
        {
            RoundedTriangle.Divide(CornerAt(indices[i]), CornerAt(indices[i + 1]), CornerAt(indices[i + 2]), steps, points);
            foreach (ref var point in points)
                point = OnPicture(point);
            // The points lie in rows, each of which has one point less than the row before it.
            var here = 0;
            for (var row = steps; row > 0; row--, here++)
            {
                for (var left = row; left > 0; left--, here++)
                {
                    var above = here + row + 1;
                    Fill(piece.Material, points[here], points[above], points[here + 1], isPatch);
                    if (left > 1)
                        Fill(piece.Material, points[above], points[above + 1], points[here + 1], isPatch);
                }
            }
        }

        PortraitCorner CornerAt(int index) => new(positions[index], normals[index], piece.Mesh.Uvs[index], piece.Mesh.Normals[index].Length());

        // The viewer looks against the z axis, and so sees the x axis point to the left.
        PortraitCorner OnPicture(PortraitCorner corner)
        {
            var x = _size / 2f - (corner.Position.X - middle.X) * scale;
            var y = _size / 2f - (corner.Position.Y - middle.Y) * scale;
            return corner with { Position = new Vector3(x, y, corner.Position.Z) };
        }
    }

    private void Fill(PortraitMaterial material, in PortraitCorner a, in PortraitCorner b, in PortraitCorner c, bool isPatch)
    {
        var p = a.Position;
        var q = b.Position;
        var r = c.Position;
        var area = (q.X - p.X) * (r.Y - p.Y) - (q.Y - p.Y) * (r.X - p.X);
        // Back faces are culled as in the game, which hides the arcs of closed eyes. The area is NaN if a corner has no normal.
        if (float.IsNaN(area) || area < MinTriangleArea)
            return;
        var low = Vector3.Min(p, Vector3.Min(q, r));
        var high = Vector3.Max(p, Vector3.Max(q, r));
        var left = Math.Max((int)low.X, 0);
        var top = Math.Max((int)low.Y, 0);
        var right = Math.Min((int)high.X, _size - 1);
        var bottom = Math.Min((int)high.Y, _size - 1);
        if (left > right || top > bottom)
            return;
        _samples.Include(left, top, right, bottom);
        var triangle = new PortraitTriangle(a, b, c);
        for (var y = top; y <= bottom; y++)
            for (var x = left; x <= right; x++)
            {
                var sampleX = SampleX + Vector256.Create((float)x);
                var sampleY = SampleY + Vector256.Create((float)y);
                var u = ((Vector256.Create(q.X) - sampleX) * (Vector256.Create(r.Y) - sampleY)
                    - (Vector256.Create(q.Y) - sampleY) * (Vector256.Create(r.X) - sampleX)) / area;
                var v = ((Vector256.Create(r.X) - sampleX) * (Vector256.Create(p.Y) - sampleY)
                    - (Vector256.Create(r.Y) - sampleY) * (Vector256.Create(p.X) - sampleX)) / area;
                var w = Vector256<float>.One - u - v;
                var isInside = Vector256.GreaterThanOrEqual(Vector256.Min(u, Vector256.Min(v, w)), Vector256<float>.Zero);
                var insideCount = BitOperations.PopCount(isInside.ExtractMostSignificantBits());
                if (insideCount == 0)
                    continue;
                var depths = u * p.Z + v * q.Z + w * r.Z;
                var middle = triangle.At(Mean(u), Mean(v), Mean(w));
                Shade((y * _size + x) * SamplesPerPixel, material, middle, isInside, depths, isPatch);

                float Mean(Vector256<float> ofSamples) => Vector256.Sum(ofSamples & isInside) / insideCount;
            }
    }

    /// <summary>Paints the samples of a pixel that lie in a triangle, unless something nearer covers them.</summary>
    /// <param name="first">The pixel's first sample.</param>
    /// <param name="middle">The middle of the samples in the triangle, whose colour all of them get.</param>
    private void Shade(int first, PortraitMaterial material, in PortraitPoint middle, Vector256<float> isInside, Vector256<float> depths, bool isPatch)
    {
        var depthsOfPixel = _samples.Depths.AsSpan(first, SamplesPerPixel);
        var nearest = Vector256.Create<float>(depthsOfPixel);
        var normal = Vector3.Normalize(middle.Normal);
        var isVisible = isInside & (isPatch ? LieOn(nearest, depths, normal.Z) : Vector256.GreaterThan(depths, nearest));
        var visible = isVisible.ExtractMostSignificantBits();
        if (visible == 0)
            return;
        var colour = material.At(middle.Uv);
        var albedo = colour.AsVector3() * Vector3.Lerp(FullyOccluded, Vector3.One, MathF.Min(middle.Light, 1));
        var added = new Vector4(Lit(albedo, normal), 1) * colour.W;
        if (!material.IsTransparent)
            Vector256.ConditionalSelect(isVisible, Vector256.Max(depths, nearest), nearest).CopyTo(depthsOfPixel);
        var colours = _samples.Colours.AsSpan(first, SamplesPerPixel);
        for (; visible != 0; visible &= visible - 1)
        {
            ref var painted = ref colours[BitOperations.TrailingZeroCount(visible)];
            painted = added + painted * (1 - colour.W);
        }
    }

    /// <summary>Whether the samples of a patch lie on the surface at the given depths.</summary>
    /// <remarks>
    /// A patch hovers a little above its surface, which bulges where it is drawn round. Seen from the side, the patch would stand out beyond the
    /// outline, and the bulge would cover it.
    /// </remarks>
    /// <param name="facing">The cosine of the angle between the patch's normal and the direction to the viewer.</param>
    private static Vector256<float> LieOn(Vector256<float> surface, Vector256<float> depths, float facing)
    {
        // Distances along the gaze. A bulge covers more of it if the surface is seen from the side.
        const float MaxHeightMetres = 0.08f;
        const float MaxBulgeMetres = 0.003f;
        const float MinFacing = 0.2f;

        // Of a patch that is seen almost from the side, only a splinter would be visible.
        const float MinVisibleFacing = 0.12f;
        if (facing <= MinVisibleFacing)
            return Vector256<float>.Zero;
        return Vector256.LessThan(depths, surface + Vector256.Create(MaxHeightMetres))
            & Vector256.GreaterThan(depths, surface - Vector256.Create(MaxBulgeMetres / MathF.Max(facing, MinFacing)));
    }

    /// <summary>The mean length of the first sides of all triangles.</summary>
    private static float MeanSide(Vector3[] positions, int[] indices)
    {
        var sum = 0f;
        for (var i = 0; i < indices.Length; i += 3)
            sum += Vector3.Distance(positions[indices[i]], positions[indices[i + 1]]);
        return sum * 3 / Math.Max(indices.Length, 1);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector3 Lit(Vector3 colour, Vector3 normal)
    {
        var sun = Math.Clamp((Vector3.Dot(normal, ToSun) + SunWrap) / (1 + SunWrap), 0, 1);
        var rim = 1 - MathF.Max(normal.Z, 0);
        var lit = colour * (Vector3.Lerp(Ground, Sky, normal.Y * 0.5f + 0.5f) + Sun * sun) + Sky * (rim * rim * rim * RimLight);
        // White things would vanish on a white card without an outline.
        var darkest = MathF.Min(colour.X, MathF.Min(colour.Y, colour.Z));
        var whiteness = Math.Clamp((darkest - DarkestWhite) / (1 - DarkestWhite), 0, 1);
        return lit * Vector3.Lerp(Vector3.One, WhiteRim, whiteness * rim * rim);
    }

    /// <summary>Returns the mean colours of the samples in each pixel.</summary>
    private SKBitmap Finish()
    {
        // The format of SKColor.
        var picture = new SKBitmap(new SKImageInfo(_size, _size, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        var pixels = MemoryMarshal.Cast<byte, SKColor>(picture.GetPixelSpan());
        pixels.Clear();
        for (var y = _samples.Top; y <= _samples.Bottom; y++)
            for (var x = _samples.Left; x <= _samples.Right; x++)
            {
                var pixel = y * _size + x;
                var sum = Vector4.Zero;
                foreach (var sample in _samples.Colours.AsSpan(pixel * SamplesPerPixel, SamplesPerPixel))
                    sum += Vector4.Min(sample, Vector4.One);
                if (sum.W > 0)
                    pixels[pixel] = PixelColour.Of((sum / sum.W) with { W = sum.W / SamplesPerPixel });
            }

        return picture;
    }
}
