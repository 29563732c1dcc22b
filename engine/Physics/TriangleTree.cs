using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace GameEngine;

/// <summary>A bounding volume hierarchy over a mesh's triangles, for fast ray casts.</summary>
internal sealed class TriangleTree
{
    private const int LeafSize = 4;

    /// <summary>The maximum number of nodes that a ray cast has yet to visit. The tree is balanced, so a mesh of any size needs fewer.</summary>
    private const int MaxPendingNodes = 64;

    private static readonly ConditionalWeakTable<Mesh, TriangleTree> Cache = [];

    private readonly int _version;
    private readonly List<Node> _nodes = [];
    private readonly (Vector3 A, Vector3 AB, Vector3 AC)[] _triangles;

    private TriangleTree(Mesh mesh)
    {
        _version = mesh.Version;
        var triangles = new List<(Vector3 A, Vector3 AB, Vector3 AC)>();
        foreach (var corners in mesh.Triangles)
        {
            for (var i = 0; i + 2 < corners.Length; i += 3)
            {
                var a = mesh.Positions[corners[i]];
                triangles.Add((a, mesh.Positions[corners[i + 1]] - a, mesh.Positions[corners[i + 2]] - a));
            }
        }

        _triangles = [.. triangles];
        if (_triangles.Length > 0)
            Split(0, _triangles.Length);
    }

    /// <summary>Returns the tree for the current version of a mesh. All colliders with the same mesh share it.</summary>
    public static TriangleTree Of(Mesh mesh)
    {
        if (Cache.TryGetValue(mesh, out var cached) && cached._version == mesh.Version)
            return cached;
        cached = new TriangleTree(mesh);
        Cache.AddOrUpdate(mesh, cached);
        return cached;
    }

    /// <summary>Finds the nearest triangle whose front face a ray hits.</summary>
    public bool Cast(Vector3 origin, Vector3 direction, float range, out float distance, out Vector3 normal)
    {
        distance = range;
        normal = default;
        var found = -1;
        var boxProbe = new BoxProbe(origin, direction);
        Span<int> pending = stackalloc int[MaxPendingNodes];
        var count = 0;
        if (_nodes.Count > 0)
            pending[count++] = 0;
        while (count > 0)
        {
            var at = pending[--count];
            var node = _nodes[at];
            if (!boxProbe.Intersects(node.Box, distance))
                continue;
            if (node.Count == 0)
            {
                pending[count++] = at + 1;
                pending[count++] = node.First;
                continue;
            }

            for (var i = node.First; i < node.First + node.Count; i++)
            {
                if (Hits(_triangles[i], origin, direction, ref distance))
                    found = i;
            }
        }

        if (found < 0)
            return false;
        normal = Vector3.Cross(_triangles[found].AB, _triangles[found].AC);
        return true;
    }

    private static bool Hits(in (Vector3 A, Vector3 AB, Vector3 AC) triangle, Vector3 origin, Vector3 direction, ref float nearest)
    {
        var across = Vector3.Cross(direction, triangle.AC);
        var facing = Vector3.Dot(triangle.AB, across);
        if (facing <= 0)
            return false;
        var from = origin - triangle.A;
        var u = Vector3.Dot(from, across);
        if (u < 0 || u > facing)
            return false;
        var along = Vector3.Cross(from, triangle.AB);
        var v = Vector3.Dot(direction, along);
        if (v < 0 || u + v > facing)
            return false;
        var distance = Vector3.Dot(triangle.AC, along) / facing;
        if (distance < 0 || distance > nearest)
            return false;
        nearest = distance;
        return true;
    }

    /// <summary>Builds the node for a range of triangles, and returns its index. Its first child directly follows it in the list.</summary>
    private int Split(int first, int count)
    {
        var triangles = _triangles.AsSpan(first, count);
        var box = new Bounds(triangles[0].A, triangles[0].A);
        foreach (var (a, ab, ac) in triangles)
            box = box.With(a).With(a + ab).With(a + ac);
        var at = _nodes.Count;
        _nodes.Add(new Node(box, first, count));
        if (count <= LeafSize)
            return at;

        var size = box.Size;
        var axis = LongestAxis(size);
        triangles.Sort((a, b) => CentroidOn(a, axis).CompareTo(CentroidOn(b, axis)));
        Split(first, count / 2);
        var second = Split(first + count / 2, count - count / 2);
        _nodes[at] = new Node(box, second, 0);
        return at;
    }

    private static int LongestAxis(Vector3 size)
    {
        if (size.X >= size.Y && size.X >= size.Z)
            return 0;
        return size.Y >= size.Z ? 1 : 2;
    }

    /// <summary>Returns three times the centroid's coordinate on an axis, which is enough for sorting.</summary>
    private static float CentroidOn(in (Vector3 A, Vector3 AB, Vector3 AC) triangle, int axis) =>
        triangle.A[axis] * 3 + triangle.AB[axis] + triangle.AC[axis];

    /// <summary>A leaf holds a range of triangles; an inner node has a count of 0 and the index of its second child.</summary>
    private readonly record struct Node(Bounds Box, int First, int Count);
}
