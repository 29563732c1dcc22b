using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>The sources and assets that all jobs of one stage see.</summary>
internal sealed class ContentView(SourceTree sources)
{
    private readonly ConcurrentDictionary<string, string> _digests = new(StringComparer.Ordinal);

    private readonly HashSet<string> _made = new(StringComparer.Ordinal);

    public SourceTree Sources { get; } = sources;

    public SortedDictionary<string, ContentPiece> Pieces { get; } = new(StringComparer.Ordinal);

    /// <summary>Paths differ neither by the case of their letters nor by the kind of slash.</summary>
    public static string KeyOf(string path, string type) => $"{type}|{path.Replace('\\', '/').ToLowerInvariant()}";

    public IReadOnlyList<string> PieceTypes => [.. Pieces.Values.Select(static piece => piece.Type).Distinct().Order(StringComparer.Ordinal)];

    public IReadOnlyList<string> PathsOf(string type) =>
        Pieces.Values.Where(piece => piece.Type == type).Select(static piece => piece.Path).ToArray();

    /// <summary>The digest of what a job looks at, named as the job's context notes it.</summary>
    public string DigestOf(string what) => _digests.GetOrAdd(what, name =>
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
            _ => throw new ArgumentException($"Nothing is known of \"{name}\"."),
        };
    });

    /// <summary>A broken file has no members: its own step says what is wrong with it.</summary>
    public string? MemberOf(string file, string name)
    {
        try
        {
            var member = Sources.Exists(file) ? JObject.Parse(Encoding.UTF8.GetString(Sources.Read(file)))[name] : null;
            return member is JContainer ? "" : (string?)member;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Adds an asset. One that was generated gives way to any other, whichever comes first.</summary>
    /// <returns>False if there are two that somebody wanted.</returns>
    public bool Add(ContentPiece piece, bool isMade)
    {
        var key = KeyOf(piece.Path, piece.Type);
        if (Pieces.TryAdd(key, piece))
        {
            if (isMade)
                _made.Add(key);
            return true;
        }

        if (isMade)
            return true;
        if (!_made.Remove(key))
            return false;
        Pieces[key] = piece;
        return true;
    }

    /// <summary>Forgets digests that the results of a finished stage may have changed.</summary>
    public void NextStage() => _digests.Clear();

    private string PieceDigest(string name)
    {
        var blank = name.IndexOf(' ');
        var key = KeyOf(name[(blank + 1)..], name[..blank]);
        return Pieces.TryGetValue(key, out var piece) ? piece.Digest : "";
    }
}
