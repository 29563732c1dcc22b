using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Net;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.AssetBundles;

/// <summary>Downloads and verifies one bundle, retrying until it succeeds.</summary>
public sealed class AssetBundleDownloader
{
    /// <summary>The time between two checks for new data. A transfer that has received none in this time is given up.</summary>
    private const float StallMs = 20_000;

    // The waits before the next attempt.
    private const int AfterFailureMs = 1000;
    private const int AfterTimeoutMs = 500;

    private static readonly List<string> BundlesCurrentlyBeingDownloaded = [];

    private string _url = "";
    private string _assetBundleName = "";
    private long _currentBytesDownloaded;
    private bool _serverSupportsRanges;
    private bool _mustStartOver;
    private bool _isFullyReceived;
    private ContentBundle? _bundle;
    private WebTransfer? _request;
    private AssetBundleDownloadHandler? _handler;

    /// <summary>Whether the bundle has been downloaded completely. It stays false if the bundle was already present.</summary>
    public bool DidActuallyDownload { get; private set; }

    /// <summary>Whether the next attempt can resume from the data received so far.</summary>
    private bool CanResumeAttempt => !_mustStartOver && (_serverSupportsRanges || _isFullyReceived);

    /// <param name="url">The bundle's address on the server.</param>
    /// <param name="assetBundleName">The name in the build.</param>
    /// <param name="isManifestBundle">Not used.</param>
    public Coroutine Load(string url, string assetBundleName, bool isManifestBundle)
    {
        _url = url;
        _assetBundleName = assetBundleName;
        if (BundlesCurrentlyBeingDownloaded is [var other, ..])
            Log.Error($"starting to download bundle: {assetBundleName} while already downloading: {other}");
        BundlesCurrentlyBeingDownloaded.Add(assetBundleName);
        var loading = new Coroutine(Download);
        loading.Deleted += _ =>
        {
            BundlesCurrentlyBeingDownloaded.Remove(assetBundleName);
            EndAttempt();
        };
        return loading;
    }

    /// <summary>Opens the downloaded bundle; null if the file is not a valid bundle.</summary>
    public ContentBundle? LoadAssetBundle()
    {
        if (_bundle != null)
            return _bundle;
        var path = AssetBundleManager.GetAssetBundlePath(_assetBundleName);
        try
        {
            _bundle = ContentBundle.Open(path);
            return _bundle;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"Error Loading Bundle From File: {path}, exception: {exception.Message}");
            return null;
        }
    }

    private IEnumerator Download()
    {
        var check = AssetBundleManager.CheckFile(_assetBundleName);
        while (!check.IsCompleted)
            yield return null;
        if (check.Result)
            yield break;

        AssetBundleManager.StatusText = $"Downloading Bundle: {_assetBundleName} from: {_url}";
        using (var probe = new WebTransfer("HEAD", _url))
        {
            probe.SetHeader("Range", "bytes=10-20");
            probe.Send();
            // Some servers never answer HEAD requests. Their downloads start over instead of being resumed.
            for (var timeLeft = StallMs; !probe.IsDone && timeLeft > 0; timeLeft -= Transient.DeltaTimeMS)
                yield return null;
            _serverSupportsRanges = (HttpStatusCode)probe.Status == HttpStatusCode.PartialContent;
        }

        AssetBundleManager.LogMessage($"{_assetBundleName}: the server can {(_serverSupportsRanges ? "" : "not ")}resume downloads");
        while (true)
        {
            foreach (var wait in Attempt())
                yield return wait;
            if (DidActuallyDownload)
                yield break;
            if (CanResumeAttempt)
                continue;
            AssetBundleManager.LogMessage($"{_assetBundleName}: starts again and discards {_currentBytesDownloaded} bytes");
            AssetBundleManager.InformThatWeAreRedownloadingFailedBundle(_currentBytesDownloaded);
            _currentBytesDownloaded = 0;
        }
    }

    private IEnumerable<object?> Attempt()
    {
        _handler = new AssetBundleDownloadHandler(_url, _assetBundleName);
        _handler.ReceivedData += (_, count) => _currentBytesDownloaded += count;
        if (!TryPrepare(_handler))
        {
            yield return AfterFailureMs;
            yield break;
        }

        _mustStartOver = false;
        _isFullyReceived = false;
        if (_handler.StartOffset == _handler.Length)
        {
            // An earlier attempt received the last byte, but did not unpack the bundle.
            _handler.Complete();
        }
        else
        {
            foreach (var wait in Transfer(_handler))
                yield return wait;
        }

        while (!_handler.Unpacking.IsCompleted)
            yield return null;
        var isTimedOut = _request is { IsDone: false };
        if (!isTimedOut)
            EvaluateAttempt(_handler);
        EndAttempt();
        if (!DidActuallyDownload)
            yield return isTimedOut ? AfterTimeoutMs : AfterFailureMs;
    }

    /// <summary>Downloads the remaining bytes, giving up if the transfer stalls.</summary>
    private IEnumerable<object?> Transfer(AssetBundleDownloadHandler handler)
    {
        _request = new WebTransfer("GET", _url) { Receiver = handler };
        if (handler.StartOffset > 0)
            _request.SetHeader("Range", $"bytes={handler.StartOffset}-");
        _request.Send();
        var progress = AssetBundleManager.GetDownloadPercentage();
        AssetBundleManager.LogMessage($"{_assetBundleName}: downloading from byte {handler.StartOffset}, {progress:P0} of all bundles are complete");
        var timeLeft = StallMs;
        var received = handler.ReceivedLength;
        while (!_request.IsDone)
        {
            timeLeft -= Transient.DeltaTimeMS;
            if (timeLeft < 0)
            {
                AssetBundleManager.LogMessage($"{_assetBundleName}: received {handler.ReceivedLength} of {handler.Length} bytes");
                if (handler.ReceivedLength == received)
                    yield break;
                received = handler.ReceivedLength;
                timeLeft += StallMs;
            }

            yield return null;
        }
    }

    /// <summary>Tries to open the file. A full or locked disk is worth retrying.</summary>
    private bool TryPrepare(AssetBundleDownloadHandler handler)
    {
        try
        {
            handler.Prepare(CanResumeAttempt);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"download failed: {_url} {exception.Message}");
            return false;
        }
    }

    /// <summary>Decides whether a finished attempt succeeded and, if not, whether the next one can resume it.</summary>
    private void EvaluateAttempt(AssetBundleDownloadHandler handler)
    {
        var expected = AssetBundleManager.GetBundleHash(_assetBundleName);
        if (handler.Failed)
        {
            _mustStartOver = true;
            Log.Error($"download failed: {_url}");
        }
        else if (_request is { Error: not "" } request)
        {
            var reason = (HttpStatusCode)request.Status switch
            {
                HttpStatusCode.RequestedRangeNotSatisfiable => "Invalid Byte Range Specified",
                HttpStatusCode.NotFound => "File Not Found",
                _ => null,
            };
            _mustStartOver = reason != null;
            Log.Error(
                $"Failed downloading bundle {_assetBundleName} from {_url}: {request.Error}, response code: {request.Status}, "
                + $"isNetworkError: {request.IsNetworkError}, isHttpError: {request.IsHttpError}, custom error: {reason}, retrying...");
        }
        else if (handler.Unpacking.Result == "")
        {
            // The disk had no room for the unpacked bundle.
            _isFullyReceived = true;
        }
        else if (handler.Unpacking.Result == expected)
        {
            DidActuallyDownload = true;
            AssetBundleManager.Trust(_assetBundleName);
        }
        else
        {
            _mustStartOver = true;
            Log.Error(
                $"Downloaded Bundle has hash mismatch, bundle: {_assetBundleName} downloaded: {handler.Unpacking.Result} "
                + $"expected: {expected} url: {_url}");
        }
    }

    private void EndAttempt()
    {
        _request?.Dispose();
        _handler?.Close();
        _request = null;
        _handler = null;
    }
}
