using System;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Lays hand-made sources over generated ones, so that who refines one clip or state writes only that.</summary>
public static class SourceMerge
{
    /// <summary>All entries of both; where both have one, the hand-made counts.</summary>
    public static JObject Entries(JObject? generated, JObject? handMade)
    {
        var merged = generated == null ? [] : (JObject)generated.DeepClone();
        foreach (var (name, value) in handMade ?? [])
            merged[name] = value;
        return merged;
    }

    /// <summary>Merges a hand-made controller over a generated one, by parameter and by the states of each layer.</summary>
    public static JObject? Controllers(JObject? generated, JObject? handMade)
    {
        if (generated == null || handMade == null)
            return handMade ?? generated;
        var merged = Entries(generated, handMade);
        merged["parameters"] = Entries(generated["parameters"] as JObject, handMade["parameters"] as JObject);
        var below = generated["layers"] as JArray ?? [];
        var above = handMade["layers"] as JArray ?? [];
        merged["layers"] = new JArray(Enumerable.Range(0, Math.Max(below.Count, above.Count)).Select(index =>
            Layer(below.ElementAtOrDefault(index) as JObject, above.ElementAtOrDefault(index) as JObject)));
        return merged;
    }

    private static JObject Layer(JObject? generated, JObject? handMade)
    {
        var merged = Entries(generated, handMade);
        merged["states"] = Entries(generated?["states"] as JObject, handMade?["states"] as JObject);
        return merged;
    }
}
