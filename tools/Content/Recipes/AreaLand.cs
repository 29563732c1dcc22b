using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The land of an area: its ground with paths, hills around it, and scenery at the rim.</summary>
internal sealed class AreaLand(string area, AreaPlan plan, AreaTheme theme)
{
    private const float HillsBehindRim = 17;
    private const float Clearing = 4.2f;
    private const int MostInside = 20;
    private const int Seeds = 400;

    /// <summary>The side of the squares whose scenery is drawn together, in metres.</summary>
    private const float Plot = 4;

    /// <summary>From how far flowers are seen, in metres.</summary>
    private const float ReachOfTrifles = 25;

    private const string Trifles = "Trifles";
    private const string South = "South";

    /// <summary>By the side of the area, so that only what is in view is drawn.</summary>
    private readonly SortedDictionary<string, JObject> _scenery = plan.Wishes.Land == null ? Scenery(plan, theme) : SetOut(plan);

    /// <summary>Writes the models, which are made like those of any author.</summary>
    public void WriteModels(ContentContext context)
    {
        if (plan.Wishes.Land == null)
            context.AddSource($"models/Areas/{area}.model.json", RecipeCatalog.Bytes(Ground()));
        foreach (var (side, scenery) in _scenery)
            context.AddSource($"models/Areas/{area}/{side}.group.json", RecipeCatalog.Bytes(scenery));
    }

    public JObject Write()
    {
        var material = new JObject { ["type"] = nameof(MeshRenderer), ["sharedMaterial"] = "Models/" + (plan.Wishes.Land == null ? theme.Palette : Models.ModelReader.CommonPalette) };
        var children = new JArray(new JObject { ["template"] = "Models/" + (plan.Wishes.Land ?? "Areas/" + area), ["position"] = new JArray(plan.Middle.X, 0, plan.Middle.Z) });
        foreach (var side in _scenery.Keys)
        {
            var renderer = material.DeepClone();
            if (side.StartsWith(Trifles, StringComparison.Ordinal))
                renderer["reach"] = ReachOfTrifles;
            children.Add(new JObject { ["template"] = $"Models/Areas/{area}/{side}", ["components"] = new JArray(renderer) });
        }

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
            ["components"] = new JArray(new JObject { ["type"] = nameof(WalkableGround), ["areas"] = new JObject { ["Area"] = new JArray { rim } }, ["holes"] = plan.Walls.Holes() }),
            ["children"] = children,
        };
    }

    private JObject Ground()
    {
        var far = plan.Rim().Max(corner => Vector2.Distance(corner, new Vector2(plan.Middle.X, plan.Middle.Z))) + HillsBehindRim;
        var ways = new JArray(plan.Wishes.Ways.Select(static way => Way(way.Select(static bend => new Vector2(bend[0], bend[1])))));
        if (plan.Wishes.Ways.Length == 0)
        {
            ways.Add(new JArray("drum", Point(Vector2.Zero), Clearing, 1, new JObject { ["stretch"] = new JArray(1.1f, 1, 1) }));
            foreach (var door in plan.Doors.Select(door => new Vector2(door.X - plan.Middle.X, door.Z - plan.Middle.Z)).Where(static door => door.Length() > Clearing))
                ways.Add(Way([door / door.Length() * (Clearing - 1), door]));
        }

        var source = new JObject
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
        if (plan.Wishes.Shore is { } shore)
            AddWater(source, shore - plan.Middle.Z);
        return source;
    }

    /// <summary>Cuts the land off at a line, and lets one look into the water before it.</summary>
    private static void AddWater(JObject source, float shore)
    {
        foreach (var sheet in ((JObject)source["sheets"]!).Properties())
            ((JArray)sheet.Value["shapes"]!).Add(Block(new Vector3(0, 0, shore - 100), new Vector3(400, 1, 200), cuts: true));
        source["parts"] = new JObject
        {
            ["Water"] = Part("water", Block(new Vector3(0, -2.66f, shore + 1.2f), new Vector3(70, 5.3f, 2))),
            ["Foam"] = Part("foam", Block(new Vector3(0, -0.07f, shore + 0.12f), new Vector3(70, 0.13f, 0.2f))),
            ["Bed"] = Part("stone", Block(new Vector3(0, -4.7f, shore - 4), new Vector3(70, 2, 9.5f))),
        };
        foreach (var part in ((JObject)source["parts"]!).Properties())
            part.Value["soft"] = 0.01f;
    }

    private static JArray Block(Vector3 place, Vector3 size, bool cuts = false)
    {
        var block = new JArray("block", new JArray(place.X, place.Y, place.Z), new JArray(size.X, size.Y, size.Z));
        if (cuts)
            block.Add(new JObject { ["cut"] = true });
        return block;
    }

    private static JObject Hill(float height) => new() { ["stretch"] = new JArray(1.7f, height, 1), ["around"] = 5 };

    /// <summary>A patch of lighter ground.</summary>
    private static JArray Blot(int number, float far)
    {
        var (sine, cosine) = MathF.SinCos(number * 2.4f);
        return new JArray("drum", Point(new Vector2(sine, cosine) * far * (0.2f + number * 0.11f)), 1.8f + number % 3 * 0.7f, 1, new JObject { ["stretch"] = new JArray(1.5f, 1, 0.85f) });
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

    private static SortedDictionary<string, JObject> Scenery(AreaPlan plan, AreaTheme theme)
    {
        var scenery = new SortedDictionary<string, JObject>(StringComparer.Ordinal);
        var middle = new Vector2(plan.Middle.X, plan.Middle.Z);
        var number = 0;
        foreach (var way in Spread([.. plan.Rim().Select(corner => corner - middle)]))
        {
            number++;
            // Cameras look in from the south.
            if (SideOf(way) == South)
                continue;
            var place = middle + way + Vector2.Normalize(way) * (0.9f + number * 7 % 5 * 0.45f);
            Add("Scenery/" + theme.Around[number % theme.Around.Count], place, AreaPlan.YawOf(new Vector3(way.X, 0, way.Y)), 1 + number * 3 % 4 * 0.12f);
        }

        // Something pretty wherever there is room between the places of the area, unless its author has seen to that.
        // Points on a sunflower's spiral are spread evenly, whatever their number.
        var wanted = plan.Wishes.Zones.Count > 0 ? 0 : Math.Min(MostInside, (int)(plan.Radius * plan.Radius / 16));
        for (var seed = 3; seed < Seeds && wanted > 0; seed++)
        {
            var (sine, cosine) = MathF.SinCos(seed * 2.39996f);
            var place = plan.Middle + new Vector3(sine, 0, cosine) * (plan.Radius + 1) * MathF.Sqrt(seed * 17 % Seeds / (float)Seeds);
            if (place.Z < plan.Wishes.Shore + 1.5f || Vector3.Distance(place, plan.Middle) < Clearing + 1.2f || !plan.Walls.IsFree(place, 1.4f) || !plan.IsAside(place, 1.7f))
                continue;
            var model = "Scenery/" + theme.Inside[wanted-- % theme.Inside.Count];
            Add(model, new Vector2(place.X, place.Z), seed * 31 % 60 - 30, 0.9f + seed % 3 * 0.1f);
            plan.Walls.Add("Models/" + model, place, 0, 1);
        }

        return scenery;

        void Add(string model, Vector2 place, float yaw, float size) =>
            AddCopy(scenery, SideOf(place - middle), model, new Vector3(place.X, 0, place.Y), yaw, size);
    }

    private static SortedDictionary<string, JObject> SetOut(AreaPlan plan)
    {
        var scenery = new SortedDictionary<string, JObject>(StringComparer.Ordinal);
        foreach (var (name, wished) in new[] { ("Plot", plan.Wishes.Scenery), (Trifles, plan.Wishes.Trifles) })
        {
            foreach (var (model, place, yaw, size) in AreaPlan.CopiesOf(wished))
                AddCopy(scenery, FormattableString.Invariant($"{name}{(int)MathF.Floor(place.X / Plot)}_{(int)MathF.Floor(place.Z / Plot)}"), model, place, yaw, size);
        }

        return scenery;
    }

    private static void AddCopy(SortedDictionary<string, JObject> scenery, string name, string model, Vector3 place, float yaw, float size)
    {
        if (!scenery.TryGetValue(name, out var group))
            scenery[name] = group = [];
        if (group[model] is not JArray places)
            group[model] = places = [];
        places.Add(new JArray(MathF.Round(place.X, 2), place.Y, MathF.Round(place.Z, 2), MathF.Round(yaw), size));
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
