using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Tech.Engine;

/// <summary>The assets loaded for a scope, by asset key or path.</summary>
public sealed class ManagedAssets
{
    private readonly Dictionary<object, EngineObject?> _assets = [];

    internal EngineObject? this[object key]
    {
        get => _assets[key];
        set => _assets[key] = value;
    }

    /// <summary>Adds an asset, unless there is already one with the same key.</summary>
    public void Add(object key, EngineObject? asset) => _assets.TryAdd(key, asset);

    public bool ContainsKey(object key) => _assets.ContainsKey(key);

    public T? Get<T>(object key) where T : EngineObject =>
        _assets.TryGetValue(key, out var asset)
            ? (T?)asset
            : throw new KeyNotFoundException("Key not found in Managed Assets: " + key);

    /// <summary>Returns all assets whose keys are members of one enumeration.</summary>
    public Dictionary<TKey, TAsset> GetGroup<TAsset, TKey>() where TAsset : EngineObject where TKey : struct, Enum =>
        _assets.Where(static pair => pair.Key is TKey).ToDictionary(static pair => (TKey)pair.Key, static pair => (TAsset)pair.Value!);

    /// <summary>Returns all assets whose keys belong to a namespace that contains a text. Not used at present.</summary>
    public List<T> GetGroup<T>(string namespacePart) where T : EngineObject =>
        _assets.Where(pair => pair.Key.GetType().Namespace?.Contains(namespacePart) == true).Select(static pair => (T)pair.Value!).ToList();
}
