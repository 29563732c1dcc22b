using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>The source files as one build sees them: those on disk, and those that earlier steps wrote.</summary>
/// <remarks>Digests of files on disk are remembered with size and time, so that an unchanged file is not read.</remarks>
internal sealed class SourceTree
{
    private readonly string _root;
    private readonly string _notes;
    private readonly SortedDictionary<string, string> _stamps = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<string, string> _digests = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, byte[]> _made = new(StringComparer.Ordinal);
    private readonly Dictionary<string, (string Stamp, string Digest)> _known = new(StringComparer.Ordinal);
    private string[]? _files;

    public SourceTree(string root, string notes)
    {
        _root = Path.GetFullPath(root);
        _notes = notes;
        foreach (var file in new DirectoryInfo(_root).EnumerateFiles("*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_root, file.FullName).Replace('\\', '/');
            if (!name.Split('/').Any(static part => part.StartsWith('.')))
                _stamps[name] = string.Create(CultureInfo.InvariantCulture, $"{file.Length}@{file.LastWriteTimeUtc.Ticks}");
        }

        ReadNotes();
    }

    /// <summary>One text that changes whenever any file on disk comes, goes or is written.</summary>
    public string Fingerprint => string.Join('\n', _stamps.Select(static pair => pair.Key + "|" + pair.Value));

    /// <summary>All files in ordinal order.</summary>
    public IReadOnlyList<string> Files =>
        _files ??= _stamps.Keys.Union(_made.Keys, StringComparer.Ordinal).Order(StringComparer.Ordinal).ToArray();

    public bool Exists(string file) => _made.ContainsKey(file) || _stamps.ContainsKey(file);

    /// <summary>The files that steps wrote and nobody else.</summary>
    public IReadOnlyDictionary<string, byte[]> Made => _made.Where(file => IsMade(file.Key)).ToDictionary();

    /// <summary>Whether a step wrote the file and nobody else.</summary>
    public bool IsMade(string file) => !_stamps.ContainsKey(file);

    public byte[] Read(string file) => _made.TryGetValue(file, out var made) && !_stamps.ContainsKey(file)
        ? made
        : File.ReadAllBytes(Path.Combine(_root, file));

    /// <summary>The digest of a file's bytes; "" if there is none.</summary>
    public string Digest(string file)
    {
        if (!Exists(file))
            return "";
        return _digests.GetOrAdd(file, name =>
            _stamps.TryGetValue(name, out var stamp) && _known.TryGetValue(name, out var known) && known.Stamp == stamp
                ? known.Digest
                : Digests.Of(Read(name)));
    }

    /// <summary>The files in a folder, in ordinal order.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        var prefix = folder.Length == 0 ? "" : folder.TrimEnd('/') + "/";
        return Files.Where(file => file.StartsWith(prefix, StringComparison.Ordinal) && file.IndexOf('/', prefix.Length) < 0).ToArray();
    }

    /// <summary>Adds sources that a step wrote. A file on disk wins over one that was generated.</summary>
    public void Add(IEnumerable<KeyValuePair<string, byte[]>> made)
    {
        foreach (var (file, bytes) in made)
            _made[file] = bytes;
        _files = null;
    }

    public void WriteNotes() => AtomicFile.Write(
        _notes,
        string.Join('\n', _stamps.Where(pair => _digests.ContainsKey(pair.Key) || _known.ContainsKey(pair.Key))
            .Select(pair => $"{pair.Value}\t{Digest(pair.Key)}\t{pair.Key}")));

    private void ReadNotes()
    {
        if (!File.Exists(_notes))
            return;
        foreach (var line in File.ReadLines(_notes))
        {
            var parts = line.Split('\t', 3);
            if (parts.Length == 3)
                _known[parts[2]] = (parts[0], parts[1]);
        }
    }
}
