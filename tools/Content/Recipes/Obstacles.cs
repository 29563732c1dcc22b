using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The obstacles on the ground of an area, seen from above.</summary>
internal sealed class Obstacles
{
    private const string File = "rules/walls.tsv";
    private const string Scenery = "Models/Scenery/";

    private readonly ContentContext _context;
    private readonly Dictionary<string, Vector2> _sizes;
    private readonly List<(Vector2 Place, float Yaw, Vector2 Half, bool IsRound)> _obstacles = [];

    private Obstacles(ContentContext context)
    {
        _context = context;
        // The width and depth of each model. A dash, read as 0, means that the obstacle is round.
        _sizes = TableLines.Read(context, File).Skip(1).Select(static line => line.Cells)
            .ToDictionary(
                static row => (row[0].Contains('/') ? "Models/" : Scenery) + row[0],
                static row => new Vector2(Number(row[1]), row[2] == "-" ? 0 : Number(row[2])),
                StringComparer.Ordinal);
    }

    /// <summary>The obstacles among an area's scenery, its things and the models at its records.</summary>
    public static Obstacles Of(ContentContext context, AreaRecords records, AreaSource source)
    {
        var obstacles = new Obstacles(context);
        foreach (var thing in source.Things)
            obstacles.Add(thing.Template, new Vector3(thing.At), thing.Yaw, thing.Size);
        var models = source.Models.Select(pair => pair.Value.At(RecordOf(pair.Key)));
        foreach (var model in AreaSource.CopiesOf(source.Scenery).Concat(models))
            obstacles.Add(model.Template, model.Position, model.Yaw, model.Size);
        return obstacles;

        AreaRecord RecordOf(string key) => records.All.FirstOrDefault(record => record.Key == key)
            ?? throw new ContentException("the area has no such record", AreaSource.FileOf(records.Area), place: key);
    }

    /// <summary>The holes that the obstacles cut into the navmesh. Round ones have only six corners, so that paths around them have few turns.</summary>
    public JArray Holes() => [.. _obstacles.Select(static obstacle =>
    {
        var corners = obstacle.IsRound
            ? Enumerable.Range(0, 6).Select(corner => GroundAngles.Turn(Vector3.UnitZ, corner * 60)).ToArray()
            : [new(-1, 0, -1), new(1, 0, -1), new(1, 0, 1), new(-1, 0, 1)];
        return new JArray(corners.Select(corner =>
            GroundAngles.Turn(corner * new Vector3(obstacle.Half.X, 0, obstacle.Half.Y), obstacle.Yaw) + new Vector3(obstacle.Place.X, 0, obstacle.Place.Y))
            .Select(static corner => new JArray(MathF.Round(corner.X, 2), MathF.Round(corner.Z, 2))));
    })];

    /// <summary>Adds a model if it is an obstacle, or all obstacles that a template contains.</summary>
    private void Add(string template, Vector3 place, float yaw, float size)
    {
        if (_sizes.TryGetValue(template, out var known))
        {
            var isRound = known.Y == 0;
            var half = (isRound ? new Vector2(known.X) : known) / 2 * size;
            _obstacles.Add((new Vector2(place.X, place.Z), yaw, half, isRound));
            return;
        }

        var file = $"assets/{template}.template.json";
        if (!_context.Exists(file))
            return;
        foreach (var child in _context.ReadJson(file)["children"] as JArray ?? [])
        {
            if ((string?)child["template"] is not { } inner)
                continue;
            var at = child["position"] is { } position ? new Vector3((float)position[0]!, 0, (float)position[2]!) : Vector3.Zero;
            Add(inner, place + GroundAngles.Turn(at, yaw) * size, yaw + ((float?)child["rotation"]?[1] ?? 0), size * ((float?)child["scale"] ?? 1));
        }
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
