using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>The sources and assets that the jobs of a stage can read.</summary>
internal sealed class ContentView(SourceTree sources)
{
    private readonly ConcurrentDictionary<string, string> _digests = new(StringComparer.Ordinal);
    private readonly HashSet<string> _generatedAssets = new(StringComparer.Ordinal);

    public SourceTree Sources { get; } = sources;

    public SortedDictionary<string, BuiltAsset> Assets { get; } = new(StringComparer.Ordinal);

    public IReadOnlyList<string> AssetTypes => [.. Assets.Values.Select(static asset => asset.Type).Distinct().Order(StringComparer.Ordinal)];

    /// <summary>The key of an asset. Paths ignore case, and may use either kind of slash.</summary>
    public static string KeyOf(string path, string type) => $"{type}|{path.Replace('\\', '/').ToLowerInvariant()}";

    public IReadOnlyList<string> PathsOf(string type) =>
        Assets.Values.Where(asset => asset.Type == type).Select(static asset => asset.Path).ToArray();

    /// <summary>The digest of a dependency, by the name that <see cref="ContentContext"/> gives it.</summary>
    public string DigestOf(string dependency) => _digests.GetOrAdd(dependency, name =>
    {
        var space = name.IndexOf(' ');
        var rest = name[(space + 1)..];
        return name[..space] switch
        {
            "file" => Sources.Digest(rest),
            "exists" => Sources.Exists(rest) ? "yes" : "no",
            "member" => Digests.Of(MemberOf(rest[(rest.IndexOf(' ') + 1)..], rest[..rest.IndexOf(' ')]) ?? "\0"),
            "folder" => Digests.Of(string.Join('\n', Sources.List(rest))),
            "assets" => Digests.Of(string.Join('\n', PathsOf(rest))),
            "asset" => AssetDigest(rest),
            "types" => Digests.Of(string.Join('\n', AssetTypes)),
            "all" => ProgramTypes.AllDigest,
            "type" => Digests.Of(ProgramTypes.Describe(rest)),
            _ => throw new ArgumentException($"The dependency \"{name}\" is of an unknown kind."),
        };
    });

    /// <summary>Reads a top-level value of a JSON file: "" if that member is a list or an object, null if it is missing.</summary>
    public string? MemberOf(string file, string name)
    {
        try
        {
            var member = Sources.Exists(file) ? JObject.Parse(Encoding.UTF8.GetString(Sources.Read(file)))[name] : null;
            return member is JContainer ? "" : (string?)member;
        }
        catch (JsonException)
        {
            // The file's own step reports what is wrong with it.
            return null;
        }
    }

    /// <summary>Adds an asset. One from hand-written sources replaces one from generated sources.</summary>
    /// <returns>False if this asset and the one at its path are both from hand-written sources.</returns>
    public bool Add(BuiltAsset asset, bool isGenerated)
    {
        var key = KeyOf(asset.Path, asset.Type);
        if (Assets.TryAdd(key, asset))
        {
            if (isGenerated)
                _generatedAssets.Add(key);
            return true;
        }

        if (isGenerated)
            return true;
        if (!_generatedAssets.Remove(key))
            return false;
        Assets[key] = asset;
        return true;
    }

    /// <summary>Discards the digests, which the results of the finished stage may have changed.</summary>
    public void NextStage() => _digests.Clear();

    private string AssetDigest(string name)
    {
        var space = name.IndexOf(' ');
        var key = KeyOf(name[(space + 1)..], name[..space]);
        return Assets.TryGetValue(key, out var asset) ? asset.Digest : "";
    }
}
