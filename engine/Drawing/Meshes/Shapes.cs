using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Creates primitive meshes. Content refers to the built-in ones as "Shapes/Ball" and so on.</summary>
public static class Shapes
{
    private static readonly Mesh[] Shared = [Ball(), Box(), Quad(), Capsule(), Disc()];

    /// <summary>The shared meshes. Each is 1 m wide.</summary>
    internal static IReadOnlyList<Mesh> BuiltIn
    {
        get
        {
            // A shared mesh that has been destroyed is created again.
            for (var i = 0; i < Shared.Length; i++)
                Shared[i] = Shared[i].Exists() ? Shared[i] : new Mesh(Shared[i]);
            return Shared;
        }
    }

    /// <summary>Creates a sphere with a diameter of 1 m.</summary>
    public static Mesh Ball(int rings = 24)
    {
        var profile = new Vector2[rings + 1];
        for (var ring = 0; ring <= rings; ring++)
            profile[ring] = Direction(MathF.PI * ring / rings) / 2;
        return Revolve("Shapes/Ball", profile, static at => at * 2, rings * 2);
    }

    /// <summary>Creates a capsule with a diameter of 1 m, and 1 m between the centres of its caps.</summary>
    public static Mesh Capsule()
    {
        const int Rings = 16;
        var profile = new Vector2[Rings + 2];
        for (var ring = 0; ring <= Rings + 1; ring++)
        {
            var isUpper = ring <= Rings / 2;
            profile[ring] = Direction(MathF.PI * (isUpper ? ring : ring - 1) / Rings) / 2 + new Vector2(0, isUpper ? 0.5f : -0.5f);
        }

        return Revolve("Shapes/Capsule", profile, static at => (at - new Vector2(0, at.Y > 0 ? 0.5f : -0.5f)) * 2, Rings * 2);
    }

    /// <summary>Creates a flat disc with a diameter of 1 m, which faces up.</summary>
    public static Mesh Disc()
    {
        const int Segments = 48;
        var disc = Revolve("Shapes/Disc", [Vector2.Zero, new(0.5f, 0)], static _ => Vector2.UnitY, Segments);
        for (var i = 0; i < disc.Uvs.Length; i++)
            disc.Uvs[i] = new Vector2(disc.Positions[i].X + 0.5f, disc.Positions[i].Z + 0.5f);
        return Finish(disc);
    }

    /// <summary>Creates a square with edges of 1 m, which faces the negative z direction.</summary>
    public static Mesh Quad() => Finish(new Mesh("Shapes/Quad")
    {
        Positions = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [[0, 1, 2, 0, 2, 3]],
    });

    /// <summary>Creates a cube with edges of 1 m.</summary>
    public static Mesh Box()
    {
        var sides = new List<Mesh>();
        foreach (var euler in new Vector3[] { new(0, 0, 0), new(0, 90, 0), new(0, 180, 0), new(0, 270, 0), new(90, 0, 0), new(-90, 0, 0) })
        {
            var turn = Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(euler));
            var side = Quad();
            for (var i = 0; i < side.Positions.Length; i++)
            {
                side.Positions[i] = Vector3.Transform(side.Positions[i] - new Vector3(0, 0, 0.5f), turn);
                side.Normals[i] = Vector3.TransformNormal(side.Normals[i], turn);
            }

            sides.Add(side);
        }

        return Join("Shapes/Box", [.. sides]);
    }

    /// <summary>Returns a point on the unit circle. The angle 0 is the top.</summary>
    private static Vector2 Direction(float angle) => new(MathF.Sin(angle), MathF.Cos(angle));

    /// <summary>Creates a surface of revolution about the y axis.</summary>
    /// <param name="name">The name of the mesh.</param>
    /// <param name="profile">The radius and height of each point of the profile, from top to bottom.</param>
    /// <param name="normal">Returns the normal at a point of the profile.</param>
    /// <param name="segments">The number of segments around the axis.</param>
    private static Mesh Revolve(string name, Vector2[] profile, Func<Vector2, Vector2> normal, int segments)
    {
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        for (var ring = 0; ring < profile.Length; ring++)
        {
            for (var segment = 0; segment <= segments; segment++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * segment / segments);
                var at = profile[ring];
                var outward = normal(at);
                positions.Add(new Vector3(at.X * cos, at.Y, at.X * sin));
                normals.Add(new Vector3(outward.X * cos, outward.Y, outward.X * sin));
                uvs.Add(new Vector2((float)segment / segments, 1 - (float)ring / (profile.Length - 1)));
                if (ring == profile.Length - 1 || segment == segments)
                    continue;
                var corner = ring * (segments + 1) + segment;
                triangles.AddRange([corner, corner + 1, corner + segments + 2, corner, corner + segments + 2, corner + segments + 1]);
            }
        }

        return Finish(new Mesh(name) { Positions = [.. positions], Normals = [.. normals], Uvs = [.. uvs], Triangles = [[.. triangles]] });
    }

    private static Mesh Join(string name, params Mesh[] parts)
    {
        var joined = new Mesh(name);
        foreach (var part in parts)
        {
            var first = joined.Positions.Length;
            joined.Triangles[0] = [.. joined.Triangles[0], .. Array.ConvertAll(part.Triangles[0], corner => corner + first)];
            joined.Positions = [.. joined.Positions, .. part.Positions];
            joined.Normals = [.. joined.Normals, .. part.Normals];
            joined.Uvs = [.. joined.Uvs, .. part.Uvs];
        }

        return Finish(joined);
    }

    private static Mesh Finish(Mesh mesh)
    {
        mesh.Apply();
        return mesh;
    }
}
