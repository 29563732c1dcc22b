using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates the scenes of the 2D games: a camera, the canvas, and the places where the games put their cards.</summary>
public sealed class SceneRecipes : IContentStep
{
    /// <summary>Half the height that the camera sees, in world units.</summary>
    private const float HalfView = 2.5f;

    /// <summary>Half the height that the camera of the sorting game sees, whose objects are larger.</summary>
    private const float SortingGameHalfView = 17;

    // The places of objects, relative to half the height of the view: those at a side or an edge, and those in a row, which lies below the middle.
    private const float SideX = 1.1f;
    private const float EdgeY = 0.6f;
    private const float RowWidth = 2.4f;
    private const float RowY = -0.25f;

    /// <summary>The number of objects for which a row has gaps at least. A shorter row is not as wide.</summary>
    private const int MinRowCount = 3;

    /// <summary>The distance of the camera from the objects.</summary>
    private const int CameraDistance = 10;

    public string Name => "scenes";

    public int Version => 9;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == LayoutTable.File ? "scenes" : null;

    public void Run(ContentContext context)
    {
        var catalog = new RecipeCatalog(context);
        var areas = Enum.GetNames<AreaNames>();
        var sketches = catalog.Layouts.Sketches(catalog.Keys)
            .Where(static sketch => sketch.IsScene)
            .ToDictionary(static sketch => sketch.Path, StringComparer.Ordinal);
        var required = catalog.Keys.Scenes.Where(
            scene => !scene.Optional && !scene.Scene.Contains('{') && scene.Scene != "Bootstrap" && !areas.Contains(scene.Scene));
        foreach (var scene in required)
        {
            var sketch = sketches.GetValueOrDefault(scene.Path)
                ?? new Sketch(scene.Path, IsScene: true, [new("Main Camera"), new("Canvas"), new("EventSystem")]);
            context.AddSource($"assets/{sketch.Path}.scene.json", RecipeCatalog.Bytes(Write(sketch, catalog)));
        }
    }

    private static JObject Write(Sketch sketch, RecipeCatalog catalog)
    {
        var halfView = sketch.Path.Contains("SortIt", StringComparison.Ordinal) ? SortingGameHalfView : HalfView;
        var others = sketch.Roots.Where(static root => !IsCommon(root)).ToList();
        var roots = sketch.Roots.Select(root => root.Name switch
        {
            "Main Camera" => Camera(root, halfView),
            "Canvas" => Canvas(root, sketch.Path, catalog),
            "EventSystem" => new JObject { ["name"] = root.Name, ["components"] = new JArray(new JObject { ["type"] = nameof(UiDispatcher) }) },
            _ => Place(catalog.Things.Write(new Sketch(sketch.Path, IsScene: false, [root]), "place"), root, others.IndexOf(root), others.Count, halfView),
        });
        return new JObject
        {
            ["environment"] = new JObject { ["sky"] = new JObject { ["top"] = "#6CC5F7", ["horizon"] = "#D8F3FF" } },
            ["roots"] = new JArray(roots),
        };
    }

    private static bool IsCommon(SketchObject root) => root.Name is "Main Camera" or "Canvas" or "EventSystem";

    private static JObject Camera(SketchObject root, float halfView)
    {
        var source = new JObject
        {
            ["name"] = root.Name,
            ["tag"] = "MainCamera",
            ["position"] = new JArray(0, 0, -CameraDistance),
            ["components"] = new JArray(new JObject { ["type"] = nameof(GameEngine.Camera), ["orthographic"] = true, ["size"] = halfView }),
        };
        if (root.Children.Count > 0)
        {
            var cameras = root.Children.Select(
                static child => new JObject { ["name"] = child.Name, ["components"] = new JArray(new JObject { ["type"] = nameof(VirtualCameraPipeline) }) });
            source["children"] = new JArray(cameras);
        }

        return source;
    }

    private static JObject Canvas(SketchObject root, string path, RecipeCatalog catalog)
    {
        foreach (var kind in new[] { "canvas", "canvasScaler", "graphicRaycaster" }.Except(root.Kinds).ToArray())
            root.Kinds.Add(kind);
        root.IsInScene = true;
        return catalog.WriteInterface(root, path);
    }

    /// <summary>Sets the position of a root object: side by side with the others, unless its name contains a side or corner.</summary>
    private static JObject Place(JObject source, SketchObject root, int index, int count, float halfView)
    {
        var words = Names.Words(root.Name);
        var place = new Vector2((index - (count - 1) / 2f) * RowWidth * halfView / Math.Max(count, MinRowCount), RowY * halfView);
        if (words.Contains("center") || words.Contains("grid") || count == 1)
            place = Vector2.Zero;
        if (words.Contains("left") || words.Contains("right"))
            place.X = (words.Contains("left") ? -SideX : SideX) * halfView;
        if (words.Contains("top") || words.Contains("bottom"))
            place.Y = (words.Contains("top") ? EdgeY : -EdgeY) * halfView;
        source["position"] = new JArray(MathF.Round(place.X, 2), MathF.Round(place.Y, 2), 0);
        return source;
    }
}
