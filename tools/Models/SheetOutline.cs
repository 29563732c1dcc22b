using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Clipper2Lib;

namespace WrenfoldTools.Models;

/// <summary>Finds the outline of a flat thing, seen from above.</summary>
internal static class SheetOutline
{
    private const int Corners = 40;

    /// <summary>How far inside the outline the discs of a scalloped edge have their centres, as a part of their spacing.</summary>
    /// <remarks>Large discs that reach out a little meet at wide angles, while small ones would leave sharp points between them.</remarks>
    private const float BulgeInset = 0.36f;

    /// <summary>How far a sheet reaches below the one that covers it, in metres.</summary>
    private const float Overlap = 0.06f;

    /// <summary>The outline without what sheets with a picture cover. Those are drawn later, so the covered part would be shaded in vain.</summary>
    public static PathsD Visible(Sheet sheet, IReadOnlyList<Sheet> all)
    {
        var outline = Of(sheet);
        var covers = Covers(sheet, all);
        return covers.Count > 0 ? Clipper.Difference(outline, covers, FillRule.NonZero, 4) : outline;
    }

    /// <summary>The area in which higher sheets with a picture hide a sheet.</summary>
    public static PathsD Covers(Sheet sheet, IReadOnlyList<Sheet> all)
    {
        var higher = all.Where(other => other.Picture != null && other.Height > sheet.Height && other.Place == sheet.Place && other.Turn == sheet.Turn);
        return Clipper.Union([.. higher.SelectMany(static cover => Grown(Of(cover), -Overlap))], [], FillRule.NonZero, 4);
    }

    /// <summary>Outlines run one way round and the holes in them the other way.</summary>
    public static PathsD Of(Sheet sheet)
    {
        var all = Clipper.Union(new PathsD(sheet.Shapes.Where(static shape => !shape.Cuts).Select(Footprint)), [], FillRule.NonZero, 4);
        // Blown up and shrunk again, the corners between two shapes stay round.
        if (sheet.Soft > 0)
            all = Clipper.InflatePaths(Grown(all, sheet.Soft), -sheet.Soft, JoinType.Round, EndType.Polygon, precision: 4, arcTolerance: 0.004);
        var cuts = new PathsD(sheet.Shapes.Where(static shape => shape.Cuts).Select(Footprint));
        if (cuts.Count > 0)
            all = Clipper.Difference(all, cuts, FillRule.NonZero, 4);
        if (sheet.Wider != 0)
            all = Grown(all, sheet.Wider);
        if (sheet.Scallop > 0)
            all = Clipper.Union([.. all, .. Grown(all, -sheet.Scallop * BulgeInset).SelectMany(ring => Bulges(ring, sheet.Scallop))], [], FillRule.NonZero, 4);
        return Clipper.SimplifyPaths(all, sheet.Grid);
    }

    /// <summary>Discs of slightly different sizes along a ring, so that its rim looks like a row of small waves.</summary>
    private static IEnumerable<PathD> Bulges(PathD ring, float spacing)
    {
        const float LeastRadius = 0.88f;
        const float MoreRadius = 0.12f;
        var number = 0;
        var next = 0f;
        for (var i = 0; i < ring.Count; i++)
        {
            var from = PointOf(ring[i]);
            var to = PointOf(ring[(i + 1) % ring.Count]);
            var length = Vector3.Distance(from, to);
            for (; next < length; next += spacing)
            {
                var radius = spacing * (LeastRadius + MoreRadius * MathF.Abs(MathF.Sin(++number * 2.4f)));
                yield return PathOf(Round(Vector3.Lerp(from, to, next / length), new Vector3(radius), 0, Corners));
            }

            next -= length;
        }
    }

    private static Vector3 PointOf(PointD point) => new((float)point.x, 0, (float)point.y);

    private static PathsD Grown(PathsD paths, float by) =>
        Clipper.InflatePaths(paths, by, JoinType.Round, EndType.Polygon, precision: 4, arcTolerance: 0.004);

    private static PathD Footprint(Shape shape)
    {
        if (shape.Kind == ShapeKind.Block)
        {
            var x = shape.Size.X;
            var z = shape.Size.Z;
            var corners = new Vector3[] { new(-x, 0, -z), new(x, 0, -z), new(x, 0, z), new(-x, 0, z) };
            return PathOf(corners.Select(corner => shape.From + Vector3.Transform(corner, shape.Turn)));
        }

        if (shape.Kind is not (ShapeKind.Way or ShapeKind.Limb))
            return PathOf(Round(shape.From, shape.Size, 0, Corners).Select(point => shape.From + Vector3.Transform(point - shape.From, shape.Turn)));

        // Half a circle about each end; where they differ in size the sides taper.
        var way = shape.To - shape.From;
        var across = MathF.Atan2(way.Z, way.X) + MathF.PI / 2;
        var firstCap = Round(shape.From, new Vector3(shape.Size.X), across, Corners / 2);
        var secondCap = Round(shape.To, new Vector3(shape.Size.Y), across + MathF.PI, Corners / 2);
        return PathOf(firstCap.Concat(secondCap));
    }

    /// <summary>Points on an oval. With half of the corners it is a half one.</summary>
    private static IEnumerable<Vector3> Round(Vector3 middle, Vector3 size, float from, int count)
    {
        for (var i = 0; i < (count == Corners ? count : count + 1); i++)
        {
            var (sin, cos) = MathF.SinCos(from + MathF.Tau * i / Corners);
            yield return middle + new Vector3(cos * size.X, 0, sin * size.Z);
        }
    }

    private static PathD PathOf(IEnumerable<Vector3> points) => new(points.Select(static point => new PointD(point.X, point.Z)));
}
