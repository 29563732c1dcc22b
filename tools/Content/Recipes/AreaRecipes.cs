using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the scene of each area as flat ground with its props and doors, and the places of all records, which the program reads.</summary>
/// <remarks>The places lie at "Areas/Places/AREA": by group and record the position, the rotation as a quaternion, the scale, and each setting that comes with the scene.</remarks>
public sealed partial class AreaRecipes : IContentStep
{
    private const int Corners = 32;

    /// <summary>Free ground behind the doors.</summary>
    private const float Margin = 3;

    private static readonly Vector3 DoorVolume = new(3, 3, 1);

    public string Name => "areas";

    public int Version => 6;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) =>
        file.StartsWith(AreaTable.Folder, StringComparison.Ordinal) && file != AreaTable.Common ? file : null;

    public void Run(ContentContext context)
    {
        var table = AreaTable.Read(context, context.File);
        var plan = new AreaPlan(context, table);
        var book = new RecipeBook(context);
        context.AddSource($"assets/Areas/Places/{table.Area}.json", RecipeBook.Bytes(new JObject(table.Records.Select(record => new JProperty(record.Key, Place(record, table, plan))))));
        context.AddSource($"assets/Areas/{table.SceneName}.scene.json", RecipeBook.Bytes(Scene(table, plan, book, context)));
    }

    private static JObject Place(AreaTable.RecordRow record, AreaTable table, AreaPlan plan)
    {
        var place = plan.Places[record.Key];
        var isDoorway = record.Class == "RuntimeObjectTriggerDoorWay";
        var scale = isDoorway && place.Scale == Vector3.One ? DoorVolume : place.Scale;
        var source = new JObject
        {
            ["position"] = Three(place.Position),
            ["rotation"] = new JArray(place.Turn.X, place.Turn.Y, place.Turn.Z, place.Turn.W),
            ["scale"] = Three(scale),
        };
        var inwards = AreaPlan.Inwards(place.Position);
        foreach (var setting in record.Settings.Keys.Where(record.ComesFromScene))
        {
            source[setting] = setting switch
            {
                "InteractionPoint" => Three(place.Position + inwards * (isDoorway ? 0.3f : 1.2f)),
                "ExitPoint" => Three(place.Position + inwards * 3),
                _ when setting.EndsWith("Rotation", StringComparison.Ordinal) => new JArray(place.Turn.X, place.Turn.Y, place.Turn.Z, place.Turn.W),
                _ => GuidOf(table, record),
            };
        }

        return source;
    }

    private static JObject Scene(AreaTable table, AreaPlan plan, RecipeBook book, ContentContext context)
    {
        var roots = new JArray(Ground(plan.Radius + Margin));
        foreach (var record in table.Records)
        {
            if (record.ComesFromScene("SceneObjRef"))
                roots.Add(Prop(record, table, plan, book));
            else if (record.ComesFromScene("PlayableDirectorReference"))
                roots.Add(new JObject { ["name"] = record.Name + "Timeline", ["guid"] = GuidOf(table, record), ["components"] = new JArray(new JObject { ["type"] = nameof(TimelineDirector) }) });
            else if (record.Class == "RuntimeObjectTriggerDoorWay")
                roots.Add(Door(record, plan));
        }

        foreach (var thing in plan.Decoration)
            roots.Add(new JObject { ["template"] = thing["template"], ["position"] = thing["at"] });
        // What code looks for in this scene, by binding classes or by name.
        var wanted = book.Layouts.Sketches(book.Keys).FirstOrDefault(sketch => sketch.IsScene && sketch.Path == $"Areas/{table.SceneName}")?.Roots ?? [];
        foreach (var root in wanted)
            roots.Add(book.Things.Write(new Sketch(root.Name, IsScene: false, [root]), "place"));
        foreach (Match need in Needs(context, table.Area))
        {
            var root = new JObject { ["name"] = need.Groups[1].Value };
            if (need.Groups[2].Success)
                root["children"] = new JArray(new JObject { ["name"] = need.Groups[2].Value });
            roots.Add(root);
        }

        return new JObject
        {
            ["environment"] = new JObject { ["sky"] = new JObject { ["top"] = "#6CC5F7", ["horizon"] = "#D8F3FF" } },
            ["roots"] = roots,
        };
    }

    private static IEnumerable<Match> Needs(ContentContext context, string area) =>
        JObject.Parse(context.ReadText(AreaTable.Common))["areaKinds"]!.Where(kind => (string?)kind["area"] == area)
            .SelectMany(static kind => kind["sceneNeeds"]!)
            .SelectMany(static need => NamedObject().Matches((string)need!));

    private static JObject Ground(float radius)
    {
        var rim = Enumerable.Range(0, Corners).Select(corner =>
        {
            var (sine, cosine) = MathF.SinCos(corner * MathF.Tau / Corners);
            return new JArray(MathF.Round(sine * radius, 2), MathF.Round(cosine * radius, 2));
        });
        return new JObject
        {
            ["name"] = "Ground",
            ["components"] = new JArray(new JObject { ["type"] = nameof(WalkableGround), ["areas"] = new JObject { ["Area"] = new JArray { new JArray(rim) } } }),
            ["children"] = new JArray(new JObject
            {
                ["name"] = "Meadow",
                ["layer"] = "GROUND",
                ["scale"] = new JArray(radius * 2.2f, 1, radius * 2.2f),
                ["components"] = new JArray(
                    new JObject { ["type"] = nameof(MeshDrawer), ["mesh"] = "Shapes/Disc", ["sharedMaterial"] = "Looks/Paint/lime" },
                    new JObject { ["type"] = nameof(BoxCollider), ["centre"] = new JArray(0, -0.5f, 0), ["size"] = new JArray(1, 1, 1) }),
            }),
        };
    }

    private static JObject Prop(AreaTable.RecordRow record, AreaTable table, AreaPlan plan, RecipeBook book)
    {
        var name = (string)record.Settings["Name"]!;
        var tag = record.Settings["CustomNameTag"] as string is { Length: > 0 } word ? word : null;
        var source = book.Things.Write(new Sketch(name, IsScene: false, [new SketchObject(name)]), "activity launcher", tag);
        var centre = plan.CentreOf(record);
        source["name"] = record.Name;
        source["guid"] = GuidOf(table, record);
        source["position"] = Three(centre);
        source["rotation"] = new JArray(0, AreaPlan.YawOf(AreaPlan.Inwards(centre)), 0);
        return source;
    }

    /// <summary>A door card with the name of the place behind it.</summary>
    private static JObject Door(AreaTable.RecordRow record, AreaPlan plan)
    {
        var place = plan.Places[record.Key];
        var behind = Names.Sentence(Names.Words((string?)record.Settings["TargetArea"] ?? record.Name));
        return new JObject
        {
            ["name"] = record.Name,
            ["position"] = Three(place.Position),
            ["rotation"] = new JArray(0, place.Yaw + 180, 0),
            ["children"] = new JArray(
                new JObject
                {
                    ["name"] = "Card", ["position"] = new JArray(0, 1.3f, 0),
                    ["components"] = new JArray(new JObject { ["type"] = nameof(SpriteDrawer), ["sprite"] = "Looks/Things/Door", ["sharedMaterial"] = "Looks/Sticker" }),
                },
                new JObject
                {
                    ["name"] = "Label", ["position"] = new JArray(0, 2.8f, 0),
                    ["components"] = new JArray(new JObject
                    {
                        ["type"] = nameof(WorldText), ["text"] = behind, ["font"] = InterfaceWriter.Font, ["fontSize"] = 5, ["alignment"] = nameof(UiAlignment.MiddleCentre), ["colour"] = "#34466B",
                    }),
                }),
        };
    }

    private static string GuidOf(AreaTable table, AreaTable.RecordRow record) => NameGuid.From($"{table.Area}/{record.Key}").ToString();

    private static JArray Three(Vector3 value) => [MathF.Round(value.X, 3), MathF.Round(value.Y, 3), MathF.Round(value.Z, 3)];

    [GeneratedRegex("object \"([^\"]+)\"(?: with a child \"([^\"]+)\")?")]
    private static partial Regex NamedObject();
}
