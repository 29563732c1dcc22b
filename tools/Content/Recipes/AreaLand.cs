/*
 * Builds the "Ground" object of an area's scene, together with the sources of the models that this
 * object refers to by name. The constructor takes what it needs out of the area's source, so later
 * steps need no further null checks on middle and outline. WriteModels then emits the sources of
 * scenery and horizon, and Write returns the JSON that places them, so a scene needs both calls.
 * Points of the plan are Vector2 values whose Y is the world's z.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Models;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the land of an area: its model with the scenery on it, the painted horizon, and the ground on which characters walk.</summary>
internal sealed class AreaLand
{
    /// <summary>The distance in metres up to which the camera sees ground beyond the walkable one.</summary>
    private const float ViewBeyondOutlineMetres = 12;

    private readonly string _area;
    private readonly AreaSource _source;
    private readonly Obstacles _obstacles;
    private readonly SceneryBatches _scenery;
    private readonly Vector2 _middle;
    private readonly Vector2[] _outline;

    /// <param name="obstacles">The obstacles on the walkable ground.</param>
    public AreaLand(string area, AreaSource source, Obstacles obstacles)
    {
        // Seasonal variants have no land and so are rejected here; the pattern also unwraps the
        // nullable middle and outline.
        if (source is not { Land: not null, Middle: { } middle, Outline: { } outline })
            throw new ContentException("an area needs a land, its middle and an outline", AreaSource.FileOf(area));
        _area = area;
        _source = source;
        _obstacles = obstacles;
        _scenery = SceneryBatches.Of(area, source);
        _middle = new Vector2(middle);
        _outline = Array.ConvertAll(outline, static corner => new Vector2(corner));
    }

    /// <summary>
    /// WriteModels and Write share this path, so the template reference matches the generated file.
    /// </summary>
    private string HorizonModel => $"Areas/{_area}/Horizon";

    /// <summary>Writes the sources of the models, which a later stage builds like hand-written ones.</summary>
    public void WriteModels(ContentContext context)
    {
        _scenery.WriteModels(context);
        if (_source.Horizon is { } horizon)
            context.AddSource(ModelReader.Folder + HorizonModel + HorizonStep.Ending, HorizonOf(horizon));
    }

    /// <summary>The scene object of the ground.</summary>
    public JObject Write()
    {
        var children = new JArray(new JObject { ["template"] = "Models/" + _source.Land, ["position"] = new JArray(_middle.X, 0, _middle.Y) });
        foreach (var batch in _scenery.Objects())
            children.Add(batch);
        // The same condition as in WriteModels, so a room gets no reference to a horizon that was
        // never written.
        if (_source.Horizon != null)
            children.Add(new JObject { ["template"] = "Models/" + HorizonModel });
        // Side of a square around the middle that reaches past the farthest corner: a corner 20 m
        // away gives (20 + 12) * 2 = 64.
        var extent = (_outline.Max(corner => Vector2.Distance(corner, _middle)) + ViewBeyondOutlineMetres) * 2;
        // Centred at -0.5 with a height scale of 1, the floor has its top at height 0.
        children.Add(new JObject
        {
            ["name"] = "Floor",
            ["layer"] = "GROUND",
            ["position"] = new JArray(_middle.X, -0.5f, _middle.Y),
            ["scale"] = new JArray(extent, 1, extent),
            ["components"] = new JArray(new JObject { ["type"] = nameof(BoxCollider) }),
        });
        var rim = new JArray(_outline.Select(static corner => new JArray(MathF.Round(corner.X, 2), MathF.Round(corner.Y, 2))));
        return new JObject
        {
            ["name"] = "Ground",
            ["components"] = new JArray(new JObject
            {
                ["type"] = nameof(WalkableGround),
                ["areas"] = new JObject { ["Area"] = new JArray { rim } },
                ["holes"] = _obstacles.Holes(),
            }),
            ["children"] = children,
        };
    }

    private JObject HorizonOf(AreaSource.HorizonSource horizon)
    {
        // Minimum and maximum are taken per axis: corners (-3, 5) and (4, -2) give a rectangle
        // from (-3, -2) to (4, 5).
        var low = _outline.Aggregate(Vector2.Min);
        var high = _outline.Aggregate(Vector2.Max);
        return new JObject
        {
            ["picture"] = horizon.Picture,
            ["from"] = new JArray(low.X, low.Y),
            ["to"] = new JArray(high.X, high.Y),
            ["distance"] = horizon.Distance,
            ["height"] = horizon.Height,
        };
    }
}
