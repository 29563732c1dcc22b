using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace Tech.Engine.AssetBundles;

/// <summary>Tracks the build's bundles: which one holds each asset, where it is, and whether it is downloaded and open.</summary>
/// <remarks>A bundle is always identified by the name of its active variant. An opened bundle stays open until the program ends.</remarks>
public static partial class AssetBundleManager
{
    private const string Initial = "initial";

    private static readonly Dictionary<string, LoadedAssetBundle> OpenBundles = [];
    private static readonly Dictionary<string, string> DownloadingErrors = [];
    private static readonly Dictionary<string, IReadOnlyList<string>> Dependencies = [];

    /// <summary>Raised with progress messages for developers. Not used at present.</summary>
    public static event Action<string>? OnLogMessage;

    /// <summary>The latest message about the progress of downloads, for the debug overlay.</summary>
    public static string? StatusText { get; set; }

    /// <summary>Whether all bundles came with the program.</summary>
    public static bool LoadBundlesLocally { get; set; }

    /// <summary>The name of this platform's bundle folder, and of the bundle that holds the manifest.</summary>
    public static string? Platform { get; set; }

    /// <summary>Maps asset paths to bundles, for assets that are not in their default bundle.</summary>
    public static Dictionary<string, string>? CustomAssetBundleAssets { get; set; }

    public static BundleManifest? AssetBundleManifestObject { get; private set; }

    /// <summary>The build manifest's entry for each bundle.</summary>
    public static AssetBundleVersion[]? Versions { get; private set; }

    /// <summary>The bundle variant in use, such as "english".</summary>
    public static string? ActiveVariant { get; set; }

    /// <summary>Not used at present.</summary>
    public static IReadOnlyDictionary<string, LoadedAssetBundle> LoadedAssetBundles => OpenBundles;

    public static void SetAssetBundleVersions(AssetBundleVersion[] versions) => Versions = versions;

    public static void LogMessage(string text) => OnLogMessage?.Invoke(text);

    /// <summary>Returns the bundle that holds an asset. By default that is the first letter of its file name.</summary>
    public static string GetAssetBundleNameFromAssetName(string name)
    {
        if (name == Platform)
            return name;
        if (!Asset.UseAssetBundles)
            name = name.Replace('\\', '/');
        return CustomAssetBundleAssets?.GetValueOrDefault(name) ?? PathHelper.GetFileName(name)[..1].ToLowerInvariant();
    }

    /// <summary>Returns the name of a bundle's active variant, or the given name if the bundle has no such variant.</summary>
    public static string RemapVariantName(string name)
    {
        if (string.IsNullOrEmpty(ActiveVariant) || AssetBundleManifestObject == null)
            return name;
        var wanted = $"{name.Split('.')[0]}.{ActiveVariant}";
        return AssetBundleManifestObject.Variants.FirstOrDefault(variant => variant == wanted) ?? name;
    }

    /// <summary>Returns all bundles except inactive variants.</summary>
    public static IReadOnlyList<string> GetAllBundlesForBuild() =>
        [.. AssetBundleManifestObject!.Bundles.Where(static name => name.Split('.') is not [_, var variant] || variant == ActiveVariant)];

    public static bool IsLocalBundle(string name) => name == Initial || name == Platform || LoadBundlesLocally;

    public static bool IsBundleLoaded(string name) => OpenBundles.ContainsKey(RemapVariantName(name));

    /// <summary>Returns whether a bundle is open, and if so increments its reference count.</summary>
    public static bool IsBundleProcessed(string name)
    {
        if (!OpenBundles.TryGetValue(RemapVariantName(name), out var bundle))
            return false;
        bundle.ReferenceCount++;
        return true;
    }

    public static LoadedAssetBundle? GetLoadedAssetBundle(string name) => GetLoadedAssetBundle(name, out _);

    /// <returns>The bundle, or null if it failed to open or a dependency is missing.</returns>
    /// <exception cref="InvalidOperationException">The bundle has not been loaded yet.</exception>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string name, out string? error)
    {
        name = RemapVariantName(name);
        if (DownloadingErrors.TryGetValue(name, out error))
            return null;
        if (!OpenBundles.TryGetValue(name, out var bundle))
            throw new InvalidOperationException($"Couldn't Get Bundle: {name}");
        return Dependencies.GetValueOrDefault(name)?.All(OpenBundles.ContainsKey) == false ? null : bundle;
    }

    /// <summary>Loads an asset out of the bundle that holds it.</summary>
    /// <param name="path">The asset's path, which begins with the folder "Assets".</param>
    /// <exception cref="InvalidOperationException">Its bundle, or one that this bundle depends on, is not open.</exception>
    public static Future<T> LoadAssetAsync<T>(string path) where T : EngineObject
    {
        var name = GetAssetBundleNameFromAssetName(path);
        var bundle = GetLoadedAssetBundle(name, out var error)
            ?? throw new InvalidOperationException($"Couldn't Get Bundle: {name} {error ?? "needs others that are not loaded"}");
        var request = bundle.LoadAssetAsync<T>(path);
        var future = new Future<T>();
        new Coroutine(request.Load).Deleted += _ =>
        {
            if (!request.IsDone || future.IsDeleted)
                return;
            if (request.IsMissing)
                Log.Error($"asset is null: {path} from {name}");
            future.Value = (T)request.Asset!;
        };
        return future;
    }

    /// <summary>Loads an asset from a bundle that is open. Not used at present.</summary>
    /// <exception cref="InvalidOperationException">Its bundle is not open.</exception>
    public static T? LoadAsset<T>(string path) where T : EngineObject
    {
        var name = GetAssetBundleNameFromAssetName(path);
        return IsBundleLoaded(name)
            ? GetLoadedAssetBundle(name)?.LoadAsset<T>(path)
            : throw new InvalidOperationException($"bundle is not loaded: {name} can't load asset: {path}");
    }
}
