using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Merges hand-written sources into generated ones, so that a changed clip or state is all that has to be written by hand.</summary>
public static class SourceMerge
{
    /// <summary>Combines the entries of both. A hand-written entry overrides a generated one.</summary>
    public static JObject Entries(JObject? generated, JObject? handWritten)
    {
        var merged = generated == null ? [] : (JObject)generated.DeepClone();
        foreach (var (name, value) in handWritten ?? [])
            merged[name] = value;
        return merged;
    }

    /// <summary>Combines the parameters of both controllers, and the states of each layer.</summary>
    public static JObject? Controllers(JObject? generated, JObject? handWritten)
    {
        if (generated == null || handWritten == null)
            return handWritten ?? generated;
        var merged = Entries(generated, handWritten);
        merged["parameters"] = Entries(generated["parameters"] as JObject, handWritten["parameters"] as JObject);
        var generatedLayers = generated["layers"] as JArray ?? [];
        var handWrittenLayers = handWritten["layers"] as JArray ?? [];
        merged["layers"] = new JArray(Enumerable.Range(0, Math.Max(generatedLayers.Count, handWrittenLayers.Count)).Select(index =>
            Layer(generatedLayers.ElementAtOrDefault(index) as JObject, handWrittenLayers.ElementAtOrDefault(index) as JObject)));
        return merged;
    }

    private static JObject Layer(JObject? generated, JObject? handWritten)
    {
        var merged = Entries(generated, handWritten);
        merged["states"] = Entries(generated?["states"] as JObject, handWritten?["states"] as JObject);
        return merged;
    }
}
