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

    /// <summary>The source of each asset, by the asset's key. Of several, it is the one that takes precedence.</summary>
    private readonly Dictionary<string, string> _sourceOf = new(StringComparer.Ordinal);

    private readonly Dictionary<string, string> _replacements = new(StringComparer.Ordinal);

    public SourceTree Sources { get; } = sources;

    public SortedDictionary<string, BuiltAsset> Assets { get; } = new(StringComparer.Ordinal);

    /// <summary>The sources whose asset is made from another source instead, each with that source.</summary>
    public IReadOnlyDictionary<string, string> Replacements => _replacements;

    public IReadOnlyList<string> AssetTypes => [.. Assets.Values.Select(static asset => asset.Type).Distinct().Order(StringComparer.Ordinal)];

    /// <summary>The key of an asset. Paths ignore case, and may use either kind of slash.</summary>
    public static string KeyOf(string path, string type) => $"{type}|{path.Replace('\\', '/').ToLowerInvariant()}";

    public IReadOnlyList<string> PathsOf(string type) =>
        Assets.Values.Where(asset => asset.Type == type).Select(static asset => asset.Path).ToArray();

    /// <summary>The digest of a dependency, by the name that <see cref="ContentContext"/> gives it.</summary>
    public string DigestOf(string dependency) => _digests.GetOrAdd(dependency, name =>
    {
        var (kind, rest) = SplitAtSpace(name);
        return kind switch
        {
            "file" => Sources.Digest(rest),
            "exists" => Sources.Exists(rest) ? "yes" : "no",
            "member" => MemberDigest(rest),
            "folder" => Digests.Of(string.Join('\n', Sources.List(rest))),
            "assets" => Digests.Of(string.Join('\n', PathsOf(rest))),
            "asset" => AssetDigest(rest),
            "types" => Digests.Of(string.Join('\n', AssetTypes)),
            "program" => ProgramTypes.Version,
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

    /// <summary>Adds an asset, unless there is one whose sources take precedence.</summary>
    /// <param name="files">The sources of the asset's job.</param>
    /// <returns>False if there is another asset from sources of the same kind, unless both were generated and are equal.</returns>
    public bool Add(BuiltAsset asset, IReadOnlyList<string> files)
    {
        var key = KeyOf(asset.Path, asset.Type);
        var source = files.MaxBy(Sources.KindOf)!;
        if (Assets.TryAdd(key, asset))
        {
            _sourceOf[key] = source;
            return true;
        }

        var other = _sourceOf[key];
        var kind = Sources.KindOf(source);
        if (kind == Sources.KindOf(other))
            return kind != SourceKind.Written && asset.Digest == Assets[key].Digest;
        if (kind < Sources.KindOf(other))
        {
            _replacements[source] = other;
            return true;
        }

        _replacements[other] = source;
        _sourceOf[key] = source;
        Assets[key] = asset;
        return true;
    }

    /// <summary>Discards the digests, which the results of the finished stage may have changed.</summary>
    public void NextStage() => _digests.Clear();

    private static (string FirstWord, string Remainder) SplitAtSpace(string text)
    {
        var space = text.IndexOf(' ');
        return (text[..space], text[(space + 1)..]);
    }

    private string MemberDigest(string dependency)
    {
        var (name, file) = SplitAtSpace(dependency);
        // A missing member differs from an empty one.
        return Digests.Of(MemberOf(file, name) ?? "\0");
    }

    private string AssetDigest(string dependency)
    {
        var (type, path) = SplitAtSpace(dependency);
        var key = KeyOf(path, type);
        return Assets.TryGetValue(key, out var asset) ? asset.Digest : "";
    }
}
