using System;
using System.IO;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the scene of each area from its records and its <see cref="AreaSource"/>: land, scenery, props and doors.</summary>
public sealed class AreaRecipes : IContentStep
{
    private const string DefaultPropController = "World/Physicals/Interactives/Animation/Jiggle";

    /// <summary>The edge length of the box that takes the taps for a figure, in metres.</summary>
    private const float FigureBoxMetres = 0.9f;

    public string Name => "areas";

    public int Version => 3462;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => AreaRecords.AreaOf(file);

    public void Run(ContentContext context)
    {
        var file = SceneFileOf(context.Job);
        // Seasonal variants are changes to the generated scene, so an area whose scene is hand-written has none.
        if (context.Exists(file))
            return;
        var records = new AreaRecords(context, context.Job);
        var source = AreaSource.Read(context, records.Area);
        var land = new AreaLand(records.Area, source, Obstacles.Of(context, records, source));
        land.WriteModels(context);
        var scene = new JObject { ["environment"] = source.Environment, ["roots"] = Roots(context, records, source, land) };
        context.AddSource(file, scene);
        var variants = context.List("areas").Select(static variant => Path.GetFileNameWithoutExtension(variant));
        foreach (var variant in variants.Where(name => name.StartsWith(records.Area + ".", StringComparison.Ordinal)))
            context.AddSource(SceneFileOf(variant), Variant(context, variant, scene));
    }

    private static string SceneFileOf(string scene) => $"assets/Areas/{scene}.scene.json";

    private static JArray Roots(ContentContext context, AreaRecords records, AreaSource source, AreaLand land)
    {
        var roots = new JArray(land.Write());
        foreach (var record in records.All)
        {
            if (ObjectOf(context, record, source) is not { } root)
                continue;
            if (record.SceneGuid is { } guid)
                root["guid"] = guid;
            roots.Add(root);
        }

        AddAuthoredRoots(roots, source);
        return roots;
    }

    /// <summary>A seasonal variant, such as "World.CNY", is the area's scene with further scenery and objects.</summary>
    private static JObject Variant(ContentContext context, string name, JObject baseScene)
    {
        var source = AreaSource.Read(context, name);
        var scene = (JObject)baseScene.DeepClone();
        var scenery = SceneryBatches.Of(name, source);
        scenery.WriteModels(context);
        var roots = (JArray)scene["roots"]!;
        roots.Add(new JObject { ["name"] = "Decorations", ["children"] = new JArray(scenery.Objects()) });
        AddAuthoredRoots(roots, source);
        ((JObject)scene["environment"]!).Merge(source.Environment);
        return scene;
    }

    private static void AddAuthoredRoots(JArray roots, AreaSource source)
    {
        foreach (var thing in source.Things)
            roots.Add(Instance(Path.GetFileName(thing.Template), thing.Template, new Vector3(thing.At), thing.Yaw, thing.Size));
        foreach (var root in source.Roots)
            roots.Add(root);
    }

    private static JObject? ObjectOf(ContentContext context, AreaRecord record, AreaSource source)
    {
        if (source.Models.TryGetValue(record.Key, out var model))
        {
            var placed = model.At(record);
            var instance = Instance(record.Name, placed.Template, placed.Position, placed.Yaw, placed.Size);
            if (record.Is<NewInteractiveEditorObject>() || model.Seat != null)
                MakeInteractive(context, instance, model);
            else if (record.Is<EditorObjectTriggerDoorWay>())
                instance["children"] = new JArray(model.Parts);
            return instance;
        }

        // The record is the middle of the trigger, above the ground. Models face the opposite way.
        if (record.Is<EditorObjectTriggerDoorWay>())
            return Instance(record.Name, "Models/Scenery/Arch", record.Position with { Y = 0 }, record.Yaw + 180, size: 1);
        return record.SceneGuid != null && record.Is<EditorObjectActivityLauncher>() ? CinematicOf(context, record) : null;
    }

    /// <summary>An authored cinematic stands where the player starts it; without one the launcher gets an empty director.</summary>
    private static JObject CinematicOf(ContentContext context, AreaRecord record)
    {
        var name = record.Name + "Timeline";
        var template = "World/Physicals/ActivityLaunchers/Films/" + record.Name;
        return context.Exists($"assets/{template}.template.json")
            ? Instance(name, template, record.Point(nameof(EditorObjectActivityLauncher.InteractionPoint)), yaw: 0, size: 1)
            : new JObject { ["name"] = name, ["components"] = new JArray(new JObject { ["type"] = nameof(TimelineDirector) }) };
    }

    /// <summary>Adds what players interact with: colliders, the animator, the moving parts and the seat.</summary>
    private static void MakeInteractive(ContentContext context, JObject instance, AreaSource.RecordModel model)
    {
        // The visible shape takes the taps. That of a figure moves, so it has a box instead.
        var components = new JArray(context.Exists($"models/{model.Model}.model.json")
            ? new JObject { ["type"] = nameof(MeshCollider), ["mesh"] = "Models/" + model.Model }
            : new JObject
            {
                ["type"] = nameof(BoxCollider),
                ["centre"] = new JArray(0, FigureBoxMetres / 2, 0),
                ["size"] = new JArray(FigureBoxMetres, FigureBoxMetres, FigureBoxMetres),
            });
        if ((model.Controller ?? DefaultPropController) is { Length: > 0 } controller)
            components.Add(new JObject { ["type"] = nameof(Animator), ["controller"] = controller });
        instance["components"] = components;
        var children = new JArray(model.Parts);
        instance["children"] = children;
        if (model.Seat is not { } seat)
            return;
        // Figures face along z, other models the opposite way.
        var yaw = context.Exists($"models/{model.Model}.figure.json") ? 0 : 180;
        children.Add(new JObject { ["name"] = "Seat", ["position"] = new JArray(seat), ["rotation"] = new JArray(0, yaw, 0) });
    }

    private static JObject Instance(string name, string template, Vector3 position, float yaw, float size) => new()
    {
        ["name"] = name,
        ["template"] = template,
        ["position"] = JsonVectors.Rounded(position),
        ["rotation"] = new JArray(0, MathF.Round(yaw, 1), 0),
        ["scale"] = size,
    };
}
