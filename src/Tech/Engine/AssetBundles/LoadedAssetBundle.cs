using System.Collections.Generic;
using GameEngine;

namespace Tech.Engine.AssetBundles;

/// <summary>An open bundle. It stays open until the program ends.</summary>
public sealed class LoadedAssetBundle(string name, ContentBundle assetBundle, long version)
{
    public ContentBundle AssetBundle { get; } = assetBundle;

    /// <summary>The number of times the bundle was requested. Not used at present.</summary>
    public int ReferenceCount { get; set; }

    public long Version { get; } = version;

    public string Name { get; } = name;

    /// <summary>Not used at present.</summary>
    public bool IsSceneBundle => AssetBundle.IsSceneBundle;

    /// <summary>The bundles that depend on this one. Not used at present.</summary>
    public List<string> ThingsThatDependOnMe { get; } = [];

    /// <summary>Not used at present.</summary>
    public T? LoadAsset<T>(string path) where T : EngineObject => ContentPack.Load<T>(AssetRequestBundle<T>.Clean(path));

    public AssetRequestBundle<T> LoadAssetAsync<T>(string path) where T : EngineObject => new(path);
}
