using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Models;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the land of an area. Where the area has none of its own, this is a placeholder: ground with paths, hills and scenery.</summary>
internal sealed class AreaLand(string area, AreaPlan plan, AreaTheme theme)
{
    /// <summary>The distance from the edge of the walkable ground to the hills, in metres.</summary>
    private const float HillDistance = 17;

    /// <summary>The radius of the open space in the middle, in metres.</summary>
    private const float ClearingRadius = 4.2f;

    /// <summary>The smallest distance between two pieces of scenery around the walkable ground, in metres.</summary>
    private const float MinOuterStep = 3.2f;

    private const int MaxOuterScenery = 32;
    private const int MaxInnerScenery = 20;

    // The free space in metres between scenery and the clearing, obstacles, and the paths to the doors.
    private const float SpaceBesideClearing = 1.2f;
    private const float SpaceBesideObstacles = 1.4f;
    private const float SpaceBesidePaths = 1.7f;

    /// <summary>The number of positions that are tried for scenery between the places of the area.</summary>
    private const int Candidates = 400;

    /// <summary>The angle in radians between neighbours in the spiral of a sunflower, which spreads any number of points evenly.</summary>
    private const float GoldenAngle = 2.39996f;

    // The free space around the walkable ground: the smallest distance of scenery from the edge, and the steps in which distance and size vary.
    private const float MinOuterDistance = 0.9f;
    private const float OuterDistanceStep = 0.45f;
    private const float OuterSizeStep = 0.12f;

    /// <summary>The area in square metres for which there is one piece of scenery inside.</summary>
    private const float AreaPerInnerScenery = 16;

    private const float MinInnerSize = 0.9f;
    private const float InnerSizeStep = 0.1f;

    /// <summary>Half the width of a path, in metres.</summary>
    private const float PathRadius = 0.85f;

    private const int MeadowPatches = 7;

    private const string South = "South";

    private readonly SceneryBatches _scenery = plan.Source.Land == null ? GenerateScenery(area, plan, theme) : SceneryBatches.Of(area, plan.Source);

    /// <summary>Writes the sources of the models, which a later stage builds like hand-written ones.</summary>
    public void WriteModels(ContentContext context)
    {
        if (plan.Source.Land == null)
            context.AddSource($"models/Areas/{area}.model.json", RecipeCatalog.Bytes(Ground()));
        _scenery.WriteModels(context);
        if (plan.Source.Horizon is { } horizon)
            context.AddSource($"models/Areas/{area}/Horizon{HorizonStep.Ending}", RecipeCatalog.Bytes(HorizonOf(horizon)));
    }

    /// <summary>The scene object of the ground.</summary>
    public JObject Write()
    {
        var model = plan.Source.Land ?? "Areas/" + area;
        var children = new JArray(new JObject { ["template"] = "Models/" + model, ["position"] = new JArray(plan.Middle.X, 0, plan.Middle.Z) });
        foreach (var batch in _scenery.Objects(plan.Source.Land == null ? theme.Palette : null))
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
                ["holes"] = plan.Obstacles.Holes(),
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

    /// <summary>The model of the ground, whose shapes are written as in the sources of hand-made models: with their place, radius and options.</summary>
    private JObject Ground()
    {
        var far = plan.Rim().Max(corner => Vector2.Distance(corner, new Vector2(plan.Middle.X, plan.Middle.Z))) + HillDistance;
        var ways = new JArray { new JArray("drum", Point(Vector2.Zero), ClearingRadius, 1, new JObject { ["stretch"] = new JArray(1.1f, 1, 1) }) };
        var doors = plan.Doors.Select(door => new Vector2(door.X - plan.Middle.X, door.Z - plan.Middle.Z));
        foreach (var door in doors.Where(static door => door.Length() > ClearingRadius))
            ways.Add(Way([door / door.Length() * (ClearingRadius - 1), door]));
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
                ["Meadow"] = Sheet("meadow", 0.008f, 1.5f, 0, [.. Enumerable.Range(0, MeadowPatches).Select(i => MeadowPatch(i, far))]),
                ["Rim"] = Sheet("rim", 0.02f, 0.9f, 0.13f, ways),
                ["Path"] = Sheet("path", 0.04f, 0.9f, 0, (JArray)ways.DeepClone()),
            },
        };
    }

    private static JObject Hill(float height) => new() { ["stretch"] = new JArray(1.7f, height, 1), ["around"] = 5 };

    /// <summary>A patch of lighter ground. The patches lie on a spiral, and have three sizes.</summary>
    private static JArray MeadowPatch(int number, float far)
    {
        const float PatchAngle = 2.4f;
        const float FirstDistance = 0.2f;
        const float DistanceStep = 0.11f;
        const float MinRadius = 1.8f;
        const float RadiusStep = 0.7f;
        var (sine, cosine) = MathF.SinCos(number * PatchAngle);
        var centre = Point(new Vector2(sine, cosine) * far * (FirstDistance + number * DistanceStep));
        return new JArray("drum", centre, MinRadius + number % 3 * RadiusStep, 1, new JObject { ["stretch"] = new JArray(1.5f, 1, 0.85f) });
    }

    private static JArray Way(IEnumerable<Vector2> bends)
    {
        var way = new JArray("way");
        foreach (var bend in bends)
        {
            way.Add(Point(bend));
            way.Add(PathRadius);
        }

        return way;
    }

    private static SceneryBatches GenerateScenery(string area, AreaPlan plan, AreaTheme theme)
    {
        var scenery = new SceneryBatches(area);
        AddOuterScenery(scenery, plan, theme);
        AddInnerScenery(scenery, plan, theme);
        return scenery;
    }

    /// <summary>Adds scenery around the walkable ground, except in the south, from where the cameras look.</summary>
    private static void AddOuterScenery(SceneryBatches scenery, AreaPlan plan, AreaTheme theme)
    {
        var middle = new Vector2(plan.Middle.X, plan.Middle.Z);
        var number = 0;
        foreach (var offset in Spread([.. plan.Rim().Select(corner => corner - middle)]))
        {
            number++;
            if (SideOf(offset) == South)
                continue;
            // Products and remainders vary the distance, the kind and the size without a visible pattern.
            var place = middle + offset + Vector2.Normalize(offset) * (MinOuterDistance + number * 7 % 5 * OuterDistanceStep);
            var model = "Scenery/" + theme.Around[number % theme.Around.Count];
            Add(scenery, plan, model, place, GroundAngles.YawOf(new Vector3(offset.X, 0, offset.Y)), 1 + number * 3 % 4 * OuterSizeStep);
        }
    }

    /// <summary>Adds scenery wherever there is room between the places of the area.</summary>
    private static void AddInnerScenery(SceneryBatches scenery, AreaPlan plan, AreaTheme theme)
    {
        // A large area gets more scenery than a small one.
        var wanted = Math.Min(MaxInnerScenery, (int)(plan.Radius * plan.Radius / AreaPerInnerScenery));
        for (var candidate = 3; candidate < Candidates && wanted > 0; candidate++)
        {
            var (sine, cosine) = MathF.SinCos(candidate * GoldenAngle);
            var place = plan.Middle + new Vector3(sine, 0, cosine) * (plan.Radius + 1) * MathF.Sqrt(candidate * 17 % Candidates / (float)Candidates);
            var isInClearing = Vector3.Distance(place, plan.Middle) < ClearingRadius + SpaceBesideClearing;
            if (isInClearing || !plan.Obstacles.IsFree(place, SpaceBesideObstacles) || !plan.IsAside(place, SpaceBesidePaths))
                continue;
            var model = "Scenery/" + theme.Inside[wanted % theme.Inside.Count];
            wanted--;
            Add(scenery, plan, model, new Vector2(place.X, place.Z), candidate * 31 % 60 - 30, MinInnerSize + candidate % 3 * InnerSizeStep);
            plan.Obstacles.Add("Models/" + model, place, 0, 1);
        }
    }

    private static void Add(SceneryBatches scenery, AreaPlan plan, string model, Vector2 place, float yaw, float size)
    {
        var fromMiddle = place - new Vector2(plan.Middle.X, plan.Middle.Z);
        scenery.Add(SideOf(fromMiddle), new PlacedModel(model, new Vector3(place.X, 0, place.Y), yaw, size));
    }

    /// <summary>Points in equal steps along an outline, no more than <see cref="MaxOuterScenery"/>.</summary>
    private static IEnumerable<Vector2> Spread(IReadOnlyList<Vector2> outline)
    {
        var sides = outline.Zip(outline.Skip(1).Append(outline[0])).ToArray();
        var step = MathF.Max(MinOuterStep, sides.Sum(static side => Vector2.Distance(side.First, side.Second)) / MaxOuterScenery);
        var left = 0f;
        foreach (var (from, to) in sides)
        {
            var length = Vector2.Distance(from, to);
            for (; left < length; left += step)
                yield return Vector2.Lerp(from, to, left / length);
            left -= length;
        }
    }

    private static string SideOf(Vector2 offset)
    {
        if (MathF.Abs(offset.Y) > MathF.Abs(offset.X))
            return offset.Y > 0 ? "North" : South;
        return offset.X < 0 ? "West" : "East";
    }

    private static JObject Part(string colour, JArray shape) =>
        new() { ["colour"] = colour, ["grid"] = 1.2f, ["triangles"] = 230, ["soft"] = 2, ["shapes"] = new JArray { shape } };

    private static JObject Sheet(string colour, float height, float soft, float wider, JArray shapes) =>
        new() { ["colour"] = colour, ["height"] = height, ["soft"] = soft, ["wider"] = wider, ["grid"] = 0.05f, ["shapes"] = shapes };

    private static JArray Point(Vector2 point) => [MathF.Round(point.X, 2), 0, MathF.Round(point.Y, 2)];
}
