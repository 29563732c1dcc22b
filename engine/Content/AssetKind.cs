using System;
using System.Collections.Concurrent;

namespace GameEngine;

/// <summary>A registered asset type: how to read it, and how to create its placeholder.</summary>
/// <param name="Read">Makes the asset from its path and bytes; runs on any thread.</param>
/// <param name="Placeholder">Creates a placeholder from the requested type and path; runs on the main thread, or within a read.</param>
internal sealed record AssetKind(Type Type, Func<string, byte[], EngineObject> Read, Func<Type, string, EngineObject> Placeholder)
{
    private static readonly ConcurrentDictionary<Type, AssetKind> Known = new();

    /// <summary>The name under which packs store assets of this type.</summary>
    public string Name => Type.Name;

    public static void Register(AssetKind kind) => Known[kind.Type] = kind;

    /// <summary>The kind of a class, which may be that of its nearest registered base class.</summary>
    public static AssetKind Of(Type type) =>
        Find(type) ?? throw new InvalidOperationException($"The content holds no assets of the class {type.Name}.");

    /// <summary>Whether a class or one of its base classes is a registered asset type.</summary>
    public static bool IsRegistered(Type type) => Find(type) != null;

    /// <summary>Returns the registered kind with that name, or null.</summary>
    public static AssetKind? Named(string name)
    {
        foreach (var kind in Known.Values)
        {
            if (kind.Name == name)
                return kind;
        }

        return null;
    }

    private static AssetKind? Find(Type type)
    {
        for (var level = type; level != null; level = level.BaseType)
        {
            if (Known.TryGetValue(level, out var kind))
                return kind;
        }

        return null;
    }
}
