using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine.AssetBundles;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine;

/// <summary>Loads assets while the program runs: by the member of an asset-key enumeration, or by path.</summary>
/// <remarks>A load never completes within the call, but always completes: a missing asset is replaced by a visible placeholder.</remarks>
public static partial class Asset
{
    /// <param name="key">The member of an asset-key enumeration, or a path.</param>
    /// <param name="scope">The scope that stores the asset under this key.</param>
    /// <param name="assetLoaded">Called with the loaded asset.</param>
    /// <exception cref="ArgumentException">There is no such key.</exception>
    public static Future<TAsset> LoadAsync<TAsset>(object key, Scope? scope = null, Action<TAsset>? assetLoaded = null)
        where TAsset : EngineObject
    {
        var loading = LoadAsyncUnmanaged<TAsset>(PathOf<TAsset>(key));
        if (scope != null)
            WhenLoaded(loading, asset => scope.Assets.Add(key, asset));
        if (assetLoaded != null)
            WhenLoaded(loading, assetLoaded);
        return loading;
    }

    /// <summary>Loads an asset that belongs to no scope.</summary>
    /// <param name="path">The asset's path, with or without its extension.</param>
    public static Future<TAsset> LoadAsyncUnmanaged<TAsset>(string path) where TAsset : EngineObject
    {
        if (UseAssetBundles && LoadTypeFromAssetBundle<TAsset>())
            return AssetBundleManager.LoadAssetAsync<TAsset>(path.StartsWith("Assets", StringComparison.Ordinal) ? path : BundleFolder + path);
        var request = new AssetRequestResources<TAsset>(path);
        var future = new Future<TAsset>();
        var loading = new Coroutine(request.Load, "", startImmediately: false);
        loading.Deleted += _ =>
        {
            // The future may have been deleted early, with its owner.
            if (!future.IsDeleted)
                future.Value = (TAsset)request.Asset!;
        };
        return future;
    }

    /// <summary>Loads one asset for every member of an asset-key enumeration.</summary>
    /// <param name="scope">The scope that stores the assets.</param>
    public static Future<Dictionary<TKey, TAsset>> LoadGroupAsync<TAsset, TKey>(Scope? scope = null)
        where TAsset : EngineObject
        where TKey : struct, Enum
    {
        var assets = new Dictionary<TKey, TAsset>();
        var all = new Barrier();
        foreach (var key in EnumUtil.GetEnumVals<TKey>())
        {
            var loading = LoadAsyncUnmanaged<TAsset>(GetMapping<TAsset>(key));
            WhenLoaded(loading, asset =>
            {
                scope?.Assets.Add(key, asset);
                assets.Add(key, asset);
            });
            all.Add(loading);
        }

        var group = new Future<Dictionary<TKey, TAsset>>();
        all.Deleted += _ => group.Value = assets;
        all.DeleteIfEmpty();
        return group;
    }

    // If the load's owner has been deleted, the load ends without an asset.
    private static void WhenLoaded<TAsset>(Future<TAsset> loading, Action<TAsset> action) => loading.Deleted += _ =>
    {
        if (loading.Available)
            action(loading.Value);
    };

    private static string PathOf<TAsset>(object key) where TAsset : EngineObject
    {
        if (key is string path)
        {
            if (typeof(TAsset) == typeof(ObjectTemplate) && !PathHelper.GetFileName(path).Contains('.'))
                path += ".prefab";
            return LocalisedAssetMappings.GetValueOrDefault(path, path);
        }

        return Mappings.ContainsKey(key)
            ? GetMapping<TAsset>(key)
            : throw new ArgumentException($"There is no asset key {key}", nameof(key));
    }
}
