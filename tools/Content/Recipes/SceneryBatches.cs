using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The static scenery of a scene. It is merged into one model for each square of ground, which needs few draw calls and can be culled.</summary>
internal sealed class SceneryBatches(string scene)
{
    /// <summary>The length of a square's side, in metres.</summary>
    private const float PlotSize = 4;

    /// <summary>The distance from the camera up to which small scenery is drawn, in metres.</summary>
    private const float TrifleReach = 25;

    private const string TriflePrefix = "Trifles";

    private readonly SortedDictionary<string, JObject> _batches = new(StringComparer.Ordinal);

    public static SceneryBatches Of(string scene, AreaSource source)
    {
        var batches = new SceneryBatches(scene);
        foreach (var copy in AreaSource.CopiesOf(source.Scenery))
            batches.Add(PlotOf("Plot", copy), copy);
        foreach (var copy in AreaSource.CopiesOf(source.Trifles))
            batches.Add(PlotOf(TriflePrefix, copy), copy);
        return batches;
    }

    private void Add(string batchName, PlacedModel copy)
    {
        if (!_batches.TryGetValue(batchName, out var batch))
        {
            batch = [];
            _batches[batchName] = batch;
        }

        if (batch[copy.Model] is not JArray copies)
        {
            copies = [];
            batch[copy.Model] = copies;
        }

        copies.Add(new JArray(MathF.Round(copy.Position.X, 2), copy.Position.Y, MathF.Round(copy.Position.Z, 2), MathF.Round(copy.Yaw), copy.Size));
    }

    public void WriteModels(ContentContext context)
    {
        foreach (var (name, batch) in _batches)
            context.AddSource($"models/Areas/{scene}/{name}.group.json", batch);
    }

    /// <summary>One scene object for each batch.</summary>
    public IEnumerable<JObject> Objects() => _batches.Keys.Select(name =>
    {
        var renderer = new JObject { ["type"] = nameof(MeshRenderer) };
        if (name.StartsWith(TriflePrefix, StringComparison.Ordinal))
            renderer["reach"] = TrifleReach;
        return new JObject { ["template"] = $"Models/Areas/{scene}/{name}", ["components"] = new JArray(renderer) };
    });

    private static string PlotOf(string prefix, PlacedModel copy) =>
        FormattableString.Invariant($"{prefix}{(int)MathF.Floor(copy.Position.X / PlotSize)}_{(int)MathF.Floor(copy.Position.Z / PlotSize)}");
}
