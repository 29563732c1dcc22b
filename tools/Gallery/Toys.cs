using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Creates rounded shapes and groups of them, from which gallery scenes build their objects.</summary>
internal static class Toys
{
    /// <summary>The exponent of the rounded shapes. With 2 they would be spheres; a higher one makes their edges sharper.</summary>
    private const float Squareness = 6;

    private static readonly Mesh Ball = Shapes.Ball(16);
    private static readonly Mesh Block = Bulge(Shapes.Ball(20));
    private static readonly Mesh Drum = Bulge(Shapes.Ball(24), isRound: true);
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

    /// <summary>Creates an object with a mesh in one colour.</summary>
    public static SceneObject Place(
        Mesh mesh, string colour, Vector3 position, Vector3 size, Transform? parent = null, string shader = "VaskelShader")
    {
        var sceneObject = new SceneObject(mesh.Name);
        sceneObject.Transform.SetParent(parent, keepWorld: false);
        sceneObject.Transform.LocalPosition = position;
        sceneObject.Transform.LocalScale = size;
        var renderer = sceneObject.Add<MeshRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterial = new Material(Shader.Find(shader)!) { Color = Color.FromHex(colour) };
        return sceneObject;
    }

    public static SceneObject AddBall(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Place(Ball, colour, position, size, parent);

    /// <summary>Adds a box with rounded edges.</summary>
    public static SceneObject AddBlock(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Place(Block, colour, position, size, parent);

    /// <summary>Adds an upright cylinder with rounded edges.</summary>
    public static SceneObject AddDrum(Transform? parent, Vector3 position, Vector3 size, string colour) =>
        Place(Drum, colour, position, size, parent);

    public static SceneObject AddDisc(Transform? parent, Vector3 position, float diameter, string colour) =>
        Place(Disc, colour, position, new Vector3(diameter, 1, diameter), parent, "Unlit");

    /// <summary>Adds a wide meadow, whose highest point lies just below the origin.</summary>
    public static void AddMeadow()
    {
        var size = new Vector3(300, 120, 300);
        AddBall(null, -Vector3.UnitY * (size.Y / 2 + 0.02f), size, "#8FD15F");
    }

    /// <summary>Adds a soft dark spot below an object.</summary>
    public static void AddShadow(Transform parent, float diameter, float height = 0.015f) =>
        Place(Disc, "#1F4A3466", new Vector3(0, height, 0), new Vector3(diameter, 1, diameter), parent, "UnlitTransparent")
            .Get<MeshRenderer>()!.SharedMaterial!.MainTexture = Glow;

    /// <summary>
    /// Turns a sphere into a superellipsoid, which is a box with rounded edges, or a cylinder with rounded edges if <paramref name="isRound"/> is set.
    /// </summary>
    private static Mesh Bulge(Mesh mesh, bool isRound = false)
    {
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            var direction = Vector3.Normalize(mesh.Positions[i]);
            // All sides of a cylinder have the profile of one side of the box.
            var profile = isRound ? new Vector3(new Vector2(direction.X, direction.Z).Length(), direction.Y, 0) : direction;
            var powers = Power(profile, Squareness);
            mesh.Positions[i] = direction / 2 * MathF.Pow(powers.X + powers.Y + powers.Z, -1 / Squareness);
            var slope = Power(profile, Squareness - 1);
            if (isRound && profile.X > 0)
                slope = new Vector3(slope.X * MathF.Abs(direction.X) / profile.X, slope.Y, slope.X * MathF.Abs(direction.Z) / profile.X);
            mesh.Normals[i] = Vector3.Normalize(Vector3.CopySign(slope, direction));
        }

        mesh.Apply();
        return mesh;
    }

    private static Vector3 Power(Vector3 value, float exponent) => new(
        MathF.Pow(MathF.Abs(value.X), exponent), MathF.Pow(MathF.Abs(value.Y), exponent), MathF.Pow(MathF.Abs(value.Z), exponent));
}
