/*
 * Builds a ball and a disc in code. Each method fills lists of positions, texture coordinates and
 * triangle indices, then hands them to a shared last step that derives the normals from the
 * positions and applies the mesh. Both wind their triangles so that the cross product of the edges
 * points along the normals.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Plain meshes that need no files.</summary>
public static class Shapes
{
    /// <summary>A ball of diameter 1.</summary>
    public static Mesh Ball(int rings = 24)
    {
        var positions = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        var segments = rings * 2;
        for (var ring = 0; ring <= rings; ring++)
        {
            var down = MathF.PI * ring / rings;
            // Runs one step past the full turn, because the seam needs two vertices at the same
            // place with u = 0 and u = 1.
            for (var segment = 0; segment <= segments; segment++)
            {
                var around = MathF.Tau * segment / segments;
                positions.Add(new Vector3(MathF.Sin(down) * MathF.Cos(around), MathF.Cos(down), MathF.Sin(down) * MathF.Sin(around)) / 2);
                uvs.Add(new Vector2((float)segment / segments, 1 - (float)ring / rings));
                // The last row and column only close the quads before them, so they start none.
                if (ring == rings || segment == segments)
                    continue;
                // A row has segments + 1 vertices: with 24 rings, corner 0 forms a quad with 1, 50
                // and 49.
                var corner = ring * (segments + 1) + segment;
                triangles.AddRange([corner, corner + 1, corner + segments + 2, corner, corner + segments + 2, corner + segments + 1]);
            }
        }

        return Finish("Shapes/Ball", positions, uvs, triangles, static position => Vector3.Normalize(position));
    }

    /// <summary>A flat round disc of diameter 1 on the ground, seen from above.</summary>
    public static Mesh Disc(int segments = 48)
    {
        var positions = new List<Vector3> { Vector3.Zero };
        var uvs = new List<Vector2> { new(0.5f) };
        var triangles = new List<int>();
        for (var segment = 0; segment <= segments; segment++)
        {
            var around = MathF.Tau * segment / segments;
            var rim = new Vector2(MathF.Cos(around), MathF.Sin(around)) / 2;
            positions.Add(new Vector3(rim.X, 0, rim.Y));
            uvs.Add(rim + new Vector2(0.5f));
            // The centre is vertex 0, so the rim starts at 1; the last of 48 triangles is 0, 49,
            // 48.
            if (segment < segments)
                triangles.AddRange([0, segment + 2, segment + 1]);
        }

        return Finish("Shapes/Disc", positions, uvs, triangles, static _ => Vector3.UnitY);
    }

    private static Mesh Finish(string name, List<Vector3> positions, List<Vector2> uvs, List<int> triangles, Func<Vector3, Vector3> normal)
    {
        var mesh = new Mesh(name)
        {
            Positions = [.. positions],
            Normals = [.. positions.ConvertAll(position => normal(position))],
            Uvs = [.. uvs],
            Triangles = [[.. triangles]],
        };
        mesh.Apply();
        return mesh;
    }
}
