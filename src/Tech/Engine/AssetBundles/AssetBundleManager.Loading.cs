using System;
using System.Collections;
using System.IO;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.AssetBundles;

// Opening bundles, one at a time.
public static partial class AssetBundleManager
{
    // The lock on opening bundles. It is released however its routine ends, so waiters cannot hang.
    private static Transient? _processingBundle;
    private static Transient? _currentlyDownloading;

    private static string _currentDownloadBundleName = "";
    private static int _currentDownloadReferenceCount;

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
        return TakeTurn(turn => OpenManifest(name, turn), "", startImmediately: true);
    }

    /// <summary>Opens a bundle after its dependencies, downloading any that are missing.</summary>
    public static Transient LoadBundle(string name)
    {
        if (!Asset.UseAssetBundles || IsBundleProcessed(name))
            return Transient.DeletedTransient();
        return TakeTurn(turn => LoadWithDependencies(RemapVariantName(name), turn), "", startImmediately: false);
    }

    private static Coroutine TakeTurn(Func<Transient, IEnumerator> routine, string name, bool startImmediately)
    {
        var turn = new Transient();
        var coroutine = new Coroutine(() => routine(turn), name, startImmediately);
        coroutine.Deleted += _ => turn.Delete();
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

    private static IEnumerator OpenManifest(string name, Transient turn)
    {
        var opening = Open(name, turn);
        while (opening.MoveNext())
            yield return opening.Current;
        GetLoadedAssetBundle(name, out var error);
        if (error != null)
            Log.Error($"Error loading manifest bundle: {name} error: {error}");
        AssetBundleManifestObject = ContentPack.Load<BundleManifest>("AssetBundleManifest");
    }

    private static IEnumerator LoadWithDependencies(string name, Transient turn)
    {
        while (Transient.IsNotNullAndNotDeleted(_processingBundle))
            yield return null;
        _processingBundle = turn;
        if (AssetBundleManifestObject == null)
            throw new InvalidOperationException($"manifest not loaded, can't load: {name}");
        if (_currentDownloadBundleName == name)
        {
            _currentDownloadReferenceCount++;
            while (Transient.IsNotNullAndNotDeleted(_currentlyDownloading))
                yield return null;
        }

        if (IsBundleProcessed(name))
            yield break;
        var dependencies = AssetBundleManifestObject.DependenciesOf(name);
        if (dependencies.Count > 0)
            _dependencies.TryAdd(name, dependencies);
        foreach (var dependency in dependencies)
        {
            if (IsLocalBundle(name) && !IsLocalBundle(dependency))
                Log.Error($"Local Bundle: {name} has dependency on non-local bundle: {dependency}");
        }

        foreach (var dependency in dependencies)
        {
            var opening = IsBundleProcessed(dependency) ? null : Open(dependency, turn);
            while (opening?.MoveNext() == true)
                yield return opening.Current;
            if (_loadedAssetBundles.TryGetValue(dependency, out var loaded))
                loaded.ThingsThatDependOnMe.Add(name);
        }

        var last = Open(name, turn);
        while (last.MoveNext())
            yield return last.Current;
    }

    /// <summary>Downloads or verifies a bundle's file, and opens it.</summary>
    private static IEnumerator Open(string name, Transient turn)
    {
        var url = GetUrl(name);
        _currentDownloadReferenceCount = 1;
        _currentDownloadBundleName = name;
        _currentlyDownloading = turn;
        var downloader = new AssetBundleDownloader();
        yield return downloader.Load(url, name, isManifestBundle: name == Platform);
        StatusText = $"Finished Downloading Bundle: {name} did actually download? {downloader.DidActuallyDownload}";
        if (downloader.LoadAssetBundle() is { } bundle)
        {
            _currentDownloadBundleName = "";
            _downloadingErrors.Remove(name);
            CreateLoadedBundle(name, bundle);
        }
        else
        {
            _downloadingErrors[name] = $"{name} is not a valid asset bundle.";
        }

        _currentlyDownloading = null;
    }

    private static void CreateLoadedBundle(string name, ContentBundle bundle)
    {
        var version = FindVersion(name) ?? throw new InvalidOperationException($"Couldn't find bundle version for: {name}");
        _loadedAssetBundles.Add(name, new LoadedAssetBundle(name, bundle, version.Version) { ReferenceCount = _currentDownloadReferenceCount });
    }
}
