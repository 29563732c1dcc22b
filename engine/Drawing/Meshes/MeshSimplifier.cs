using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Simplifies meshes for the shadow map, whose texels are larger than the details of a mesh.</summary>
/// <remarks>
/// All vertices that share a grid cell and a main bone are replaced by one of them. The result therefore needs no vertices of its own, and
/// follows the same bones.
/// </remarks>
internal static class MeshSimplifier
{
    /// <summary>Keeps the middle of a mesh off the grid's planes. Rounding would put the two vertices of a texture seam there into different cells.</summary>
    private static readonly Vector3 GridOffset = new(0.37f);

    /// <summary>Returns triangles that approximate a mesh.</summary>
    /// <param name="mesh">The mesh, whose vertices the result refers to.</param>
    /// <param name="detail">The size of a grid cell in the mesh's own space.</param>
    /// <returns>One index list for each submesh.</returns>
    public static int[][] Simplify(Mesh mesh, float detail)
    {
        var replacements = MergeVertices(mesh, detail);
        return Array.ConvertAll(mesh.Triangles, triangles => Replace(triangles, replacements));
    }

    private static int[] MergeVertices(Mesh mesh, float detail)
    {
        var positions = mesh.Positions;
        var clusters = new Dictionary<Cell, Cluster>();
        var cells = new Cell[positions.Length];
        for (var i = 0; i < positions.Length; i++)
        {
            cells[i] = CellOf(mesh, i, detail);
            clusters.TryGetValue(cells[i], out var cluster);
            clusters[cells[i]] = new Cluster(cluster.Sum + positions[i], cluster.Count + 1, i);
        }

        // Each cluster is represented by the vertex closest to its centre, which keeps the outline where it was.
        for (var i = 0; i < positions.Length; i++)
        {
            var cluster = clusters[cells[i]];
            if (Vector3.DistanceSquared(positions[i], cluster.Centre) < Vector3.DistanceSquared(positions[cluster.Vertex], cluster.Centre))
                clusters[cells[i]] = cluster with { Vertex = i };
        }

        return Array.ConvertAll(cells, cell => clusters[cell].Vertex);
    }

    private static Cell CellOf(Mesh mesh, int vertex, float detail)
    {
        var position = mesh.Positions[vertex] / detail + GridOffset;
        var bone = vertex < mesh.BoneWeights.Length ? MainBoneOf(mesh.BoneWeights[vertex]) : 0;
        return new Cell((int)MathF.Floor(position.X), (int)MathF.Floor(position.Y), (int)MathF.Floor(position.Z), bone);
    }

    private static int MainBoneOf(BoneWeight weight)
    {
        var largest = MathF.Max(MathF.Max(weight.Weight0, weight.Weight1), MathF.Max(weight.Weight2, weight.Weight3));
        if (weight.Weight0 == largest)
            return weight.Bone0;
        if (weight.Weight1 == largest)
            return weight.Bone1;
        return weight.Weight2 == largest ? weight.Bone2 : weight.Bone3;
    }

    private static int[] Replace(int[] triangles, int[] replacements)
    {
        var remaining = new List<int>(triangles.Length);
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            var a = replacements[triangles[i]];
            var b = replacements[triangles[i + 1]];
            var c = replacements[triangles[i + 2]];
            if (a != b && b != c && c != a)
                remaining.AddRange([a, b, c]);
        }

        return [.. remaining];
    }

    private readonly record struct Cell(int X, int Y, int Z, int Bone);

    private readonly record struct Cluster(Vector3 Sum, int Count, int Vertex)
    {
        public Vector3 Centre => Sum / Count;
    }
}
