using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>Lays a repeating picture on a mesh: each triangle gets it from the side that it faces most.</summary>
internal static class BoxMapping
{
    /// <param name="mesh">A mesh without joints.</param>
    /// <param name="tile">The length in metres that one copy of the picture covers.</param>
    /// <param name="facing">A vector that is added to each normal. The longer it is, the more evenly all sides are lit.</param>
    public static Mesh Apply(Mesh mesh, float tile, Vector3 facing)
    {
        var corners = mesh.Triangles[0];
        var places = Array.ConvertAll(corners, corner => mesh.Positions[corner]);
        var uvs = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i += 3)
        {
            var extent = Vector3.Abs(Vector3.Cross(places[i + 1] - places[i], places[i + 2] - places[i]));
            for (var corner = i; corner < i + 3; corner++)
                uvs[corner] = Flattened(places[corner], extent) / tile;
        }

        var mapped = new Mesh(mesh.Name)
        {
            Positions = places,
            Normals = Array.ConvertAll(corners, corner => Vector3.Normalize(mesh.Normals[corner] + facing)),
            Uvs = uvs,
            Triangles = [[.. Enumerable.Range(0, corners.Length)]],
        };
        mapped.Apply();
        return mapped;
    }

    private static Vector2 Flattened(Vector3 place, Vector3 extent)
    {
        if (extent.Y >= extent.X && extent.Y >= extent.Z)
            return new Vector2(place.X, place.Z);
        return extent.Z >= extent.X ? new Vector2(place.X, place.Y) : new Vector2(place.Z, place.Y);
    }
}
