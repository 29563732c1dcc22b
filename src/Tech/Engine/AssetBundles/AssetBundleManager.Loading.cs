using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.AssetBundles;

// Opening bundles, one at a time.
public static partial class AssetBundleManager
{
    // The load in progress, and the load that is opening a bundle at the moment. Others wait until these end, whether or not they succeed.
    private static Transient? _processingBundle;
    private static Transient? _currentlyDownloading;

    /// <summary>Opens the manifest and the bundles that came with the program.</summary>
    public static Transient Initialize()
    {
        Directory.CreateDirectory(BasePath);
        return new Coroutine(OpenLocalBundles);
    }

    public static Transient LoadManifestBundle(string name)
    {
        if (AssetBundleManifestObject != null)
            throw new InvalidOperationException("Manifest already loaded");
        return NewLoad(load => OpenManifest(name, load), "", startImmediately: true);
    }

    /// <summary>Opens a bundle after its dependencies, downloading any that are missing.</summary>
    public static Transient LoadBundle(string name)
    {
        if (!Asset.UseAssetBundles || IsBundleProcessed(name))
            return Transient.DeletedTransient();
        return NewLoad(load => LoadWithDependencies(RemapVariantName(name), load), "", startImmediately: false);
    }

    /// <summary>Starts a routine and passes it a transient that ends with it, for which other loads can wait.</summary>
    private static Coroutine NewLoad(Func<Transient, IEnumerator> routine, string name, bool startImmediately)
    {
        var load = new Transient();
        var coroutine = new Coroutine(() => routine(load), name, startImmediately);
        coroutine.Deleted += _ => load.Delete();
        return coroutine;
    }

    private static IEnumerator OpenLocalBundles()
    {
        yield return LoadManifestBundle(Platform!);
        foreach (var bundle in GetAllBundlesForBuild())
        {
            if (IsLocalBundle(bundle))
                yield return LoadBundle(bundle);
        }
    }

    private static IEnumerator OpenManifest(string name, Transient load)
    {
        foreach (var wait in Open(name, load))
            yield return wait;
        GetLoadedAssetBundle(name, out var error);
        if (error != null)
            Log.Error($"Error loading manifest bundle: {name} error: {error}");
        AssetBundleManifestObject = ContentPack.Load<BundleManifest>("AssetBundleManifest");
    }

    private static IEnumerator LoadWithDependencies(string name, Transient load)
    {
        while (Transient.IsNotNullAndNotDeleted(_processingBundle))
            yield return null;
        _processingBundle = load;
        if (AssetBundleManifestObject == null)
            throw new InvalidOperationException($"manifest not loaded, can't load: {name}");
        if (IsBundleProcessed(name))
            yield break;
        // The manifest may name a variant that is not the active one.
        string[] dependencies = [.. AssetBundleManifestObject.DependenciesOf(name).Select(RemapVariantName).Distinct()];
        if (dependencies.Length > 0)
            Dependencies.TryAdd(name, dependencies);
        foreach (var dependency in dependencies)
        {
            if (IsLocalBundle(name) && !IsLocalBundle(dependency))
                Log.Error($"Local Bundle: {name} has dependency on non-local bundle: {dependency}");
        }

        foreach (var dependency in dependencies)
        {
            if (!IsBundleProcessed(dependency))
            {
                foreach (var wait in Open(dependency, load))
                    yield return wait;
            }

            if (OpenBundles.TryGetValue(dependency, out var loaded))
                loaded.ThingsThatDependOnMe.Add(name);
        }

        foreach (var wait in Open(name, load))
            yield return wait;
    }

    /// <summary>Downloads or verifies a bundle's file, and opens it.</summary>
    /// <remarks>Callers pass on its waits one by one, because an error in a nested routine would not end theirs.</remarks>
    private static IEnumerable<object?> Open(string name, Transient load)
    {
        var url = GetUrl(name);
        _currentlyDownloading = load;
        var downloader = new AssetBundleDownloader();
        yield return downloader.Load(url, name, isManifestBundle: name == Platform);
        StatusText = $"Finished Downloading Bundle: {name} did actually download? {downloader.DidActuallyDownload}";
        if (downloader.LoadAssetBundle() is { } bundle)
        {
            DownloadingErrors.Remove(name);
            CreateLoadedBundle(name, bundle);
        }
        else
        {
            DownloadingErrors[name] = $"{name} is not a valid asset bundle.";
        }

        _currentlyDownloading = null;
    }

    private static void CreateLoadedBundle(string name, ContentBundle bundle)
    {
        var version = FindVersion(name) ?? throw new InvalidOperationException($"Couldn't find bundle version for: {name}");
        OpenBundles.Add(name, new LoadedAssetBundle(name, bundle, version.Version) { ReferenceCount = 1 });
    }
}
