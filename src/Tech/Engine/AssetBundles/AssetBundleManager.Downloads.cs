using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine.AssetBundles;

// Downloading all missing bundles at start-up.
public static partial class AssetBundleManager
{
    private static long _remainingAmountToDownload;
    private static float _percentCompleted;

    /// <summary>Whether the start-up download has finished. It runs only once.</summary>
    public static bool AllBundlesDownloaded { get; set; }

    /// <summary>Whether the missing bundles are known yet, and therefore whether the download needs permission.</summary>
    public static bool DeterminedIfPermissionIsNeeded { get; private set; }

    /// <summary>Whether downloads may use the current connection, which can be metered.</summary>
    public static bool HasPermissionToDownload { get; private set; }

    public static void GivePermissionToDownload() => HasPermissionToDownload = true;

    /// <summary>Returns the estimated progress of the start-up download, from 0 to 1.</summary>
    public static float GetDownloadPercentage() => _percentCompleted;

    /// <summary>Downloads the missing bundles, then opens all bundles of the build.</summary>
    public static Transient DownloadAllBundles() => AllBundlesDownloaded
        ? Transient.DeletedTransient()
        : NewLoad(DownloadMissing, "Download All Bundles", startImmediately: true);

    public static void RegisterChunkReceived(long byteCount)
    {
        _percentCompleted += (1 - _percentCompleted) * Fraction(byteCount, _remainingAmountToDownload);
        _remainingAmountToDownload -= byteCount;
    }

    /// <summary>Adds bytes that must be downloaded again. The shown progress never falls, but then rises more slowly.</summary>
    public static void InformThatWeAreRedownloadingFailedBundle(long byteCount) => _remainingAmountToDownload += byteCount;

    private static float Fraction(long part, long whole) => whole <= part ? 1 : (float)part / whole;

    private static IEnumerator DownloadMissing(Transient load)
    {
        var missing = new List<string>();
        long total = 0;
        _remainingAmountToDownload = 0;
        foreach (var bundle in GetAllBundlesForBuild().Reverse().Where(static bundle => !IsLocalBundle(bundle)))
        {
            yield return null;
            var size = GetBundleSize(bundle);
            total += size;
            var check = CheckFile(bundle);
            while (!check.IsCompleted)
                yield return null;
            if (check.Result)
                continue;
            _remainingAmountToDownload += size;
            missing.Add(bundle);
        }

        _percentCompleted = Fraction(total - _remainingAmountToDownload, total);
        LogMessage($"Initial Percentage Completed: {_percentCompleted}");
        _processingBundle = load;
        if (_remainingAmountToDownload == 0 || Application.Reachability != Reachability.MobileData)
            HasPermissionToDownload = true;
        DeterminedIfPermissionIsNeeded = true;
        while (!HasPermissionToDownload)
            yield return null;

        LogMessage($"Begin downloading all required bundles, count: {missing.Count} size: {_remainingAmountToDownload} bytes");
        foreach (var bundle in missing)
        {
            while (Transient.IsNotNullAndNotDeleted(_currentlyDownloading))
                yield return null;
            yield return new AssetBundleDownloader().Load(GetUrl(bundle), bundle, isManifestBundle: false);
        }

        _processingBundle = null;
        LogMessage("Finished downloading all bundles");
        foreach (var bundle in GetAllBundlesForBuild())
            yield return LoadBundle(bundle);
    }
}
