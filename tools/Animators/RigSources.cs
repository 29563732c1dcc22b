using System;
using System.Collections.Generic;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Finds what a rig takes from those that it is like.</summary>
internal static class RigSources
{
    /// <summary>The sources of a rig, from its own to the farthest.</summary>
    /// <param name="read">Reads a file below content/animation, or returns null.</param>
    public static IEnumerable<(string Name, JObject Source)> Chain(Func<string, JObject?> read, string rig)
    {
        for (var next = rig; next != null;)
        {
            var source = read($"rigs/{next}.json") ?? throw new FormatException($"there is no rig \"{next}\"");
            yield return (next, source);
            next = (string?)source["like"];
        }
    }

    /// <summary>A member of all of them, in which nearer entries count before farther ones.</summary>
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
