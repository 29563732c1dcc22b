using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Creates a box for each object that an animator controller animates, to preview controllers of UI elements and props.</summary>
internal static class ToyThing
{
    private const float Spacing = 0.3f;
    private const float BoxSize = 0.26f;
    private const float SingleBoxSize = 0.5f;

    private static readonly string[] Colours = ["#FFC94D", "#6CC5F0", "#FF8F6B", "#74CB5B", "#B18AE8"];

    public static SceneObject Place(AnimatorAsset controller, Vector3 position)
    {
        var thing = Toys.Group("Thing", position);
        var paths = FindAnimatedPaths(controller);
        var size = paths.Length > 1 ? BoxSize : SingleBoxSize;
        for (var i = 0; i < paths.Length; i++)
        {
            var part = FindOrAdd(thing.Transform, paths[i]);
            var place = new Vector3((i - (paths.Length - 1) / 2f) * Spacing, 0, 0);
            var isRoot = part == thing.Transform;
            if (!isRoot)
                part.Position = thing.Transform.PointToWorld(place);
            // Moving the root would move all other parts, so only its box is moved.
            AddBox(part, isRoot ? place : Vector3.Zero, size, Colours[i % Colours.Length]);
        }

        return thing;
    }

    /// <summary>Returns the paths of the objects that the controller animates, or only that of the root if it animates none.</summary>
    private static string[] FindAnimatedPaths(AnimatorAsset controller)
    {
        var targets = controller.Clips.SelectMany(static clip => clip.Values).SelectMany(static values => values.Targets);
        return [.. targets.Select(static target => target.Path).DefaultIfEmpty("").Distinct().Order(StringComparer.Ordinal)];
    }

    private static Transform FindOrAdd(Transform root, string path)
    {
        var part = root;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            part = part.SceneObject.Find(name)?.Transform ?? Toys.Group(name, Vector3.Zero, parent: part).Transform;
        return part;
    }

    /// <summary>Adds a box with a white ball on its front, which shows how the box turns.</summary>
    private static void AddBox(Transform part, Vector3 place, float size, string colour)
    {
        Toys.AddBlock(part, place + new Vector3(0, size / 2, 0), new Vector3(size, size, size * 0.5f), colour);
        Toys.AddBall(part, place + new Vector3(0, size * 0.75f, -size * 0.27f), new Vector3(size * 0.24f), "#FFFFFF");
    }
}
