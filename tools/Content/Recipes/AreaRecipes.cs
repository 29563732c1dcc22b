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

    private static readonly Vector3 DoorVolume = new(3, 3, 1);

    public string Name => "areas";

    public int Version => 121;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) =>
        file.StartsWith(AreaTable.Folder, StringComparison.Ordinal) && file != AreaTable.Common ? file : null;

    public void Run(ContentContext context)
    {
        var table = AreaTable.Read(context, context.File);
        var book = new RecipeBook(context);
        var plan = new AreaPlan(context, table, book.Things);
        context.AddSource($"assets/{PlacesOf(table.Area)}.json", RecipeBook.Bytes(new JObject(table.Records.Select(record => new JProperty(record.Key, Place(record, plan))))));
        if (context.Exists($"assets/Areas/{table.SceneName}.scene.json"))
            return;
        var theme = AreaTheme.Of(context, table.Area);
        var land = new AreaLand(table.Area, plan, theme);
        land.WriteModels(context);
        var scene = RecipeBook.Bytes(Scene(table, plan, theme, land, book, context));
        context.AddSource($"assets/Areas/{table.SceneName}.scene.json", scene);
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
        if (record.ComesFromScene("InteractionPoint"))
            source["interactionPoint"] = ThingWriter.Three(place.InteractionPoint ?? ground + front * (isDoorway ? 0.4f : 1.2f));
        if (record.ComesFromScene("ExitPoint"))
            source["exitPoint"] = ThingWriter.Three(place.ExitPoint ?? ground + front * 3);
        return source;
    }

    private static JObject Scene(AreaTable table, AreaPlan plan, AreaTheme theme, AreaLand land, RecipeBook book, ContentContext context)
    {
        var roots = new JArray(land.Write());
        foreach (var record in table.Records)
        {
            if (record.ComesFromScene("SceneObjRef"))
                roots.Add(Prop(record, table, plan, book));
            else if (record.ComesFromScene("PlayableDirectorReference"))
                roots.Add(new JObject { ["name"] = record.Name + "Timeline", ["guid"] = GuidOf(table, record), ["components"] = new JArray(new JObject { ["type"] = nameof(TimelineDirector) }) });
            else if (record.Class == Doorway)
                roots.Add(Door(record, plan, book));
            else if (plan.ObjectOf(record) is { Model: { } model } thing && AreaPlan.SetOf(record) == record.Key)
                roots.Add(Thing(record.Name, "Models/" + model, thing.Place, AreaPlan.YawOf(-thing.Front), thing.Size));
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

        return new JObject
        {
            ["environment"] = new JObject
            {
                ["sky"] = new JObject { ["top"] = theme.SkyTop, ["horizon"] = theme.SkyHorizon },
                ["fog"] = new JObject { ["colour"] = theme.SkyHorizon, ["from"] = 30, ["to"] = 220 },
            },
            ["roots"] = roots,
        };
    }

    private static IEnumerable<Match> Needs(ContentContext context, string area) =>
        JObject.Parse(context.ReadText(AreaTable.Common))["areaKinds"]!.Where(kind => (string?)kind["area"] == area)
            .SelectMany(static kind => kind["sceneNeeds"]!)
            .SelectMany(static need => NamedObject().Matches((string)need!));

    private static JObject Prop(AreaTable.RecordRow record, AreaTable table, AreaPlan plan, RecipeBook book)
    {
        var name = (string)record.Settings["Name"]!;
        var tag = record.Settings["CustomNameTag"] as string is { Length: > 0 } word ? word : null;
        var thing = plan.ObjectOf(record);
        var source = thing.Model is { } model
            ? Thing(name, "Models/" + model, thing.Place, AreaPlan.YawOf(-thing.Front), thing.Size)
            : book.Things.Write(new Sketch(name, IsScene: false, [new SketchObject(name)]), "activity launcher", tag);
        source["name"] = record.Name;
        source["guid"] = GuidOf(table, record);
        if (thing.Model != null)
        {
            source["components"] = new JArray(new JObject { ["type"] = nameof(BoxCollider), ["centre"] = new JArray(0, 0.6f, 0), ["size"] = new JArray(1.2f, 1.2f, 1.2f) });
            return source;
        }

        source["position"] = ThingWriter.Three(thing.Place);
        source["rotation"] = new JArray(0, AreaPlan.YawOf(thing.Front), 0);
        return source;
    }

    /// <summary>The house or arch of a doorway, with a picture of the place behind it.</summary>
    private static JObject Door(AreaTable.RecordRow record, AreaPlan plan, RecipeBook book)
    {
        var thing = plan.ObjectOf(record);
        var source = Thing(record.Name, thing.Model == null ? "Models/Scenery/Arch" : "Models/" + thing.Model, thing.Place with { Y = 0 }, AreaPlan.YawOf(-thing.Front), thing.Size);
        if (thing.Model == null && book.Things.PictureOf((string?)record.Settings["TargetArea"] ?? record.Name) is { } picture)
        {
            source["children"] = new JArray(new JObject
            {
                ["name"] = "Sign", ["position"] = new JArray(0, 3.05f, -0.1f), ["scale"] = 0.4f,
                ["components"] = new JArray(new JObject { ["type"] = nameof(SpriteDrawer), ["sprite"] = picture, ["sharedMaterial"] = "Looks/Sticker" }),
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
