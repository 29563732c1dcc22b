using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Clipper2Lib;

namespace WrenfoldTools.Models;

/// <summary>Triangulates a <see cref="Sheet"/>. If the sheet is raised, its rim bends into the ground or wall on which it lies.</summary>
internal static class SheetSurface
{
    /// <summary>
    /// The size of the squares into which sheets with a picture are cut, in metres. Their diagonals are shorter than the LargeEdgeMetres of the
    /// engine's DrawItem, so the engine calculates fog and cloud shadows per vertex. This saves as much time as sampling the picture takes.
    /// </summary>
    private const double PicturedCell = 2.7;

    /// <summary>The size of the squares into which all other sheets are cut, in metres.</summary>
    /// <remarks>Triangulating a large outline in one piece would take minutes.</remarks>
    private const double PlainCell = 12;

    private const float RimWidth = 0.04f;

    /// <summary>The depth of the rim below the ground.</summary>
    private const float RimDepth = 0.03f;

    /// <summary>Sheets that are no higher than this, in metres, look the same without a rim.</summary>
    private const float MinHeightWithRim = 0.021f;

    /// <param name="outline">The outline of the sheet, or the visible part of it.</param>
    /// <param name="covers">The area in which other sheets cover it. Squares that are covered completely are left out.</param>
    public static IEnumerable<MeshCorner[]> Of(Sheet sheet, PathsD outline, PathsD covers)
    {
        var pieces = Cells(outline, covers, sheet.Picture == null ? PlainCell : PicturedCell);
        var rings = sheet.Picture == null ? outline : outline.Select(CutAtCells);
        var rims = sheet.Height > MinHeightWithRim ? rings.SelectMany(ring => Rim(ring, sheet.Height)) : [];
        return pieces.SelectMany(piece => Top(piece, sheet.Height)).Concat(rims)
            .Select(triangle => Array.ConvertAll(triangle, corner => ToModel(corner, sheet)));
    }

    private static MeshCorner ToModel(MeshCorner corner, Sheet sheet) =>
        new(sheet.Position + Vector3.Transform(corner.Position, sheet.Rotation), Vector3.Transform(corner.Normal, sheet.Rotation));

    /// <summary>Cuts an outline into squares.</summary>
    private static IEnumerable<PathsD> Cells(PathsD outline, PathsD covers, double size)
    {
        var bounds = Clipper.GetBounds(outline);
        for (var x = Math.Floor(bounds.left / size) * size; x < bounds.right; x += size)
        {
            var area = new RectD(x, bounds.top - 1, x + size, bounds.bottom + 1);
            var column = Clip(outline, area);
            var columnCovers = Clip(covers, area);
            for (var y = Math.Floor(bounds.top / size) * size; y < bounds.bottom; y += size)
            {
                var cell = Clip(column, new RectD(x, y, x + size, y + size));
                if (cell.Count > 0 && !IsCovered(cell, columnCovers))
                    yield return cell;
            }
        }
    }

    private static bool IsCovered(PathsD cell, PathsD covers) =>
        covers.Count > 0 && Clipper.Difference(cell, covers, FillRule.NonZero, SheetOutline.Digits).Count == 0;

    private static PathsD Clip(PathsD outline, RectD area) => Clipper.Intersect(outline, [area.AsPath()], FillRule.NonZero, SheetOutline.Digits);

    private static IEnumerable<MeshCorner[]> Top(PathsD outline, float height)
    {
        if (Clipper.Triangulate(outline, SheetOutline.Digits, out var triangles) != TriangulateResult.success)
            throw new FormatException("the outline can't be triangulated, probably because it crosses itself");
        foreach (var triangle in triangles)
        {
            // The corners of visible triangles run clockwise.
            if (Clipper.IsPositive(triangle))
                triangle.Reverse();
            yield return [.. triangle.Select(point => new MeshCorner(At(point, height), Vector3.UnitY))];
        }
    }

    /// <summary>Adds a point to a ring wherever it leaves a square, so that the rim's edges are no longer than those of the surface.</summary>
    private static PathD CutAtCells(PathD ring)
    {
        var cut = new PathD();
        for (var i = 0; i < ring.Count; i++)
        {
            var from = ring[i];
            var to = ring[(i + 1) % ring.Count];
            cut.Add(from);
            var exits = ExitsBetween(from.x, to.x).Concat(ExitsBetween(from.y, to.y)).Order();
            cut.AddRange(exits.Select(share => new PointD(double.Lerp(from.x, to.x, share), double.Lerp(from.y, to.y, share))));
        }

        return cut;
    }

    /// <summary>The shares of the way from one coordinate to another at which it leaves a square.</summary>
    private static IEnumerable<double> ExitsBetween(double from, double to)
    {
        var end = Math.Max(from, to);
        for (var border = (Math.Floor(Math.Min(from, to) / PicturedCell) + 1) * PicturedCell; border < end; border += PicturedCell)
            yield return (border - from) / (to - from);
    }

    private static IEnumerable<MeshCorner[]> Rim(PathD ring, float height)
    {
        for (var i = 0; i < ring.Count; i++)
        {
            var here = At(ring[i], height);
            var next = At(ring[(i + 1) % ring.Count], height);
            var outHere = Outward(ring, i);
            var outNext = Outward(ring, i + 1);
            var down = Vector3.UnitY * (height + RimDepth);
            MeshCorner[] corners =
            [
                new(here, Vector3.UnitY),
                new(next, Vector3.UnitY),
                new(next + outNext * RimWidth - down, Vector3.Normalize(outNext + Vector3.UnitY)),
                new(here + outHere * RimWidth - down, Vector3.Normalize(outHere + Vector3.UnitY)),
            ];
            yield return [corners[0], corners[1], corners[2]];
            yield return [corners[0], corners[2], corners[3]];
        }
    }

    private static Vector3 Outward(PathD ring, int index)
    {
        var along = Vector3.Normalize(At(ring[(index + 1) % ring.Count], 0) - At(ring[(index + ring.Count - 1) % ring.Count], 0));
        return new Vector3(along.Z, 0, -along.X);
    }

    private static Vector3 At(PointD point, float height) => new((float)point.x, height, (float)point.y);
}
