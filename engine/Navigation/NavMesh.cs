using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>One scene's navigation mesh, built once from polygons and then updated tile by tile as obstacles change.</summary>
/// <remarks>It has one height at each x-z position. It needs no running host, so content checks can use it.</remarks>
public sealed class NavMesh
{
    private const float TileSize = 8;

    private readonly GroundTile[] _tiles;
    private readonly Vector2 _corner;
    private readonly int _columns;
    private readonly int _rows;
    private readonly Func<Vector2, float>? _height;
    private readonly float _level;
    private readonly NavMeshPathfinder _search = new();
    private readonly Dictionary<object, Vector2[]> _carved = [];
    private readonly List<object> _gone = [];
    private readonly HashSet<int> _dirty = [];
    private int _carving;

    /// <param name="areas">World-space x-z polygons by area type; later types override earlier ones.</param>
    /// <param name="holes">What is cut out of all of them.</param>
    /// <param name="level">The height of flat ground.</param>
    /// <param name="height">The height at each place, where the ground is not flat.</param>
    public NavMesh(
        IReadOnlyList<(int Area, Vector2[][] Polygons)> areas,
        IEnumerable<Vector2[]> holes,
        float level = 0,
        Func<Vector2, float>? height = null)
    {
        _level = level;
        _height = height;
        var kinds = new List<(int Area, Paths64 Shape)>();
        var all = new Paths64();
        foreach (var (area, polygons) in areas)
        {
            var shape = GroundPolygons.Union(GroundPolygons.ToPaths(polygons));
            kinds.Add((area, shape));
            all.AddRange(shape);
        }

        // Shrink the union, because shrinking each area separately would open gaps between them.
        var free = GroundPolygons.Shrink(GroundPolygons.Difference(GroundPolygons.Union(all), GroundPolygons.Union(GroundPolygons.ToPaths(holes))));
        var box = Clipper.GetBounds(free);
        _corner = free.Count == 0 ? default : GroundPolygons.Point(new Point64(box.left, box.top));
        var size = free.Count == 0 ? default : GroundPolygons.Point(new Point64(box.right, box.bottom)) - _corner;
        _columns = (int)(size.X / TileSize) + 1;
        _rows = (int)(size.Y / TileSize) + 1;
        _tiles = new GroundTile[_columns * _rows];
        for (var i = 0; i < _tiles.Length; i++)
        {
            var least = _corner + new Vector2(i % _columns, i / _columns) * TileSize;
            _tiles[i] = new GroundTile(least, least + new Vector2(TileSize));
            _dirty.Add(i);
        }

        for (var i = kinds.Count - 1; i >= 0 && free.Count > 0; i--)
        {
            Distribute(kinds[i].Area, GroundPolygons.Intersection(free, kinds[i].Shape));
            free = GroundPolygons.Difference(free, kinds[i].Shape);
        }

        Rebuild();
    }

    /// <summary>Counts the changes by obstacles.</summary>
    internal int Version { get; private set; }

    /// <summary>Finds the horizontally nearest point on the navmesh; false if it is out of range.</summary>
    public bool NearestPoint(Vector3 point, float range, int mask, out Vector3 result)
    {
        result = point;
        if (Find(new Vector2(point.X, point.Z), mask, range, out var place) == null)
            return false;
        var candidate = OnGround(place);
        if (Vector3.Distance(candidate, point) > range)
            return false;
        result = candidate;
        return true;
    }

    /// <summary>Finds a path between two points, each within a metre of the navmesh.</summary>
    public bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path) => FindPath(from, to, mask, null, path);

    internal bool FindPath(Vector3 from, Vector3 to, int mask, float[]? costs, NavPath path)
    {
        const float Off = 1;
        path.Clear();
        if (!NearestPoint(from, Off, mask, out from) || !NearestPoint(to, Off, mask, out to))
            return false;
        var start = Find(new Vector2(from.X, from.Z), mask, Off, out var begin);
        var goal = Find(new Vector2(to.X, to.Z), mask, Off, out var end);
        if (start == null || goal == null)
            return false;
        path.Status = _search.Find(this, start, begin, goal, end, mask, costs) ? NavPathStatus.Complete : NavPathStatus.Partial;
        foreach (var corner in _search.Corners)
            path.CornerList.Add(OnGround(corner));
        return true;
    }

    /// <summary>Builds a debug mesh of one area type in its current state.</summary>
    public Mesh MakeDebugMesh(int area)
    {
        var corners = new List<Vector3>();
        foreach (var tile in _tiles)
        {
            foreach (var triangle in tile.Triangles)
            {
                if (triangle.Area == area)
                    corners.AddRange([OnGround(triangle.A), OnGround(triangle.C), OnGround(triangle.B)]);
            }
        }

        var numbers = new int[corners.Count];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = i;
        var picture = new Mesh("Ground") { Positions = [.. corners], Triangles = [numbers] };
        picture.Normals = corners.ConvertAll(static _ => Vector3.UnitY).ToArray();
        picture.Apply();
        return picture;
    }

    /// <summary>The triangle at or nearest to a point.</summary>
    internal GroundTriangle? Find(Vector2 point, int mask, float range, out Vector2 nearest)
    {
        nearest = point;
        var home = TileAt(point);
        if (home != null && At(home, point, mask) is { } below)
            return below;
        GroundTriangle? found = null;
        var best = range;
        if (home != null)
            FindNearer(home, point, mask, ref best, ref found, ref nearest);
        foreach (var tile in _tiles)
        {
            if (tile != home && tile.Triangles.Count > 0 && tile.Distance(point) <= best)
                FindNearer(tile, point, mask, ref best, ref found, ref nearest);
        }

        return found;
    }

    /// <summary>Whether one can walk straight from one place on the ground to another.</summary>
    internal bool IsLineWalkable(Vector2 from, Vector2 to, int mask)
    {
        const float Step = 0.01f;
        const int MostTriangles = 400;
        var way = to - from;
        var length = way.Length();
        if (length <= 2 * Step)
            return true;
        // Both ends may lie in a corner that many triangles share: begin and end a step further in.
        way *= Step / length;
        from += way;
        to -= way;
        if (TileAt(from) is not { } home || At(home, from, mask) is not { } place)
            return false;
        for (var i = 0; i < MostTriangles; i++)
        {
            if (place.Contains(to))
                return true;
            if (Across(place, from, way, mask) is not { } next)
                return false;
            place = next;
        }

        return false;
    }

    internal Vector3 OnGround(Vector2 place)
    {
        var height = _height != null && TileAt(place) is { } tile ? tile.Height(place, _height) : _level;
        return new Vector3(place.X, height, place.Y);
    }

    /// <summary>Cuts out the current obstacles, and restores the area of those that are gone.</summary>
    /// <param name="outlines">All outlines by their owners; a changed one is a new array.</param>
    /// <param name="number">Grows with each change of the outlines.</param>
    internal void Carve(Dictionary<object, Vector2[]> outlines, int number)
    {
        if (number == _carving)
            return;
        _carving = number;
        foreach (var (owner, outline) in _carved)
        {
            if (outlines.TryGetValue(owner, out var now) && now == outline)
                continue;
            _gone.Add(owner);
            MarkDirty(outline);
        }

        foreach (var owner in _gone)
            _carved.Remove(owner);
        _gone.Clear();
        foreach (var (owner, outline) in outlines)
        {
            if (_carved.TryAdd(owner, outline))
                MarkDirty(outline);
        }

        Rebuild();
    }

    private static GroundTriangle? At(GroundTile tile, Vector2 point, int mask)
    {
        foreach (var triangle in tile.Triangles)
        {
            if ((mask >> triangle.Area & 1) != 0 && triangle.Contains(point))
                return triangle;
        }

        return null;
    }

    private static GroundTriangle? Across(GroundTriangle place, Vector2 from, Vector2 way, int mask)
    {
        // The tolerance by which a path along an edge may clip a corner.
        const float Graze = 1e-5f;
        foreach (var link in place.Links)
        {
            if ((mask >> link.To.Area & 1) != 0
                && GroundTriangle.Cross(way, link.Left - from) >= -Graze
                && GroundTriangle.Cross(way, link.Right - from) <= Graze)
                return link.To;
        }

        return null;
    }

    private static void FindNearer(
        GroundTile tile, Vector2 point, int mask, ref float best, ref GroundTriangle? found, ref Vector2 nearest)
    {
        foreach (var triangle in tile.Triangles)
        {
            if ((mask >> triangle.Area & 1) == 0)
                continue;
            var candidate = triangle.NearestOnRim(point);
            var distance = Vector2.Distance(candidate, point);
            if (distance > best || (distance == best && found != null))
                continue;
            best = distance;
            found = triangle;
            nearest = candidate;
        }
    }

    private GroundTile? TileAt(Vector2 point)
    {
        var place = (point - _corner) / TileSize;
        return place.X >= 0 && place.Y >= 0 && place.X < _columns && place.Y < _rows
            ? _tiles[(int)place.Y * _columns + (int)place.X]
            : null;
    }

    private void Distribute(int area, Paths64 shape)
    {
        foreach (var tile in _tiles)
            tile.AddShape(area, GroundPolygons.Intersection(shape, GroundPolygons.Rectangle(tile.Min, tile.Max)));
    }

    private void MarkDirty(Vector2[] outline)
    {
        var (least, most) = Box(outline);
        var first = (least - _corner) / TileSize;
        var last = (most - _corner) / TileSize;
        for (var row = Math.Max(0, (int)first.Y); row <= last.Y && row < _rows; row++)
        {
            for (var column = Math.Max(0, (int)first.X); column <= last.X && column < _columns; column++)
                _dirty.Add(row * _columns + column);
        }
    }

    private void Rebuild()
    {
        if (_dirty.Count == 0)
            return;
        Version++;
        foreach (var i in _dirty)
        {
            foreach (var neighbour in NeighboursOf(i))
                _tiles[neighbour].Unlink(_tiles[i]);
            _tiles[i].Rebuild(HolesIn(_tiles[i]));
        }

        foreach (var i in _dirty)
        {
            foreach (var neighbour in NeighboursOf(i))
            {
                // Two new neighbours link once, from the one on the left or below.
                if (neighbour > i || !_dirty.Contains(neighbour))
                    _tiles[i].Link(_tiles[neighbour]);
            }
        }

        _dirty.Clear();
    }

    private IEnumerable<int> NeighboursOf(int tile)
    {
        var column = tile % _columns;
        var row = tile / _columns;
        if (column > 0)
            yield return tile - 1;
        if (row > 0)
            yield return tile - _columns;
        if (column < _columns - 1)
            yield return tile + 1;
        if (row < _rows - 1)
            yield return tile + _columns;
    }

    private Paths64 HolesIn(GroundTile tile)
    {
        var holes = new List<Vector2[]>();
        foreach (var outline in _carved.Values)
        {
            var (least, most) = Box(outline);
            if (least.X <= tile.Max.X && least.Y <= tile.Max.Y && most.X >= tile.Min.X && most.Y >= tile.Min.Y)
                holes.Add(outline);
        }

        return GroundPolygons.ToPaths(holes);
    }

    private static (Vector2 Least, Vector2 Most) Box(Vector2[] outline)
    {
        var least = outline[0];
        var most = outline[0];
        foreach (var corner in outline)
        {
            least = Vector2.Min(least, corner);
            most = Vector2.Max(most, corner);
        }
        return (least, most);
    }
}
