using System;
using System.Collections.Concurrent;

namespace GameEngine;

/// <summary>Short ways to write components that many objects have: <c>"image": "World/UI/Star"</c> beside the object's name.</summary>
internal static class TemplateKeys
{
    private static readonly ConcurrentDictionary<string, (Type Component, string Main)> Known = new();

    /// <summary>Registers a key of objects for a component.</summary>
    /// <param name="main">The setting that receives the value when the author writes a single value instead of <c>{ … }</c>.</param>
    public static void Register<T>(string key, string main = "") where T : Component => Known[key] = (typeof(T), main);

    public static bool TryGet(string key, out Type component, out string main)
    {
        var found = Known.TryGetValue(key, out var entry);
        (component, main) = entry;
        return found;
    }
}
