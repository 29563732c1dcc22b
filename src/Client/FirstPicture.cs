using System;
using System.Numerics;
using GameEngine;

namespace Client;

/// <summary>The first thing a child sees: a round bird on a summer meadow, who breathes and blinks.</summary>
public static class FirstPicture
{
    private static readonly Mesh Large = Shapes.Ball(24);
    private static readonly Mesh Small = Shapes.Ball(10);
    private static readonly Mesh Tiny = Shapes.Ball(5);
    private static readonly Mesh Trunk = Shapes.Capsule(6);

    /// <summary>Builds the picture in the active scene, with the main camera looking at it.</summary>
    public static void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0, 1.5f, -5.4f);
        eye.Transform.LookAt(new Vector3(0, 0.98f, 0));
        eye.Add<Camera>().FieldOfView = 34;
        AddMeadow();
        AddBird();
    }

    private static void AddMeadow()
    {
        Shapes.Place(Large, "#8FD15F", new Vector3(0, -60, 0), new Vector3(260, 120, 260));
        Shapes.Place(Large, "#8CCB6A", new Vector3(-13, -3.2f, 24), new Vector3(30, 12, 16));
        Shapes.Place(Large, "#7FC468", new Vector3(14, -3.6f, 30), new Vector3(34, 15, 18));
        Shapes.Place(Large, "#86C97C", new Vector3(-2, -8, 60), new Vector3(70, 26, 30));
        foreach (var (x, y, size) in new[] { (-18f, 16.4f, 1.2f), (19f, 18f, 1f), (3f, 16.6f, 0.6f) })
        {
            var cloud = Group("Cloud", new Vector3(x, y, 90), size);
            Shapes.Place(Small, "#FFFFFF", default, new Vector3(8, 2.6f, 3), cloud);
            Shapes.Place(Small, "#FFFFFF", new Vector3(-0.9f, 1, 0), new Vector3(4, 3.6f, 3), cloud);
            Shapes.Place(Small, "#FFFFFF", new Vector3(1.7f, 0.7f, 0), new Vector3(3, 2.6f, 3), cloud);
        }

        foreach (var (x, y, z, size) in new[] { (-5.2f, -0.2f, 14f, 1f), (-8.6f, 1.1f, 19, 1.1f), (6.4f, -0.3f, 16, 1.2f), (10.5f, 1.7f, 24, 1.3f) })
        {
            var tree = Group("Tree", new Vector3(x, y, z), size);
            Shapes.Place(Trunk, "#A9764C", new Vector3(0, 0.3f, 0), new Vector3(0.32f, 1, 0.32f), tree);
            Shapes.Place(Small, "#4FB04A", new Vector3(0, 1.9f, 0), new Vector3(1.8f, 1.8f, 1.8f), tree);
            Shapes.Place(Small, "#5DBB55", new Vector3(-0.65f, 1.5f, -0.3f), new Vector3(1.3f, 1.2f, 1.3f), tree);
            Shapes.Place(Small, "#57B650", new Vector3(0.65f, 1.45f, -0.2f), new Vector3(1.2f, 1.1f, 1.2f), tree);
        }

        string[] colours = ["#FFFFFF", "#F58FB4", "#A98BEA"];
        for (var i = 0; i < 16; i++)
        {
            // The golden angle strews them evenly around the bird.
            var (sin, cos) = MathF.SinCos(0.8f + i * 2.4f);
            var far = 1.4f + i * 0.18f;
            AddFlower(new Vector3(cos * far * 1.2f, 0, sin * far * 0.6f + 0.6f), colours[i % colours.Length]);
        }
    }

    private static Transform Group(string name, Vector3 position, float size = 1)
    {
        var group = new SceneObject(name).Transform;
        group.Position = position;
        group.LocalScale = new Vector3(size);
        return group;
    }

    private static void AddFlower(Vector3 place, string colour)
    {
        var flower = Group("Flower", place);
        Shapes.Place(Tiny, "#4FB04A", new Vector3(0, 0.08f, 0), new Vector3(0.03f, 0.26f, 0.03f), flower);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            Shapes.Place(Tiny, colour, new Vector3(sin * 0.06f, 0.22f + cos * 0.06f, 0), new Vector3(0.09f, 0.09f, 0.05f), flower);
        }

        Shapes.Place(Tiny, "#FFC94D", new Vector3(0, 0.22f, -0.02f), new Vector3(0.07f, 0.07f, 0.05f), flower);
    }

    private static void AddBird()
    {
        // Darker grass under it, which ends in the colour of the meadow.
        var shade = Shapes.Disc();
        shade.Colors = Array.ConvertAll(shade.Positions, static place => place == Vector3.Zero ? Color.FromHex("#6C8C80") : Color.White);
        shade.Apply();
        Shapes.Place(shade, "#8FD15F", new Vector3(0.1f, 0.01f, 0.05f), new Vector3(1.9f, 1, 1.5f), shader: "VertexBlend");

        var bird = new SceneObject("Bird").Add<Bird>();
        var place = bird.Transform;
        var eyes = bird.Eyes;
        eyes.SetParent(place, keepWorld: false);
        eyes.LocalPosition = new Vector3(0, 0.86f, 0);
        Shapes.Place(Large, "#FFC94D", new Vector3(0, 0.64f, 0), new Vector3(1.16f, 1.24f, 1.06f), place);
        Shapes.Place(Large, "#FFF0CC", new Vector3(0, 0.45f, -0.25f), new Vector3(0.78f, 0.72f, 0.64f), place);
        Shapes.Place(Small, "#F08A3C", new Vector3(0, 0.73f, -0.56f), new Vector3(0.22f, 0.12f, 0.2f), place);
        Shapes.Place(Small, "#D96A3A", new Vector3(0, 0.68f, -0.53f), new Vector3(0.13f, 0.1f, 0.14f), place);
        foreach (var side in new[] { -1, 1 })
        {
            Shapes.Place(Small, "#F08A3C", new Vector3(0.24f * side, 0.06f, -0.16f), new Vector3(0.34f, 0.16f, 0.44f), place);
            Shapes.Place(Small, "#F7B93E", new Vector3(0.57f * side, 0.56f, -0.06f), new Vector3(0.2f, 0.5f, 0.36f), place)
                .Transform.LocalEuler = new Vector3(0, 0, 24 * side);
            Shapes.Place(Small, "#F7B93E", new Vector3(0.04f * side, 1.29f, 0), new Vector3(0.09f, 0.2f, 0.09f), place)
                .Transform.LocalEuler = new Vector3(0, 0, -28 * side);
            Shapes.Place(Small, "#F59A86", new Vector3(0.35f * side, 0.7f, -0.4f), new Vector3(0.15f, 0.1f, 0.08f), place)
                .Transform.LocalEuler = new Vector3(0, -38 * side, 0);
            Shapes.Place(Small, "#2B2233", new Vector3(0.2f * side, 0, -0.46f), new Vector3(0.13f, 0.19f, 0.08f), eyes);
            Shapes.Place(Small, "#FFFFFF", new Vector3(0.2f * side - 0.02f, 0.045f, -0.495f), new Vector3(0.045f, 0.055f, 0.02f), eyes);
        }
    }

    private sealed class Bird : ScriptComponent
    {
        public Transform Eyes { get; } = new SceneObject("Eyes").Transform;

        protected override void EachFrame()
        {
            var time = (float)Clock.Game;
            var breath = MathF.Sin(time * 2.4f) * 0.012f;
            Transform.LocalScale = new Vector3(1 - breath, 1 + breath, 1 - breath);
            // Shut for a moment every four seconds.
            Eyes.LocalScale = new Vector3(1, Math.Clamp(MathF.Abs(time % 4 - 3.5f) * 12, 0.08f, 1), 1);
        }
    }
}
