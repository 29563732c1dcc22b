using System;
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Threading.Tasks;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace Tech.Engine.AssetBundles;

// Local and remote bundle locations, and checksum verification.
public static partial class AssetBundleManager
{
    private const string LocalScheme = "file://";

    /// <summary>The paths of the bundle files that match their checksums. The values are unused.</summary>
    private static readonly ConcurrentDictionary<string, bool> VerifiedFiles = new();

    private static string _baseDownloadUrl = "";
    private static string _localBundleDirectory = "";

    /// <summary>The folder of all downloaded bundles, with a slash at its end.</summary>
    public static string BasePath => $"{Application.PersistentFolder}/{Platform}/";

    public static string GetStreamingAssetsPath() => LocalScheme + Application.StreamingFolder;

    /// <summary>Sets the folder of the bundles that ship with the program.</summary>
    public static void SetSourceAssetBundleDirectory(string relativePath) =>
        _localBundleDirectory = $"{GetStreamingAssetsPath()}/{relativePath}/{Platform}";

    /// <param name="absolutePath">The address of the file server, with a slash at its end.</param>
    public static void SetSourceAssetBundleURL(string absolutePath) => _baseDownloadUrl = $"{absolutePath}{Platform}/";

    /// <exception cref="InvalidOperationException">The build has no such bundle.</exception>
    public static string GetUrl(string name)
    {
        if (IsLocalBundle(name))
            return $"{_localBundleDirectory}/{name}";
        if (FindVersion(name) is { } version)
            return $"{_baseDownloadUrl}{name}_{version.Version}";
        Log.Error($"failed to get url for bundle: {name}");
        throw new InvalidOperationException($"The build has no bundle {name}.");
    }

    /// <exception cref="ArgumentException">The name is not a valid file name.</exception>
    public static string GetAssetBundlePath(string name)
    {
        var file = PathHelper.GetFileName(name);
        if (file is "" or "." or "..")
            throw new ArgumentException($"\"{name}\" is no name for a bundle.", nameof(name));
        return IsLocalBundle(name) ? GetUrl(name).Replace(LocalScheme, "") : BasePath + file;
    }

    /// <summary>Returns a bundle's expected checksum, or "" if the build has no such bundle.</summary>
    public static string GetBundleHash(string name)
    {
        if (FindVersion(name) is { } version)
            return version.Checksum ?? "";
        Log.Error($"InvalidOperationException getting bundle hash for: {name}");
        return "";
    }

    /// <summary>Returns a bundle's download size in bytes.</summary>
    public static long GetBundleSize(string name) =>
        FindVersion(name)?.Size ?? throw new ArgumentOutOfRangeException($"no version info for bundle: {name}");

    /// <summary>Returns the checksum of a bundle's file, or "file_doesn't_exist". At present only a benchmark uses it, and not the program.</summary>
    public static string CalculateBundleHashOnDisk(string name) => DigestOf(GetAssetBundlePath(name));

    /// <summary>Whether a bundle's file exists and matches its checksum. Not used at present.</summary>
    public static bool IsDownloaded(string name) => CheckFile(name).GetAwaiter().GetResult();

    /// <summary>Verifies a bundle in the background, because reading a large file would stall the frame.</summary>
    internal static Task<bool> CheckFile(string name)
    {
        if (IsLocalBundle(name))
            return Task.FromResult(true);
        var file = GetAssetBundlePath(name);
        if (VerifiedFiles.ContainsKey(file))
            return Task.FromResult(true);
        if (!File.Exists(file) || new FileInfo(file).Length == 0)
            return Task.FromResult(false);
        var expected = GetBundleHash(name);
        return Task.Run(() =>
        {
            var isRight = Matches(file, expected);
            // Concurrent checks of the same bundle must both succeed.
            if (isRight)
                VerifiedFiles.TryAdd(file, true);
            return isRight;
        });
    }

    /// <summary>Marks a bundle as verified, so that its file is not checked again.</summary>
    internal static void Trust(string name) => VerifiedFiles.TryAdd(GetAssetBundlePath(name), true);

    /// <summary>Returns a file's MD5 digest, in the byte order of a formatted GUID.</summary>
    internal static string DigestOf(string file)
    {
        if (!File.Exists(file))
            return "file_doesn't_exist";
        using var stream = File.OpenRead(file);
        return new Guid(MD5.HashData(stream)).ToString("N");
    }

    /// <summary>Whether a file has a digest. An unreadable one counts as wrong, so that it is downloaded again.</summary>
    private static bool Matches(string file, string digest)
    {
        try
        {
            return DigestOf(file) == digest;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static AssetBundleVersion? FindVersion(string name) => Versions?.FirstOrDefault(version => version.Bundle == name);
}
