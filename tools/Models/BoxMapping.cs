using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>Maps a repeating texture onto a mesh by projecting it along the axis that each triangle faces most.</summary>
internal static class BoxMapping
{
    /// <param name="mesh">A mesh without joints.</param>
    /// <param name="tile">The lengths in metres that one copy of the texture covers along each axis.</param>
    /// <param name="facing">A vector that is added to each normal. The longer it is, the more evenly all sides are lit.</param>
    public static Mesh Apply(Mesh mesh, Vector3 tile, Vector3 facing)
    {
        var corners = mesh.Triangles[0];
        var positions = Array.ConvertAll(corners, corner => mesh.Positions[corner]);
        var uvs = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i += 3)
        {
            var normal = Vector3.Cross(positions[i + 1] - positions[i], positions[i + 2] - positions[i]);
            for (var corner = i; corner < i + 3; corner++)
                uvs[corner] = Project(positions[corner] / tile, Vector3.Abs(normal));
        }

        var mapped = new Mesh(mesh.Name)
        {
            Positions = positions,
            Normals = Array.ConvertAll(corners, corner => Vector3.Normalize(mesh.Normals[corner] + facing)),
            Uvs = uvs,
            Triangles = [[.. Enumerable.Range(0, corners.Length)]],
        };
        mapped.Apply();
        return mapped;
    }

    /// <summary>Drops the coordinate along which a triangle's normal is longest.</summary>
    private static Vector2 Project(Vector3 position, Vector3 normalSize)
    {
        if (normalSize.Y >= normalSize.X && normalSize.Y >= normalSize.Z)
            return new Vector2(position.X, position.Z);
        return normalSize.Z >= normalSize.X ? new Vector2(position.X, position.Y) : new Vector2(position.Z, position.Y);
    }
}
