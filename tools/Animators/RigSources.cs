using System;
using System.Collections.Generic;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Reads the sources of a rig and of the rigs that it inherits from.</summary>
internal static class RigSources
{
    /// <summary>The sources of a rig: its own, then that of the rig named by "like", and so on.</summary>
    /// <param name="read">Reads a file below content/animation; returns null if it does not exist.</param>
    public static IEnumerable<(string Name, JObject Source)> Chain(Func<string, JObject?> read, string rig) =>
        Inheritance.Chain(rig, name => read($"rigs/{name}.json") ?? throw new FormatException($"there is no rig \"{name}\""));

    /// <summary>Merges a member of all sources. Entries of earlier ones override those of later ones.</summary>
    public static JObject Merged(IReadOnlyList<JObject> layers, string member)
    {
        var merged = new JObject();
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            foreach (var (name, value) in layers[i][member] as JObject ?? [])
                merged[name] = value;
        }

        return merged;
    }
}
