using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The static scenery of a scene, merged for each square of ground into a model of the large things and one of the small ones.</summary>
/// <remarks>This needs few draw calls, and each model can be culled.</remarks>
internal sealed class SceneryBatches(string scene)
{
    /// <summary>The length of a square's side, in metres.</summary>
    private const float PlotSize = 4;

    /// <summary>The distance from the camera up to which small scenery is drawn, in metres.</summary>
    private const float TrifleReach = 25;

    /// <summary>The models of each batch with their positions, and the distance from the camera up to which the batch is drawn.</summary>
    private readonly SortedDictionary<string, (JObject Models, float? Reach)> _batches = new(StringComparer.Ordinal);

    public static SceneryBatches Of(string scene, AreaSource source)
    {
        var batches = new SceneryBatches(scene);
        foreach (var copy in AreaSource.CopiesOf(source.Scenery))
            batches.Add(copy, "Plot", reach: null);
        foreach (var copy in AreaSource.CopiesOf(source.Trifles))
            batches.Add(copy, "Trifles", TrifleReach);
        return batches;
    }

    public void WriteModels(ContentContext context)
    {
        foreach (var (name, batch) in _batches)
            context.AddSource($"models/Areas/{scene}/{name}.group.json", batch.Models);
    }

    /// <summary>One scene object for each batch.</summary>
    public IEnumerable<JObject> Objects() => _batches.Select(batch =>
    {
        var renderer = new JObject { ["type"] = nameof(MeshRenderer) };
        if (batch.Value.Reach is { } reach)
            renderer["reach"] = reach;
        return new JObject { ["template"] = $"Models/Areas/{scene}/{batch.Key}", ["components"] = new JArray(renderer) };
    });

    private void Add(PlacedModel copy, string prefix, float? reach)
    {
        var name = PlotOf(prefix, copy);
        if (!_batches.TryGetValue(name, out var batch))
        {
            batch = ([], reach);
            _batches[name] = batch;
        }

        if (batch.Models[copy.Model] is not JArray copies)
        {
            copies = [];
            batch.Models[copy.Model] = copies;
        }

        copies.Add(new JArray(MathF.Round(copy.Position.X, 2), copy.Position.Y, MathF.Round(copy.Position.Z, 2), MathF.Round(copy.Yaw), copy.Size));
    }

    private static string PlotOf(string prefix, PlacedModel copy) =>
        FormattableString.Invariant($"{prefix}{(int)MathF.Floor(copy.Position.X / PlotSize)}_{(int)MathF.Floor(copy.Position.Z / PlotSize)}");
}
