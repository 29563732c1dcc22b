using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Clipper2Lib;

namespace WrenfoldTools.Models;

/// <summary>Calculates the outline of a <see cref="Sheet"/> as polygons in the sheet's own plane.</summary>
internal static class SheetOutline
{
    /// <summary>The number of decimal places to which coordinates are rounded, here and in <see cref="SheetSurface"/>.</summary>
    internal const int Digits = 4;

    /// <summary>The number of corners of a circle.</summary>
    private const int CircleCorners = 40;

    /// <summary>The greatest distance between a round corner and the polygon that takes its place, in metres.</summary>
    private const double ArcTolerance = 0.004;

    /// <summary>The distance of the bulges' centres from the outline, as a share of their spacing.</summary>
    /// <remarks>Large discs that reach out a little meet at wide angles, while small ones would leave sharp points between them.</remarks>
    private const float BulgeInset = 0.36f;

    /// <summary>The width of the strip that a sheet has under the one that covers it, in metres.</summary>
    private const float Overlap = 0.06f;

    /// <summary>The outline without the area that sheets with a picture cover.</summary>
    /// <remarks>Those are drawn later, so the covered pixels would be shaded for nothing.</remarks>
    public static PathsD Visible(Sheet sheet, IReadOnlyList<Sheet> all)
    {
        var outline = Of(sheet);
        var covers = Covers(sheet, all);
        return covers.Count > 0 ? Clipper.Difference(outline, covers, FillRule.NonZero, Digits) : outline;
    }

    /// <summary>The area in which higher sheets with a picture cover a sheet.</summary>
    public static PathsD Covers(Sheet sheet, IReadOnlyList<Sheet> all)
    {
        var samePlane = all.Where(other => other.Position == sheet.Position && other.Rotation == sheet.Rotation);
        var covers = samePlane.Where(other => other.Picture != null && other.Height > sheet.Height);
        return Clipper.Union([.. covers.SelectMany(static cover => Grown(Of(cover), -Overlap))], [], FillRule.NonZero, Digits);
    }

    /// <summary>The whole outline of a sheet. Holes run in the opposite direction.</summary>
    public static PathsD Of(Sheet sheet)
    {
        var outline = Clipper.Union(new PathsD(sheet.Shapes.Where(static shape => !shape.Cuts).Select(Footprint)), [], FillRule.NonZero, Digits);
        // Growing and shrinking the outline rounds the inner corners between its shapes.
        if (sheet.Soft > 0)
            outline = Grown(Grown(outline, sheet.Soft), -sheet.Soft);
        var cuts = new PathsD(sheet.Shapes.Where(static shape => shape.Cuts).Select(Footprint));
        if (cuts.Count > 0)
            outline = Clipper.Difference(outline, cuts, FillRule.NonZero, Digits);
        if (sheet.Wider != 0)
            outline = Grown(outline, sheet.Wider);
        if (sheet.Scallop > 0)
        {
            var bulges = Grown(outline, -sheet.Scallop * BulgeInset).SelectMany(ring => Bulges(ring, sheet.Scallop));
            outline = Clipper.Union([.. outline, .. bulges], [], FillRule.NonZero, Digits);
        }

        return Clipper.SimplifyPaths(outline, sheet.Grid);
    }

    /// <summary>Discs of slightly different sizes along a closed line, which look like a row of small waves.</summary>
    private static IEnumerable<PathD> Bulges(PathD ring, float spacing)
    {
        // The radius of the smallest disc, and how much larger others may be, as shares of the spacing.
        const float MinRadius = 0.88f;
        const float RadiusVariation = 0.12f;

        // An angle that never repeats exactly, so that the sizes of the discs form no pattern.
        const float AngleStep = 2.4f;
        var count = 0;
        var next = 0f;
        for (var i = 0; i < ring.Count; i++)
        {
            var from = PointOf(ring[i]);
            var to = PointOf(ring[(i + 1) % ring.Count]);
            var length = Vector3.Distance(from, to);
            for (; next < length; next += spacing)
            {
                count++;
                var radius = spacing * (MinRadius + RadiusVariation * MathF.Abs(MathF.Sin(count * AngleStep)));
                yield return PathOf(Oval(Vector3.Lerp(from, to, next / length), new Vector3(radius)));
            }

            next -= length;
        }
    }

    private static Vector3 PointOf(PointD point) => new((float)point.x, 0, (float)point.y);

    private static PathsD Grown(PathsD outline, float distance) =>
        Clipper.InflatePaths(outline, distance, JoinType.Round, EndType.Polygon, precision: Digits, arcTolerance: ArcTolerance);

    /// <summary>The outline of a single shape.</summary>
    private static PathD Footprint(Shape shape)
    {
        if (shape.Kind == ShapeKind.Block)
        {
            var x = shape.Size.X;
            var z = shape.Size.Z;
            var corners = new Vector3[] { new(-x, 0, -z), new(x, 0, -z), new(x, 0, z), new(-x, 0, z) };
            return PathOf(corners.Select(corner => shape.From + Vector3.Transform(corner, shape.Rotation)));
        }

        if (shape.Kind is not (ShapeKind.Way or ShapeKind.Limb))
            return PathOf(Oval(shape.From, shape.Size).Select(point => shape.From + Vector3.Transform(point - shape.From, shape.Rotation)));

        // A half circle about each end, with straight sides between them.
        var axis = shape.To - shape.From;
        var start = MathF.Atan2(axis.Z, axis.X) + MathF.PI / 2;
        var firstCap = Arc(shape.From, new Vector3(shape.Size.X), start, CircleCorners / 2 + 1);
        var secondCap = Arc(shape.To, new Vector3(shape.Size.Y), start + MathF.PI, CircleCorners / 2 + 1);
        return PathOf(firstCap.Concat(secondCap));
    }

    private static IEnumerable<Vector3> Oval(Vector3 centre, Vector3 radius) => Arc(centre, radius, start: 0, CircleCorners);

    /// <summary>The first points of an oval, beginning at an angle.</summary>
    private static IEnumerable<Vector3> Arc(Vector3 centre, Vector3 radius, float start, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(start + MathF.Tau * i / CircleCorners);
            yield return centre + new Vector3(cos * radius.X, 0, sin * radius.Z);
        }
    }

    private static PathD PathOf(IEnumerable<Vector3> points) => new(points.Select(static point => new PointD(point.X, point.Z)));
}
