using System;
using System.Collections.Generic;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Follows the member "like", with which a JSON source inherits from another one.</summary>
public static class Inheritance
{
    /// <summary>The sources of a name: its own, then that of the name in its "like", and so on.</summary>
    /// <param name="name">The name with which the chain begins.</param>
    /// <param name="read">Reads the source of a name.</param>
    /// <exception cref="FormatException">The chain leads back to one of its names.</exception>
    public static IEnumerable<(string Name, JObject Source)> Chain(string name, Func<string, JObject> read)
    {
        var seen = new HashSet<string>(StringComparer.Ordinal);
        for (var next = name; next != null;)
        {
            if (!seen.Add(next))
                throw new FormatException($"\"{name}\" inherits from \"{next}\", which inherits from itself");
            var source = read(next);
            yield return (next, source);
            next = (string?)source["like"];
        }
    }
}
