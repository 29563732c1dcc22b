using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Creates rounded shapes, from which gallery scenes build their objects.</summary>
internal static class Toys
{
    private static readonly Mesh Ball = Shapes.Ball(16);
    private static readonly Mesh Block = Bulge(Shapes.Ball(20), 6);
    private static readonly Mesh Drum = Bulge(Shapes.Ball(24), 6, round: true);
    private static readonly Mesh Disc = Shapes.Disc();
    private static readonly Texture Glow = Picture.Glow();

    public static SceneObject Group(string name, Vector3 position, float yaw = 0, Transform? parent = null)
    {
        var group = new SceneObject(name);
        group.Transform.SetParent(parent, keepWorld: false);
        group.Transform.LocalPosition = position;
        group.Transform.LocalEuler = new Vector3(0, yaw, 0);
        return group;
    }

    public static SceneObject AddBall(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Shapes.Place(Ball, colour, position, size, parent);

    /// <summary>Adds a box with rounded edges.</summary>
    public static SceneObject AddBlock(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Shapes.Place(Block, colour, position, size, parent);

    /// <summary>Adds an upright cylinder with rounded edges.</summary>
    public static SceneObject AddDrum(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Shapes.Place(Drum, colour, position, size, parent);

    public static SceneObject AddDisc(Transform? parent, Vector3 position, float diameter, string colour) =>
        Shapes.Place(Disc, colour, position, new Vector3(diameter, 1, diameter), parent, "Unlit");

    /// <summary>Adds a wide meadow, whose highest point lies just below the origin.</summary>
    public static void AddMeadow()
    {
        var size = new Vector3(300, 120, 300);
        AddBall(null, -Vector3.UnitY * (size.Y / 2 + 0.02f), size, "#8FD15F");
    }

    /// <summary>Adds a soft dark spot below an object.</summary>
    public static void AddShadow(Transform parent, float diameter, float height = 0.015f) =>
        Shapes.Place(Disc, "#1F4A3466", new Vector3(0, height, 0), new Vector3(diameter, 1, diameter), parent, "UnlitTransparent")
            .Get<MeshRenderer>()!.SharedMaterial!.MainTexture = Glow;

    /// <summary>Adds a main camera that looks at a point.</summary>
    public static Camera AddCamera(Vector3 from, Vector3 to, float fieldOfView = 34)
    {
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        cameraObject.Transform.Position = from;
        cameraObject.Transform.LookAt(to);
        var camera = cameraObject.Add<Camera>();
        camera.FieldOfView = fieldOfView;
        return camera;
    }

    /// <summary>Turns a sphere into a superellipsoid: a box or, if it is round, a cylinder with rounded edges.</summary>
    private static Mesh Bulge(Mesh mesh, float squareness, bool round = false)
    {
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            var direction = Vector3.Normalize(mesh.Positions[i]);
            var side = round ? new Vector2(direction.X, direction.Z).Length() : 0;
            var parts = round ? new Vector3(side, direction.Y, 0) : direction;
            var powers = Power(parts, squareness);
            var length = MathF.Pow(powers.X + powers.Y + powers.Z, -1 / squareness);
            mesh.Positions[i] = direction * length / 2;
            var slope = Power(parts, squareness - 1);
            mesh.Normals[i] = Vector3.Normalize(round
                ? new Vector3(direction.X / MathF.Max(side, 1e-5f) * slope.X, slope.Y * MathF.Sign(direction.Y), direction.Z / MathF.Max(side, 1e-5f) * slope.X)
                : new Vector3(slope.X * MathF.Sign(direction.X), slope.Y * MathF.Sign(direction.Y), slope.Z * MathF.Sign(direction.Z)));
        }

        mesh.Apply();
        return mesh;
    }

    private static Vector3 Power(Vector3 value, float exponent) => new(
        MathF.Pow(MathF.Abs(value.X), exponent), MathF.Pow(MathF.Abs(value.Y), exponent), MathF.Pow(MathF.Abs(value.Z), exponent));
}
