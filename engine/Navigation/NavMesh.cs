using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>The navigation mesh of one scene. It is built once from polygons, and then updated tile by tile as obstacles change.</summary>
/// <remarks>It has only one height at each x-z position.</remarks>
public sealed class NavMesh
{
    /// <summary>The greatest distance in metres at which a position still counts as on a navmesh.</summary>
    internal const float MaxDistanceMetres = 1;

    /// <summary>The width and length of a tile in metres.</summary>
    private const float TileMetres = 8;

    private readonly GroundTile[] _tiles;
    private readonly Vector2 _origin;
    private readonly int _columns;
    private readonly int _rows;
    private readonly Func<Vector2, float>? _measureHeight;
    private readonly float _defaultHeight;
    private readonly NavMeshPathfinder _pathfinder = new();
    private readonly Dictionary<NavObstacle, Vector2[]> _carved = [];
    private readonly List<NavObstacle> _removed = [];
    private readonly HashSet<int> _dirtyTiles = [];
    private int _carvingVersion;

    /// <param name="areas">The world-space x-z polygons of each area type. Later types override earlier ones.</param>
    /// <param name="holes">The polygons that are cut out of all areas.</param>
    /// <param name="defaultHeight">The height of flat ground.</param>
    /// <param name="measureHeight">Returns the height at a point in the x-z plane; null for flat ground.</param>
    public NavMesh(
        IReadOnlyList<(int Area, Vector2[][] Polygons)> areas,
        IEnumerable<Vector2[]> holes,
        float defaultHeight = 0,
        Func<Vector2, float>? measureHeight = null)
    {
        _defaultHeight = defaultHeight;
        _measureHeight = measureHeight;
        var areaShapes = new List<(int Area, Paths64 Shape)>();
        foreach (var (area, polygons) in areas)
            areaShapes.Add((area, GroundPolygons.Union(GroundPolygons.ToPaths(polygons))));
        var walkable = WalkableShape(areaShapes, holes);
        var box = Clipper.GetBounds(walkable);
        _origin = walkable.Count == 0 ? default : GroundPolygons.Point(new Point64(box.left, box.top));
        var size = walkable.Count == 0 ? default : GroundPolygons.Point(new Point64(box.right, box.bottom)) - _origin;
        _columns = (int)(size.X / TileMetres) + 1;
        _rows = (int)(size.Y / TileMetres) + 1;
        _tiles = new GroundTile[_columns * _rows];
        for (var i = 0; i < _tiles.Length; i++)
        {
            var min = _origin + new Vector2(i % _columns, i / _columns) * TileMetres;
            _tiles[i] = new GroundTile(min, min + new Vector2(TileMetres));
            _dirtyTiles.Add(i);
        }

        AddToTiles(areaShapes, walkable);
        Rebuild();
    }

    /// <summary>A number that rises whenever the navmesh changes.</summary>
    internal int Version { get; private set; }

    /// <summary>Finds the horizontally nearest point on the navmesh. Returns false if it is out of range.</summary>
    public bool NearestPoint(Vector3 point, float range, int mask, out Vector3 result)
    {
        result = point;
        if (Find(new Vector2(point.X, point.Z), mask, range, out var nearest) == null)
            return false;
        var candidate = OnGround(nearest);
        if (Vector3.Distance(candidate, point) > range)
            return false;
        result = candidate;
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

        var indices = new int[corners.Count];
        for (var i = 0; i < indices.Length; i++)
            indices[i] = i;
        var mesh = new Mesh("Ground") { Positions = [.. corners], Triangles = [indices] };
        mesh.Normals = corners.ConvertAll(static _ => Vector3.UnitY).ToArray();
        mesh.Apply();
        return mesh;
    }

    /// <summary>Finds a path between two points, each within a metre of the navmesh.</summary>
    internal bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path)
    {
        path.Clear();
        if (!NearestPoint(from, MaxDistanceMetres, mask, out from) || !NearestPoint(to, MaxDistanceMetres, mask, out to))
            return false;
        var startTriangle = Find(new Vector2(from.X, from.Z), mask, MaxDistanceMetres, out var start);
        var goalTriangle = Find(new Vector2(to.X, to.Z), mask, MaxDistanceMetres, out var goal);
        if (startTriangle == null || goalTriangle == null)
            return false;
        path.Status = _pathfinder.Find(Version, startTriangle, start, goalTriangle, goal, mask);
        foreach (var corner in _pathfinder.Corners)
            path.CornerList.Add(OnGround(corner));
        return path.Status != NavPathStatus.Invalid;
    }

    /// <summary>Returns the triangle at or nearest to a point, and the nearest point on it.</summary>
    internal GroundTriangle? Find(Vector2 point, int mask, float range, out Vector2 nearest)
    {
        nearest = point;
        var home = TileAt(point);
        if (home != null && TriangleAt(home, point, mask) is { } below)
            return below;
        GroundTriangle? found = null;
        var best = range;
        if (home != null)
            FindNearerTriangle(home, point, mask, ref best, ref found, ref nearest);
        foreach (var tile in _tiles)
        {
            if (tile != home && tile.Triangles.Count > 0 && tile.Distance(point) <= best)
                FindNearerTriangle(tile, point, mask, ref best, ref found, ref nearest);
        }

        return found;
    }

    /// <summary>Whether an agent can walk in a straight line from one point to another.</summary>
    internal bool IsLineWalkable(Vector2 from, Vector2 to, int mask)
    {
        const float Inset = 0.01f;
        const int MaxTriangles = 400;
        var line = to - from;
        var length = line.Length();
        if (length <= 2 * Inset)
            return true;
        // Move both ends slightly inwards, because they may be at a corner that many triangles share.
        line *= Inset / length;
        from += line;
        to -= line;
        if (TileAt(from) is not { } tile || TriangleAt(tile, from, mask) is not { } triangle)
            return false;
        for (var i = 0; i < MaxTriangles; i++)
        {
            if (triangle.Contains(to))
                return true;
            if (NextTriangle(triangle, from, line, mask) is not { } next)
                return false;
            triangle = next;
        }

        return false;
    }

    /// <summary>Adds the ground's height to a point in the x-z plane.</summary>
    internal Vector3 OnGround(Vector2 point)
    {
        var height = _measureHeight != null && TileAt(point) is { } tile ? tile.Height(point, _measureHeight) : _defaultHeight;
        return new Vector3(point.X, height, point.Y);
    }

    /// <summary>Cuts out the current obstacles, and restores the ground under removed ones.</summary>
    /// <param name="outlines">The outlines of the obstacles. A changed outline is a new array.</param>
    /// <param name="version">A number that rises with each change of the outlines.</param>
    internal void Carve(Dictionary<NavObstacle, Vector2[]> outlines, int version)
    {
        if (version == _carvingVersion)
            return;
        _carvingVersion = version;
        foreach (var (obstacle, outline) in _carved)
        {
            if (outlines.TryGetValue(obstacle, out var current) && current == outline)
                continue;
            _removed.Add(obstacle);
            MarkDirty(outline);
        }

        foreach (var obstacle in _removed)
            _carved.Remove(obstacle);
        _removed.Clear();
        foreach (var (obstacle, outline) in outlines)
        {
            if (_carved.TryAdd(obstacle, outline))
                MarkDirty(outline);
        }

        Rebuild();
    }

    /// <summary>Returns the ground on which the centre of an agent can be.</summary>
    private static Paths64 WalkableShape(List<(int Area, Paths64 Shape)> areas, IEnumerable<Vector2[]> holes)
    {
        var all = new Paths64();
        foreach (var (_, shape) in areas)
            all.AddRange(shape);
        // Shrink the union, because shrinking each area separately would open gaps between them.
        return GroundPolygons.Shrink(GroundPolygons.Difference(GroundPolygons.Union(all), GroundPolygons.Union(GroundPolygons.ToPaths(holes))));
    }

    private static GroundTriangle? TriangleAt(GroundTile tile, Vector2 point, int mask)
    {
        foreach (var triangle in tile.Triangles)
        {
            if (triangle.IsIn(mask) && triangle.Contains(point))
                return triangle;
        }

        return null;
    }

    /// <summary>Returns the neighbour through whose portal a line leaves a triangle, or null.</summary>
    private static GroundTriangle? NextTriangle(GroundTriangle triangle, Vector2 from, Vector2 direction, int mask)
    {
        // Allows for rounding errors on a line along an edge.
        const float Tolerance = 1e-5f;
        foreach (var link in triangle.Links)
        {
            if (link.To.IsIn(mask)
                && GroundTriangle.Cross(direction, link.Left - from) >= -Tolerance
                && GroundTriangle.Cross(direction, link.Right - from) <= Tolerance)
                return link.To;
        }

        return null;
    }

    private static void FindNearerTriangle(
        GroundTile tile, Vector2 point, int mask, ref float best, ref GroundTriangle? found, ref Vector2 nearest)
    {
        foreach (var triangle in tile.Triangles)
        {
            if (!triangle.IsIn(mask))
                continue;
            var candidate = triangle.NearestOnEdges(point);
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
        var gridPosition = (point - _origin) / TileMetres;
        var isInGrid = gridPosition.X >= 0 && gridPosition.Y >= 0 && gridPosition.X < _columns && gridPosition.Y < _rows;
        return isInGrid ? _tiles[(int)gridPosition.Y * _columns + (int)gridPosition.X] : null;
    }

    /// <summary>Divides the walkable ground among the areas, of which later ones override earlier ones.</summary>
    private void AddToTiles(List<(int Area, Paths64 Shape)> areas, Paths64 walkable)
    {
        for (var i = areas.Count - 1; i >= 0 && walkable.Count > 0; i--)
        {
            AddToTiles(areas[i].Area, GroundPolygons.Intersection(walkable, areas[i].Shape));
            walkable = GroundPolygons.Difference(walkable, areas[i].Shape);
        }
    }

    private void AddToTiles(int area, Paths64 shape)
    {
        foreach (var tile in _tiles)
            tile.AddShape(area, GroundPolygons.Intersection(shape, GroundPolygons.Rectangle(tile.Min, tile.Max)));
    }

    private void MarkDirty(Vector2[] outline)
    {
        var (min, max) = BoundsOf(outline);
        var first = (min - _origin) / TileMetres;
        var last = (max - _origin) / TileMetres;
        for (var row = Math.Max(0, (int)first.Y); row <= last.Y && row < _rows; row++)
        {
            for (var column = Math.Max(0, (int)first.X); column <= last.X && column < _columns; column++)
                _dirtyTiles.Add(row * _columns + column);
        }
    }

    private void Rebuild()
    {
        if (_dirtyTiles.Count == 0)
            return;
        Version++;
        foreach (var i in _dirtyTiles)
        {
            foreach (var neighbour in NeighboursOf(i))
                _tiles[neighbour].Unlink(_tiles[i]);
            _tiles[i].Rebuild(HolesIn(_tiles[i]));
        }

        foreach (var i in _dirtyTiles)
        {
            foreach (var neighbour in NeighboursOf(i))
            {
                // Link two rebuilt neighbours only once, from the one with the lower index.
                if (neighbour > i || !_dirtyTiles.Contains(neighbour))
                    _tiles[i].Link(_tiles[neighbour]);
            }
        }

        _dirtyTiles.Clear();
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
            var (min, max) = BoundsOf(outline);
            if (min.X <= tile.Max.X && min.Y <= tile.Max.Y && max.X >= tile.Min.X && max.Y >= tile.Min.Y)
                holes.Add(outline);
        }

        return GroundPolygons.ToPaths(holes);
    }

    private static (Vector2 Min, Vector2 Max) BoundsOf(Vector2[] outline)
    {
        var min = outline[0];
        var max = outline[0];
        foreach (var corner in outline)
        {
            min = Vector2.Min(min, corner);
            max = Vector2.Max(max, corner);
        }

        return (min, max);
    }
}
