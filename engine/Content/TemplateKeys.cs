using System;
using System.Collections.Concurrent;

namespace GameEngine;

/// <summary>The shorthand keys of common components in templates, such as <c>"image": "World/UI/Star"</c> beside an object's name.</summary>
internal static class TemplateKeys
{
    private static readonly ConcurrentDictionary<string, (Type Component, string Main)> Known = new();

    /// <summary>Registers the shorthand key of a component.</summary>
    /// <param name="key">The key, which becomes a member of objects.</param>
    /// <param name="main">The setting that receives the value if it is a single one instead of <c>{ … }</c>.</param>
    public static void Register<T>(string key, string main = "") where T : Component => Known[key] = (typeof(T), main);

    public static bool TryGet(string key, out Type component, out string main)
    {
        var found = Known.TryGetValue(key, out var entry);
        (component, main) = entry;
        return found;
    }
}
