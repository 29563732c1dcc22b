using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Models;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The land of an area: its ground with paths, hills around it, and scenery at the rim.</summary>
internal sealed class AreaLand(string area, AreaPlan plan, AreaTheme theme)
{
    private const float HillsBehindRim = 17;
    private const float Clearing = 4.2f;
    private const int MostInside = 20;
    private const int Seeds = 400;

    private const string South = "South";

    private readonly SceneryBatches _scenery = plan.Source.Land == null ? GenerateScenery(area, plan, theme) : SceneryBatches.Of(area, plan.Source);

    /// <summary>Writes the models, which are made like those of any author.</summary>
    public void WriteModels(ContentContext context)
    {
        if (plan.Source.Land == null)
            context.AddSource($"models/Areas/{area}.model.json", RecipeCatalog.Bytes(Ground()));
        _scenery.WriteModels(context);
        if (plan.Source.Horizon is { } horizon)
            context.AddSource($"models/Areas/{area}/Horizon{HorizonStep.Ending}", RecipeCatalog.Bytes(HorizonOf(horizon)));
    }

    public JObject Write()
    {
        var model = plan.Source.Land ?? "Areas/" + area;
        var children = new JArray(new JObject { ["template"] = "Models/" + model, ["position"] = new JArray(plan.Middle.X, 0, plan.Middle.Z) });
        foreach (var batch in _scenery.Objects(plan.Source.Land == null ? theme.Palette : ModelReader.CommonPalette))
            children.Add(batch);
        if (plan.Source.Horizon != null)
            children.Add(new JObject { ["template"] = $"Models/Areas/{area}/Horizon" });
        var extent = plan.Rim().Select(corner => Vector2.Distance(corner, new Vector2(plan.Middle.X, plan.Middle.Z))).Max() * 2;
        children.Add(new JObject
        {
            ["name"] = "Floor",
            ["layer"] = "GROUND",
            ["position"] = new JArray(plan.Middle.X, -0.5f, plan.Middle.Z),
            ["scale"] = new JArray(extent, 1, extent),
            ["components"] = new JArray(new JObject { ["type"] = nameof(BoxCollider) }),
        });
        var rim = new JArray(plan.Rim().Select(static corner => new JArray(MathF.Round(corner.X, 2), MathF.Round(corner.Y, 2))));
        return new JObject
        {
            ["name"] = "Ground",
            ["components"] = new JArray(new JObject
            {
                ["type"] = nameof(WalkableGround),
                ["areas"] = new JObject { ["Area"] = new JArray { rim } },
                ["holes"] = plan.Walls.Holes(),
            }),
            ["children"] = children,
        };
    }

    private JObject HorizonOf(AreaSource.HorizonSource horizon)
    {
        var low = plan.Rim().Aggregate(Vector2.Min);
        var high = plan.Rim().Aggregate(Vector2.Max);
        return new JObject
        {
            ["picture"] = horizon.Picture,
            ["from"] = new JArray(low.X, low.Y),
            ["to"] = new JArray(high.X, high.Y),
            ["distance"] = horizon.Distance,
            ["height"] = horizon.Height,
        };
    }

    private JObject Ground()
    {
        var far = plan.Rim().Max(corner => Vector2.Distance(corner, new Vector2(plan.Middle.X, plan.Middle.Z))) + HillsBehindRim;
        var ways = new JArray { new JArray("drum", Point(Vector2.Zero), Clearing, 1, new JObject { ["stretch"] = new JArray(1.1f, 1, 1) }) };
        var doors = plan.Doors.Select(door => new Vector2(door.X - plan.Middle.X, door.Z - plan.Middle.Z));
        foreach (var door in doors.Where(static door => door.Length() > Clearing))
            ways.Add(Way([door / door.Length() * (Clearing - 1), door]));
        return new JObject
        {
            ["palette"] = theme.Palette,
            ["stands"] = false,
            ["shade"] = 0.3f,
            ["parts"] = new JObject
            {
                ["Hills"] = Part("hill", new JArray("ball", new JArray(0, -4.6f, far), 9, Hill(0.8f))),
                ["Far"] = Part("farHill", new JArray("ball", new JArray(far * 0.8f, -9, far * 1.3f), 15, Hill(0.95f))),
            },
            ["sheets"] = new JObject
            {
                ["Grass"] = Sheet("grass", 0, 0, 0, new JArray { new JArray("drum", Point(Vector2.Zero), far * 2.2f, 1) }),
                ["Meadow"] = Sheet("meadow", 0.008f, 1.5f, 0, [.. Enumerable.Range(0, 7).Select(i => Blot(i, far))]),
                ["Rim"] = Sheet("rim", 0.02f, 0.9f, 0.13f, ways),
                ["Path"] = Sheet("path", 0.04f, 0.9f, 0, (JArray)ways.DeepClone()),
            },
        };
    }

    private static JObject Hill(float height) => new() { ["stretch"] = new JArray(1.7f, height, 1), ["around"] = 5 };

    /// <summary>A patch of lighter ground.</summary>
    private static JArray Blot(int number, float far)
    {
        var (sine, cosine) = MathF.SinCos(number * 2.4f);
        var centre = Point(new Vector2(sine, cosine) * far * (0.2f + number * 0.11f));
        return new JArray("drum", centre, 1.8f + number % 3 * 0.7f, 1, new JObject { ["stretch"] = new JArray(1.5f, 1, 0.85f) });
    }

    private static JArray Way(IEnumerable<Vector2> bends)
    {
        var way = new JArray("way");
        foreach (var bend in bends)
        {
            way.Add(Point(bend));
            way.Add(0.85f);
        }

        return way;
    }

    private static SceneryBatches GenerateScenery(string area, AreaPlan plan, AreaTheme theme)
    {
        var scenery = new SceneryBatches(area);
        var middle = new Vector2(plan.Middle.X, plan.Middle.Z);
        var number = 0;
        foreach (var way in Spread([.. plan.Rim().Select(corner => corner - middle)]))
        {
            number++;
            // Cameras look in from the south.
            if (SideOf(way) == South)
                continue;
            var place = middle + way + Vector2.Normalize(way) * (0.9f + number * 7 % 5 * 0.45f);
            Add("Scenery/" + theme.Around[number % theme.Around.Count], place, Walls.YawOf(new Vector3(way.X, 0, way.Y)), 1 + number * 3 % 4 * 0.12f);
        }

        // Something pretty wherever there is room between the places of the area.
        // Points on a sunflower's spiral are spread evenly, whatever their number.
        var wanted = Math.Min(MostInside, (int)(plan.Radius * plan.Radius / 16));
        for (var seed = 3; seed < Seeds && wanted > 0; seed++)
        {
            var (sine, cosine) = MathF.SinCos(seed * 2.39996f);
            var place = plan.Middle + new Vector3(sine, 0, cosine) * (plan.Radius + 1) * MathF.Sqrt(seed * 17 % Seeds / (float)Seeds);
            if (Vector3.Distance(place, plan.Middle) < Clearing + 1.2f || !plan.Walls.IsFree(place, 1.4f) || !plan.IsAside(place, 1.7f))
                continue;
            var model = "Scenery/" + theme.Inside[wanted-- % theme.Inside.Count];
            Add(model, new Vector2(place.X, place.Z), seed * 31 % 60 - 30, 0.9f + seed % 3 * 0.1f);
            plan.Walls.Add("Models/" + model, place, 0, 1);
        }

        return scenery;

        void Add(string model, Vector2 place, float yaw, float size) =>
            scenery.Add(SideOf(place - middle), new PlacedModel(model, new Vector3(place.X, 0, place.Y), yaw, size));
    }

    /// <summary>Points in equal steps along an outline, 32 at most.</summary>
    private static IEnumerable<Vector2> Spread(IReadOnlyList<Vector2> outline)
    {
        var sides = outline.Zip(outline.Skip(1).Append(outline[0])).ToArray();
        var step = MathF.Max(3.2f, sides.Sum(static side => Vector2.Distance(side.First, side.Second)) / 32);
        var left = 0f;
        foreach (var (from, to) in sides)
        {
            var length = Vector2.Distance(from, to);
            for (; left < length; left += step)
                yield return Vector2.Lerp(from, to, left / length);
            left -= length;
        }
    }

    private static string SideOf(Vector2 way) => way.Y > MathF.Abs(way.X) ? "North" : way.Y < -MathF.Abs(way.X) ? South : way.X < 0 ? "West" : "East";

    private static JObject Part(string colour, JArray shape) =>
        new() { ["colour"] = colour, ["grid"] = 1.2f, ["triangles"] = 230, ["soft"] = 2, ["shapes"] = new JArray { shape } };

    private static JObject Sheet(string colour, float height, float soft, float wider, JArray shapes) =>
        new() { ["colour"] = colour, ["height"] = height, ["soft"] = soft, ["wider"] = wider, ["grid"] = 0.05f, ["shapes"] = shapes };

    private static JArray Point(Vector2 point) => [MathF.Round(point.X, 2), 0, MathF.Round(point.Y, 2)];
}
