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

/// <summary>Divides the content of a build: what the program carries, and the bundles that it downloads.</summary>
/// <remarks>
/// The program carries what it needs to start, with all that this refers to: once in its own pack, and once as the bundle "initial",
/// because everything that has a key comes out of bundles. The rest goes by the first letters of its names.
/// </remarks>
public sealed class BundleBuild
{
    private const string Initial = "initial";

    /// <summary>Where the bundles lie that come with the program.</summary>
    private const string LocalFolder = "streaming/AssetBundles";

    private readonly string _platform;
    private readonly string _server;
    private readonly string _program;
    private readonly List<AssetBundleVersion> _versions = [];

    private BundleBuild(string platform, string server, string program)
    {
        _platform = platform;
        _server = Path.Combine(server, platform);
        _program = program;
    }

    /// <summary>What the build manifest must say of each bundle.</summary>
    public IReadOnlyList<AssetBundleVersion> Versions => _versions;

    /// <summary>Leads from the paths of what the program carries to its bundle.</summary>
    public Dictionary<string, string> Assignments { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="pack">The whole content.</param>
    /// <param name="isEarly">Whether an asset is needed before the download is over.</param>
    /// <param name="platform">The folder for this kind of machine.</param>
    /// <param name="server">The folder for the file server.</param>
    /// <param name="program">The folder for what the program carries.</param>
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
        var early = links.Closure(content.Entries.Where(isEarly).Select(KeyOf));
        var carried = content.Entries.Where(entry => early.Contains(KeyOf(entry))).ToArray();
        WritePack(Path.Combine(_program, "content.pack"), content, carried);

        var withKeys = carried.Where(static entry => AssetEndings.OfName(entry.Type) != null).ToArray();
        WriteLocal(Initial, file => WritePack(file, content, withKeys));
        foreach (var entry in withKeys)
        {
            foreach (var ending in AssetEndings.OfName(entry.Type)!.Append(""))
                Assignments[$@"Assets\ResourcesRaw\{entry.Path}{ending}"] = Initial;
        }

        var bundles = content.Entries.Except(carried)
            .GroupBy(static entry => BundleOf(entry.Path))
            .OrderBy(static bundle => bundle.Key, StringComparer.Ordinal)
            .ToArray();
        foreach (var bundle in bundles)
            WriteRemote(bundle.Key, content, bundle);

        var manifest = new BundleManifest(
        [
            (Initial, []),
            .. bundles.Select(bundle => (bundle.Key, bundle
                .SelectMany(entry => links.Of(KeyOf(entry)))
                .Where(link => !early.Contains(link) && content.Find(link.Path, link.Type) != null)
                .Select(static link => BundleOf(link.Path))
                .Where(other => other != bundle.Key)
                .Distinct()
                .Order(StringComparer.Ordinal)
                .ToArray())),
        ]);
        WriteLocal(_platform, file =>
        {
            using var writer = new PackWriter(file);
            writer.Add<BundleManifest>("AssetBundleManifest", manifest.Write());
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
        Note(name, file).Size = new FileInfo(file).Length;
    }

    /// <summary>Writes a packed bundle under the name of its version. One that is there already is not touched: somebody may be downloading it.</summary>
    private void WriteRemote(string name, PackFile content, IEnumerable<PackEntry> entries)
    {
        var whole = Path.Combine(_program, name + ".bundle");
        WritePack(whole, content, entries);
        var version = Note(name, whole);
        var packed = Path.Combine(_server, $"{name}_{version.Version}");
        if (!File.Exists(packed))
        {
            using (var stream = new GZipStream(File.Create(packed + ".new"), CompressionLevel.Optimal))
            using (var bundle = File.OpenRead(whole))
                bundle.CopyTo(stream);
            File.Move(packed + ".new", packed);
        }

        version.Size = new FileInfo(packed).Length;
        File.Delete(whole);
    }

    private AssetBundleVersion Note(string name, string file)
    {
        using var stream = File.OpenRead(file);
        var digest = MD5.HashData(stream);
        // Taken from the digest, so that what has not changed keeps its address.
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
