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
    private readonly HashSet<string> _generatedPieces = new(StringComparer.Ordinal);

    public SourceTree Sources { get; } = sources;

    public SortedDictionary<string, ContentPiece> Pieces { get; } = new(StringComparer.Ordinal);

    /// <summary>The key of an asset. Paths ignore case, and may use either kind of slash.</summary>
    public static string KeyOf(string path, string type) => $"{type}|{path.Replace('\\', '/').ToLowerInvariant()}";

    public IReadOnlyList<string> PieceTypes => [.. Pieces.Values.Select(static piece => piece.Type).Distinct().Order(StringComparer.Ordinal)];

    public IReadOnlyList<string> PathsOf(string type) =>
        Pieces.Values.Where(piece => piece.Type == type).Select(static piece => piece.Path).ToArray();

    /// <summary>The digest of a dependency, by the name that <see cref="ContentContext"/> gives it.</summary>
    public string DigestOf(string dependency) => _digests.GetOrAdd(dependency, name =>
    {
        var blank = name.IndexOf(' ');
        var rest = name[(blank + 1)..];
        return name[..blank] switch
        {
            "file" => Sources.Digest(rest),
            "exists" => Sources.Exists(rest) ? "yes" : "no",
            "member" => Digests.Of(MemberOf(rest[(rest.IndexOf(' ') + 1)..], rest[..rest.IndexOf(' ')]) ?? "\0"),
            "folder" => Digests.Of(string.Join('\n', Sources.List(rest))),
            "pieces" => Digests.Of(string.Join('\n', PathsOf(rest))),
            "piece" => PieceDigest(rest),
            "types" => Digests.Of(string.Join('\n', PieceTypes)),
            "all" => ProgramTypes.AllDigest,
            "type" => Digests.Of(ProgramTypes.Describe(rest)),
            _ => throw new ArgumentException($"The dependency \"{name}\" is of an unknown kind."),
        };
    });

    /// <summary>Reads a top-level string of a JSON file: "" if that member is not a string, null if it is missing.</summary>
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
    /// <returns>False if there already is an asset from hand-written sources at the path.</returns>
    public bool Add(ContentPiece piece, bool isGenerated)
    {
        var key = KeyOf(piece.Path, piece.Type);
        if (Pieces.TryAdd(key, piece))
        {
            if (isGenerated)
                _generatedPieces.Add(key);
            return true;
        }

        if (isGenerated)
            return true;
        if (!_generatedPieces.Remove(key))
            return false;
        Pieces[key] = piece;
        return true;
    }

    /// <summary>Discards the digests, which the results of the finished stage may have changed.</summary>
    public void NextStage() => _digests.Clear();

    private string PieceDigest(string name)
    {
        var blank = name.IndexOf(' ');
        var key = KeyOf(name[(blank + 1)..], name[..blank]);
        return Pieces.TryGetValue(key, out var piece) ? piece.Digest : "";
    }
}
