using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Linq;
using System.Security.Cryptography;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace WrenfoldTools.Content;

/// <summary>Divides the content into a pack that is installed with the program, and bundles that the program downloads.</summary>
/// <remarks>
/// Installed are the assets that the program needs at its start, and everything that they refer to. Those that <see cref="Asset"/> can load are also written
/// to an installed bundle, "initial", because that class loads everything but shaders from bundles. All other assets are grouped into bundles by the first
/// letter of their names.
/// </remarks>
public sealed class BundleBuild
{
    private const string InitialBundle = "initial";

    /// <summary>The folder of the installed bundles.</summary>
    private const string LocalFolder = "streaming/AssetBundles";

    private readonly string _platform;
    private readonly string _server;
    private readonly string _program;
    private readonly List<AssetBundleVersion> _versions = [];
    private readonly List<AssetBundleVersion> _downloads = [];

    private BundleBuild(string platform, string server, string program)
    {
        _platform = platform;
        _server = Path.Combine(server, platform);
        _program = program;
    }

    /// <summary>The bundles' entries in the build manifest.</summary>
    public IReadOnlyList<AssetBundleVersion> Versions => _versions;

    /// <summary>The entries of the bundles that the program downloads. The others are installed with it.</summary>
    public IReadOnlyList<AssetBundleVersion> Downloads => _downloads;

    /// <summary>The bundles of the installed assets, by the path and file name extension that the program asks for.</summary>
    public Dictionary<string, string> Assignments { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Writes all bundles, and the pack that is installed with the program.</summary>
    /// <param name="pack">The pack with the whole content.</param>
    /// <param name="isEarly">Whether an asset is needed before the download has finished.</param>
    /// <param name="platform">The name of the platform, which is also the name of its folder.</param>
    /// <param name="server">The folder of the file server.</param>
    /// <param name="program">The folder of the files that are installed with the program.</param>
    public static BundleBuild Write(string pack, Func<PackEntry, bool> isEarly, string platform, string server, string program)
    {
        var build = new BundleBuild(platform, server, program);
        using var content = new PackFile(pack);
        build.Divide(content, FindLinks(pack), isEarly);
        return build;
    }

    private static ContentLinks FindLinks(string pack)
    {
        using var host = new EngineHost(new EngineOptions { Packs = [pack] });
        return ContentLinks.Find();
    }

    private void Divide(PackFile content, ContentLinks links, Func<PackEntry, bool> isEarly)
    {
        Directory.CreateDirectory(_server);
        Directory.CreateDirectory(Path.Combine(_program, LocalFolder, _platform));
        var installedKeys = links.Closure(content.Entries.Where(isEarly).Select(KeyOf));
        var installed = content.Entries.Where(entry => installedKeys.Contains(KeyOf(entry))).ToArray();
        WritePack(Path.Combine(_program, "content.pack"), content, installed);
        WriteInitialBundle(content, installed);

        var bundles = content.Entries.Where(entry => !installedKeys.Contains(KeyOf(entry)))
            .GroupBy(static entry => BundleOf(entry.Path))
            .OrderBy(static bundle => bundle.Key, StringComparer.Ordinal)
            .ToArray();
        foreach (var bundle in bundles)
            WriteRemote(bundle.Key, content, bundle);
        WriteManifest(new BundleManifest([(InitialBundle, []), .. bundles.Select(bundle => (bundle.Key, DependenciesOf(bundle)))]));

        string[] DependenciesOf(IGrouping<string, PackEntry> bundle) => bundle
            .SelectMany(entry => links.Of(KeyOf(entry)))
            .Where(link => !installedKeys.Contains(link) && content.Find(link.Path, link.Type) != null)
            .Select(static link => BundleOf(link.Path))
            .Where(other => other != bundle.Key)
            .Distinct()
            .Order(StringComparer.Ordinal)
            .ToArray();
    }

    private void WriteInitialBundle(PackFile content, IEnumerable<PackEntry> installed)
    {
        var withKeys = installed.Where(static entry => AssetEndings.OfName(entry.Type) != null).ToArray();
        WriteLocal(InitialBundle, file => WritePack(file, content, withKeys));
        foreach (var entry in withKeys)
        {
            foreach (var ending in AssetEndings.OfName(entry.Type)!.Append(""))
                Assignments[$"{Asset.BundleFolder}{entry.Path}{ending}"] = InitialBundle;
        }
    }

    private void WriteManifest(BundleManifest manifest)
    {
        WriteLocal(_platform, file =>
        {
            using var writer = new PackWriter(file);
            writer.Add("AssetBundleManifest", nameof(BundleManifest), manifest.Write());
            writer.Save();
        });
    }

    private static AssetKey KeyOf(PackEntry entry) => new(entry.Path, entry.Type);

    private static string BundleOf(string path) => PathHelper.GetFileName(path)[..1].ToLowerInvariant();

    private static void WritePack(string file, PackFile content, IEnumerable<PackEntry> entries)
    {
        using var writer = new PackWriter(file);
        foreach (var entry in entries)
            writer.Add(entry.Path, entry.Type, content.ReadBlocks(entry));
        writer.Save();
    }

    private void WriteLocal(string name, Action<string> write)
    {
        var file = Path.Combine(_program, LocalFolder, _platform, name);
        write(file);
        AddVersion(name, file).Size = new FileInfo(file).Length;
    }

    /// <summary>Writes a compressed bundle whose file name contains its version. An existing file is kept, because a program may be downloading it.</summary>
    private void WriteRemote(string name, PackFile content, IEnumerable<PackEntry> entries)
    {
        var bundleFile = Path.Combine(_program, name + ".bundle");
        WritePack(bundleFile, content, entries);
        var version = AddVersion(name, bundleFile);
        var compressedFile = Path.Combine(_server, $"{name}_{version.Version}");
        if (!File.Exists(compressedFile))
        {
            using (var stream = new GZipStream(File.Create(compressedFile + ".new"), CompressionLevel.Optimal))
            using (var bundle = File.OpenRead(bundleFile))
                bundle.CopyTo(stream);
            File.Move(compressedFile + ".new", compressedFile);
        }

        version.Size = new FileInfo(compressedFile).Length;
        _downloads.Add(version);
        File.Delete(bundleFile);
    }

    private AssetBundleVersion AddVersion(string name, string file)
    {
        using var stream = File.OpenRead(file);
        var digest = MD5.HashData(stream);
        // The version is derived from the digest, so that an unchanged bundle keeps its address.
        var version = new AssetBundleVersion
        {
            Bundle = name,
            Version = Math.Max(1, BitConverter.ToInt64(digest) & long.MaxValue),
            Checksum = new Guid(digest).ToString("N"),
        };
        _versions.Add(version);
        return version;
    }
}
