using System;
using System.Collections;
using Assets;
using Client.Localisation;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tech.Flow;

namespace Client;

/// <summary>Downloads all missing bundles during start-up.</summary>
public sealed class AssetBundleDownloadSequence
{
    private readonly string _assetBundleUrl;

    private Transient? _downloadBundles;
    private double _downloadStartTime;
    private TimeStampDisplay? _timeStampDisplay;

    /// <param name="assetBundleUrl">The address of the file server, with a slash at its end.</param>
    public AssetBundleDownloadSequence(string? assetBundleUrl)
    {
        Tech.General.Assert.False(string.IsNullOrEmpty(assetBundleUrl), "assetBundleUrl was either empty or null");
        _assetBundleUrl = assetBundleUrl;
    }

    /// <summary>A routine that switches asset loading to bundles and starts the download in the background.</summary>
    public IEnumerator InitialiseAndStartDownload()
    {
        Asset.UseAssetBundles = true;
        AssetBundleManager.LoadBundlesLocally = WrenfoldApp.BuildManifest.AssetBundlesAreLocal;
        AssetBundleManager.ActiveVariant = LocalisationManager.Language.ToString().ToLowerInvariant();
        AssetBundleManager.Platform = global::AssetBundles.Utility.GetPlatformName();
        AssetBundleManager.SetSourceAssetBundleDirectory("AssetBundles");
        AssetBundleManager.SetSourceAssetBundleURL(_assetBundleUrl);
        yield return AssetBundleManager.Initialize();

        _timeStampDisplay = new SceneObject("timestamp").Add<TimeStampDisplay>();
        AssetBundleManager.LogMessage("EnterTheGame - Start downloading all bundles");
        _downloadStartTime = Clock.Real;
        _downloadBundles = AssetBundleManager.DownloadAllBundles();
    }

    /// <summary>A routine that ends when all bundles are downloaded. On a metered connection it informs the user first.</summary>
    /// <param name="downloadReporter">Not used at present.</param>
    public IEnumerator DownloadBundles(Action<string> downloadReporter)
    {
        while (!AssetBundleManager.DeterminedIfPermissionIsNeeded && Transient.IsNotNullAndNotDeleted(_downloadBundles))
            yield return null;
        if (!AssetBundleManager.HasPermissionToDownload)
        {
            yield return GenericPopup.Show("", Strings.AccountLogin.ConfirmCarrierDownload, forceOnTop: true);
            AssetBundleManager.GivePermissionToDownload();
        }

        if (Transient.IsNotNullAndNotDeleted(_downloadBundles))
        {
            if (_timeStampDisplay.Exists())
                _downloadBundles!.NewCoroutine(_timeStampDisplay!.Run);
            yield return _downloadBundles;
            AssetBundleManager.StatusText = "";
            AssetBundleManager.LogMessage($"EnterTheGame - Finished downloading all bundles, took: {Clock.Real - _downloadStartTime} seconds");
        }

        if (_timeStampDisplay.Exists())
            _timeStampDisplay!.SceneObject.Destroy();
        AssetBundleManager.AllBundlesDownloaded = true;
    }
}
