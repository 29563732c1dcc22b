using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>The triangles of a <see cref="Patch"/> before it is projected onto the parts of a model.</summary>
/// <param name="Points">The points of the flat patch, from -1 to 1 in both directions.</param>
/// <param name="Corners">The indices of the points at the corners of all triangles.</param>
internal sealed record PatchMesh(IReadOnlyList<Vector2> Points, IReadOnlyList<int> Corners)
{
    /// <summary>The number of points that a fine mesh has for the arc that replaces an eye while it is shut.</summary>
    public const int PointsOfFineShutEye = 2 * (FineArcSegments + 1);

    private const int FineArcSegments = 14;
    private const int CoarseArcSegments = 7;

    /// <param name="isFine">Whether the patch belongs to a fine mesh.</param>
    public static PatchMesh Of(Patch patch, bool isFine) => patch.Form switch
    {
        PatchForm.Rectangle => Rectangle(isFine),
        PatchForm.Oval => Oval(MathF.Max(patch.HalfSize.X, patch.HalfSize.Y), isFine),
        _ => MouthPiece(patch, isFine),
    };

    /// <summary>The arc that replaces an eye while it is shut.</summary>
    public static PatchMesh ShutEye(Patch eye, bool isFine)
    {
        // Shares of the eye's half width and half height; the thickness at the ends is a share of that in the middle.
        const float HalfThickness = 0.11f;
        const float ThicknessAtEnds = 0.6f;
        const float ArcHalfWidth = 0.88f;
        const float ArcHeight = 0.5f;
        const float ArcBottom = -0.35f;
        // The arc is a half circle without this share at each end.
        const float MissingShare = 0.1f;
        var segments = isFine ? FineArcSegments : CoarseArcSegments;
        var points = new List<Vector2>();
        for (var i = 0; i <= segments; i++)
        {
            var (up, right) = MathF.SinCos(float.Lerp(1 - MissingShare, MissingShare, (float)i / segments) * MathF.PI);
            var centre = new Vector2(right * ArcHalfWidth, up * ArcHeight + ArcBottom);
            var isEnd = i == 0 || i == segments;
            var across = new Vector2(right * eye.HalfSize.Y / eye.HalfSize.X, up) * (isEnd ? HalfThickness * ThicknessAtEnds : HalfThickness);
            points.Add(centre - across);
            points.Add(centre + across);
        }

        return Strip(points);
    }

    /// <summary>The eyes of a model, which are the tallest upright ovals on the eyes' joint.</summary>
    public static IEnumerable<Patch> EyesOf(Model model)
    {
        var ovals = model.Patches.Where(static patch => patch is { Joint: MeshBuilder.EyesJoint, Form: PatchForm.Oval } && patch.HalfSize.Y > patch.HalfSize.X)
            .ToList();
        var tallest = ovals.Select(static oval => oval.HalfSize.Y).DefaultIfEmpty().Max();
        return ovals.Where(oval => oval.HalfSize.Y == tallest);
    }

    /// <summary>The number of triangle corners that belong to patches, which are the last ones of a model's mesh.</summary>
    public static int CornersIn(Model model, bool isFine) =>
        model.Patches.Sum(patch => Of(patch, isFine).Corners.Count) + EyesOf(model).Sum(eye => ShutEye(eye, isFine).Corners.Count);

    private static PatchMesh Rectangle(bool isFine)
    {
        // A fine head is rounder, and would show through the long edges of a coarse patch.
        var columns = isFine ? 12 : 6;
        var rows = isFine ? 6 : 3;
        var points = new List<Vector2>();
        var corners = new List<int>();
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
                points.Add(new Vector2(column * 2f / columns - 1, row * 2f / rows - 1));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var corner = row * (columns + 1) + column;
                var above = corner + columns + 1;
                corners.AddRange([corner, above, above + 1, corner, above + 1, corner + 1]);
            }

        return new PatchMesh(points, corners);
    }

    /// <param name="radius">The longer radius, in metres.</param>
    private static PatchMesh Oval(float radius, bool isFine)
    {
        const float RingMetres = 0.065f;
        const int MaxRings = 3;
        var sides = SidesOf(radius, isFine);
        var rings = Math.Clamp((int)MathF.Ceiling(radius / RingMetres), 1, MaxRings);
        var points = new List<Vector2> { Vector2.Zero };
        for (var ring = 1; ring <= rings; ring++)
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
                points.Add(new Vector2(sin, cos) * ring / rings);
            }

        var corners = new List<int>();
        for (var i = 0; i < sides; i++)
        {
            var here = 1 + i;
            var next = 1 + (i + 1) % sides;
            corners.AddRange([0, here, next]);
            for (var ring = 1; ring < rings; ring++)
            {
                corners.AddRange([here, here + sides, next + sides, here, next + sides, next]);
                here += sides;
                next += sides;
            }
        }

        return new PatchMesh(points, corners);
    }

    /// <summary>The number of corners with which an oval of a radius in metres still looks round.</summary>
    private static int SidesOf(float radius, bool isFine)
    {
        var sides = radius switch
        {
            < 0.03f => 8,
            < 0.055f => 12,
            _ => 16,
        };
        return isFine ? 2 * sides : sides;
    }

    /// <summary>The smile, the opening or the tongue of a mouth.</summary>
    private static PatchMesh MouthPiece(Patch patch, bool isFine)
    {
        var segments = isFine ? MouthOutline.FineSegments : MouthOutline.CoarseSegments;
        var pairs = MouthOutline.Of(patch.Form, patch.HalfSize.X / patch.HalfSize.Y, segments);
        return Strip([.. pairs.SelectMany(static pair => new[] { pair.Lower, pair.Upper })]);
    }

    /// <summary>The triangles between pairs of a lower and an upper point.</summary>
    private static PatchMesh Strip(List<Vector2> points)
    {
        var corners = new List<int>();
        for (var corner = 0; corner + 3 < points.Count; corner += 2)
            corners.AddRange([corner, corner + 1, corner + 3, corner, corner + 3, corner + 2]);
        return new PatchMesh(points, corners);
    }
}
