using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the scene of each area, with its land, its props and its doors, and the places of all records, which the program reads.</summary>
/// <remarks>The places lie at "Areas/Places/AREA": by group and record the position, the rotation as a quaternion, the scale, and for doorways the points at which the child uses them.</remarks>
public sealed partial class AreaRecipes : IContentStep
{
    private const string Doorway = "RuntimeObjectTriggerDoorWay";
    private const string UsualController = "World/Physicals/Interactives/Animation/Jiggle";

    private static readonly Vector3 DoorVolume = new(3, 3, 1);

    public string Name => "areas";

    public int Version => 372;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) =>
        file.StartsWith(AreaTable.Folder, StringComparison.Ordinal) && file != AreaTable.Common ? file : null;

    public void Run(ContentContext context)
    {
        var table = AreaTable.Read(context, context.File);
        var book = new RecipeCatalog(context);
        var plan = new AreaPlan(context, table, book.Things);
        context.AddSource($"assets/{PlacesOf(table.Area)}.json", RecipeCatalog.Bytes(new JObject(table.Records.Select(record => new JProperty(record.Key, Place(record, plan))))));
        var file = $"assets/Areas/{table.SceneName}.scene.json";
        var theme = AreaTheme.Of(context, table.Area);
        var land = new AreaLand(table.Area, plan, theme);
        // A scene that somebody has taken over still stands on the land that was made for it.
        if (!context.Exists(file) || context.ReadText(file).Contains("Models/Areas/" + table.Area, StringComparison.Ordinal))
            land.WriteModels(context);
        if (context.Exists(file))
            return;
        var scene = RecipeCatalog.Bytes(Scene(table, plan, theme, land, book, context));
        context.AddSource(file, scene);
        // Until somebody decorates it, the seasonal scene is the usual one.
        var season = JObject.Parse(context.ReadText(AreaTable.Common))["seasonalScene"]!;
        if ((string?)season["area"] == table.Area && $"assets/Areas/{table.SceneName}{season["sceneSuffix"]}.scene.json" is var seasonal && !context.Exists(seasonal))
            context.AddSource(seasonal, scene);
    }

    internal static string PlacesOf(string area) => "Areas/Places/" + area;

    private static JObject Place(AreaTable.RecordRow record, AreaPlan plan)
    {
        var place = plan.Places[record.Key];
        var isDoorway = record.Class == Doorway;
        var scale = isDoorway && place.Scale == Vector3.One ? DoorVolume : place.Scale;
        var source = new JObject
        {
            ["position"] = ThingWriter.Three(place.Position),
            ["rotation"] = new JArray(place.Turn.X, place.Turn.Y, place.Turn.Z, place.Turn.W),
            ["scale"] = ThingWriter.Three(scale),
        };
        var front = Vector3.Transform(Vector3.UnitZ, place.Turn);
        // Doors may lie higher than the ground before them.
        var ground = place.Position with { Y = 0 };
        // The record of a thing to play with stands where the child does.
        var ahead = isDoorway ? 0.4f : record.ComesFromScene("SceneObjRef") ? 0 : 1.2f;
        if (record.ComesFromScene("InteractionPoint"))
            source["interactionPoint"] = ThingWriter.Three(place.InteractionPoint ?? ground + front * ahead);
        if (record.ComesFromScene("ExitPoint"))
            source["exitPoint"] = ThingWriter.Three(place.ExitPoint ?? ground + front * 3);
        return source;
    }

    private static JObject Scene(AreaTable table, AreaPlan plan, AreaTheme theme, AreaLand land, RecipeCatalog book, ContentContext context)
    {
        var roots = new JArray(land.Write());
        foreach (var record in table.Records)
        {
            if (record.ComesFromScene("SceneObjRef"))
                roots.Add(Prop(record, table, plan, book, context));
            else if (record.ComesFromScene("PlayableDirectorReference"))
                roots.Add(Film(record, table, plan, context));
            else if (record.Class == Doorway)
                roots.Add(Door(record, plan, book));
            else if (plan.ObjectOf(record) is { Model: { } model } thing && AreaPlan.SetOf(record) == record.Key)
                roots.Add(Thing(record.Name, "Models/" + model, thing.Place, thing.Yaw, thing.Size));
        }

        foreach (var thing in plan.Wishes.Things)
            roots.Add(Thing(thing.Template[(thing.Template.LastIndexOf('/') + 1)..], thing.Template, new Vector3(thing.At), thing.Yaw, thing.Size));
        foreach (var root in plan.Wishes.Roots)
            roots.Add(root);
        // What code looks for in this scene, by binding classes or by name.
        var wanted = book.Layouts.Sketches(book.Keys).FirstOrDefault(sketch => sketch.IsScene && sketch.Path == $"Areas/{table.SceneName}")?.Roots ?? [];
        foreach (var root in wanted)
            roots.Add(book.Things.Write(new Sketch(root.Name, IsScene: false, [root]), "place"));
        foreach (var need in Needs(context, table.Area).Where(need => plan.Wishes.Roots.All(root => (string?)root["name"] != need.Groups[1].Value)))
        {
            var root = new JObject { ["name"] = need.Groups[1].Value };
            if (need.Groups[2].Success)
                root["children"] = new JArray(new JObject { ["name"] = need.Groups[2].Value });
            roots.Add(root);
        }

        var environment = new JObject
        {
            ["sky"] = new JObject { ["top"] = theme.SkyTop, ["horizon"] = theme.SkyHorizon },
            ["fog"] = new JObject { ["colour"] = theme.SkyHorizon, ["from"] = 30, ["to"] = 220 },
        };
        environment.Merge(plan.Wishes.Environment);
        return new JObject { ["environment"] = environment, ["roots"] = roots };
    }

    /// <summary>A film that somebody has made stands at the place of its record; any other is an empty director.</summary>
    private static JObject Film(AreaTable.RecordRow record, AreaTable table, AreaPlan plan, ContentContext context)
    {
        var template = "World/Physicals/ActivityLaunchers/Films/" + record.Name;
        var source = context.Exists($"assets/{template}.template.json")
            ? Thing(record.Name, template, plan.Places[record.Key].Position, yaw: 0, size: 1)
            : new JObject { ["components"] = new JArray(new JObject { ["type"] = nameof(TimelineDirector) }) };
        source["name"] = record.Name + "Timeline";
        source["guid"] = GuidOf(table, record);
        return source;
    }

    private static IEnumerable<Match> Needs(ContentContext context, string area) =>
        JObject.Parse(context.ReadText(AreaTable.Common))["areaKinds"]!.Where(kind => (string?)kind["area"] == area)
            .SelectMany(static kind => kind["sceneNeeds"]!)
            .SelectMany(static need => NamedObject().Matches((string)need!));

    private static JObject Prop(AreaTable.RecordRow record, AreaTable table, AreaPlan plan, RecipeCatalog book, ContentContext context)
    {
        var name = (string)record.Settings["Name"]!;
        var tag = record.Settings["CustomNameTag"] as string is { Length: > 0 } word ? word : null;
        var thing = plan.ObjectOf(record);
        var source = thing.Model is { } model
            ? Thing(name, "Models/" + model, thing.Place, thing.Yaw, thing.Size)
            : book.Things.Write(new Sketch(name, IsScene: false, [new SketchObject(name)]), "activity launcher", tag);
        source["name"] = record.Name;
        source["guid"] = GuidOf(table, record);
        if (thing.Model != null)
        {
            MakePlayable(source, thing, context);
            return source;
        }

        source["position"] = ThingWriter.Three(thing.Place);
        source["rotation"] = new JArray(0, AreaPlan.YawOf(thing.Front), 0);
        return source;
    }

    /// <summary>All that is seen of a model takes taps, and so does a box at its foot, since some are thin.</summary>
    private static void MakePlayable(JObject source, AreaObject thing, ContentContext context)
    {
        var components = new JArray(new JObject { ["type"] = nameof(BoxCollider), ["centre"] = new JArray(0, 0.45f, 0), ["size"] = new JArray(0.9f, 0.9f, 0.9f) });
        if (context.Exists($"models/{thing.Model}.model.json"))
            components.Add(new JObject { ["type"] = nameof(MeshCollider), ["mesh"] = "Models/" + thing.Model });
        if ((thing.Wish?.Controller ?? UsualController) is { Length: > 0 } controller)
            components.Add(new JObject { ["type"] = nameof(Animator), ["controller"] = controller });
        source["components"] = components;
        if (thing.Wish?.Seat is { } seat)
        {
            // Figures look along z, other models the other way.
            var yaw = context.Exists($"models/{thing.Model}.figure.json") ? 0 : 180;
            source["children"] = new JArray(new JObject { ["name"] = "Seat", ["position"] = new JArray(seat), ["rotation"] = new JArray(0, yaw, 0) });
        }
    }

    /// <summary>The house or arch of a doorway, with a picture of the place behind it.</summary>
    private static JObject Door(AreaTable.RecordRow record, AreaPlan plan, RecipeCatalog book)
    {
        var thing = plan.ObjectOf(record);
        var source = Thing(record.Name, thing.Model == null ? "Models/Scenery/Arch" : "Models/" + thing.Model, thing.Place with { Y = 0 }, thing.Yaw, thing.Size);
        if (thing.Model == null && book.Things.PictureOf((string?)record.Settings["TargetArea"] ?? record.Name) is { } picture)
        {
            source["children"] = new JArray(new JObject
            {
                ["name"] = "Sign",
                ["position"] = new JArray(0, 3.05f, -0.1f),
                ["scale"] = 0.4f,
                ["components"] = new JArray(new JObject { ["type"] = nameof(SpriteRenderer), ["sprite"] = picture, ["sharedMaterial"] = "Looks/Sticker" }),
            });
        }

        return source;
    }

    private static JObject Thing(string name, string template, Vector3 place, float yaw, float size) =>
        new() { ["name"] = name, ["template"] = template, ["position"] = ThingWriter.Three(place), ["rotation"] = new JArray(0, MathF.Round(yaw, 1), 0), ["scale"] = size };

    private static string GuidOf(AreaTable table, AreaTable.RecordRow record) => NameGuid.From($"{table.Area}/{record.Key}").ToString();

    [GeneratedRegex("object \"([^\"]+)\"(?: with a child \"([^\"]+)\")?")]
    private static partial Regex NamedObject();
}
