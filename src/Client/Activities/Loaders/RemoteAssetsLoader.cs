using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Path = System.IO.Path;

namespace Client.Activities;

/// <summary>Downloads pictures, texts and sounds, and caches them on disk until the server has a newer version.</summary>
/// <remarks>The result is null if the asset can't be downloaded or decoded. An asset that is loaded without a scope is never destroyed automatically.</remarks>
public static class RemoteAssetsLoader
{
    private const int Attempts = 5;
    private const int MillisecondsAfterFailure = 1000;
    private const int FirstServerErrorStatus = 500;

    /// <summary>The time without new data after which a server counts as unavailable.</summary>
    private const float TimeOutSeconds = 60;

    public static Future<Sprite?> LoadSprite(Scope? scope, string url, bool retry) =>
        Load(url, retry, bytes => OwnedBy(scope, OwnedBy(scope, Texture.Decode(bytes, url)).CreateSprite()));

    /// <param name="scope">Not used, because a text needs no owner.</param>
    public static Future<string?> LoadText(Scope? scope, string url, bool retry) =>
        Load(url, retry, static bytes => Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF'));

    public static Future<AudioClip?> LoadAudioClip(Scope? scope, string url, AudioType audioType, bool retry) =>
        Load(url, retry, bytes => OwnedBy(scope, AudioClip.Decode(bytes, url, audioType)));

    // The file name is a hash, because a URL from outside must not be able to choose a path on the disk.
    private static string CacheFile(string url) =>
        Path.Combine(Application.PersistentFolder, "RemoteAssets", Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(url))));

    private static Future<T?> Load<T>(string url, bool retry, Func<byte[], T> decode) where T : class
    {
        var result = new Future<T?>();
        _ = new Coroutine(() => Fetch(url, retry, decode, result));
        return result;
    }

    private static IEnumerator Fetch<T>(string url, bool retry, Func<byte[], T> decode, Future<T?> result) where T : class
    {
        if (File.Exists(CacheFile(url)))
        {
            using var head = new WebTransfer("HEAD", url);
            yield return Send(head);
            var isServerAvailable = head.Headers is { Count: > 0 } && head.Status < FirstServerErrorStatus;
            var isCurrent = !isServerAvailable || (TagOf(head) is { } tag && tag == Preferences.GetString(url));
            if (isCurrent && Decode(url, () => decode(File.ReadAllBytes(CacheFile(url)))) is { } cached)
            {
                result.SetValue(cached);
                yield break;
            }
        }

        for (var attemptsLeft = retry ? Attempts : 1; attemptsLeft > 0; attemptsLeft--)
        {
            using var download = WebTransfer.Get(url);
            yield return Send(download);
            if (download.Error == "")
            {
                var asset = Decode(url, () => decode(download.Bytes));
                if (asset != null)
                    WriteToCache(url, download);
                result.SetValue(asset);
                yield break;
            }

            if (retry)
                yield return MillisecondsAfterFailure;
        }

        result.SetValue(null);
    }

    private static IEnumerator Send(WebTransfer transfer)
    {
        transfer.TimeOut = TimeOutSeconds;
        transfer.Send();
        while (!transfer.IsDone)
            yield return null;
    }

    private static string? TagOf(WebTransfer transfer) => transfer.Headers?.GetValueOrDefault("ETag");

    private static T? Decode<T>(string url, Func<T> decode) where T : class
    {
        try
        {
            return decode();
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"Error getting asset from download handler: {url} ({exception.Message})");
            return null;
        }
    }

    private static void WriteToCache(string url, WebTransfer download)
    {
        try
        {
            var file = CacheFile(url);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, download.Bytes);
            Preferences.SetString(url, TagOf(download) ?? "");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Without a copy, the asset is simply downloaded again next time.
        }
    }

    internal static T OwnedBy<T>(Scope? scope, T asset) where T : EngineObject
    {
        // A deleted scope would never destroy the asset.
        if (scope is { IsDeleted: true })
            asset.Destroy();
        else
            scope?.AddSceneObject(asset);
        return asset;
    }
}
