using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Creates a box for each object that an animator controller moves, to preview controllers of UI elements and props.</summary>
internal static class ToyThing
{
    private static readonly string[] Colours = ["#FFC94D", "#6CC5F0", "#FF8F6B", "#74CB5B", "#B18AE8"];

    public static SceneObject Place(AnimatorAsset controller, Vector3 position)
    {
        var sceneObject = Toys.Group("Thing", position);
        var paths = controller.Clips.SelectMany(static clip => clip.Values).SelectMany(static values => values.Targets).Select(static target => target.Path)
            .Distinct().Order().ToArray();
        var parts = paths.Length == 0 ? [""] : paths;
        for (var i = 0; i < parts.Length; i++)
        {
            var part = sceneObject.Transform;
            foreach (var name in parts[i].Split('/', StringSplitOptions.RemoveEmptyEntries))
                part = part.SceneObject.Find(name)?.Transform ?? Toys.Group(name, Vector3.Zero, 0, part).Transform;
            if (part != sceneObject.Transform && part.LocalPosition == Vector3.Zero)
                part.LocalPosition = new Vector3((i - (parts.Length - 1) / 2f) * 0.3f, 0, 0);
            var size = parts.Length > 1 ? 0.26f : 0.5f;
            Toys.AddBlock(part, new Vector3(0, size / 2, 0), new Vector3(size, size, size * 0.5f), Colours[i % Colours.Length]);
            Toys.AddBall(part, new Vector3(0, size * 0.75f, -size * 0.27f), new Vector3(size * 0.24f), "#FFFFFF");
        }

        return sceneObject;
    }
}
