using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>All source files of a build: those on disk, which are written by hand, and those that earlier steps generated.</summary>
/// <remarks>The digests of files on disk are saved with the files' sizes and times, so that unchanged files need not be read.</remarks>
internal sealed class SourceTree
{
    private readonly string _root;
    private readonly string _digestFile;

    /// <summary>The size and time of each file on disk.</summary>
    private readonly SortedDictionary<string, string> _stamps = new(StringComparer.Ordinal);

    private readonly SortedDictionary<string, GeneratedSource> _generated = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<string, string> _digests = new(StringComparer.Ordinal);
    private readonly Dictionary<string, (string Stamp, string Digest)> _savedDigests = new(StringComparer.Ordinal);
    private string[]? _files;

    /// <param name="root">The folder with the sources.</param>
    /// <param name="digestFile">The file in which the digests are saved.</param>
    public SourceTree(string root, string digestFile)
    {
        _root = Path.GetFullPath(root);
        _digestFile = digestFile;
        foreach (var file in new DirectoryInfo(_root).EnumerateFiles("*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(_root, file.FullName).Replace('\\', '/');
            if (!name.Split('/').Any(static part => part.StartsWith('.')))
                _stamps[name] = string.Create(CultureInfo.InvariantCulture, $"{file.Length}@{file.LastWriteTimeUtc.Ticks}");
        }

        ReadDigests();
    }

    /// <summary>A text that changes whenever a file on disk is added, removed or written.</summary>
    public string Fingerprint => string.Join('\n', _stamps.Select(static pair => pair.Key + "|" + pair.Value));

    /// <summary>All files in ordinal order.</summary>
    public IReadOnlyList<string> Files =>
        _files ??= _stamps.Keys.Union(_generated.Keys, StringComparer.Ordinal).Order(StringComparer.Ordinal).ToArray();

    /// <summary>The generated files, except for those that a file on disk replaces.</summary>
    public IReadOnlyDictionary<string, byte[]> Generated =>
        _generated.Where(file => IsGenerated(file.Key)).ToDictionary(static file => file.Key, static file => file.Value.Bytes);

    public bool Exists(string file) => _generated.ContainsKey(file) || _stamps.ContainsKey(file);

    /// <summary>Whether a file is not on disk.</summary>
    public bool IsGenerated(string file) => !_stamps.ContainsKey(file);

    public SourceKind KindOf(string file)
    {
        if (!IsGenerated(file))
            return SourceKind.Written;
        return _generated[file].IsPlaceholder ? SourceKind.Placeholder : SourceKind.Generated;
    }

    public byte[] Read(string file) => _generated.TryGetValue(file, out var generated) && IsGenerated(file)
        ? generated.Bytes
        : File.ReadAllBytes(Path.Combine(_root, file));

    /// <summary>The digest of a file's bytes; "" if there is none.</summary>
    public string Digest(string file)
    {
        if (!Exists(file))
            return "";
        return _digests.GetOrAdd(file, name =>
            _stamps.TryGetValue(name, out var stamp) && _savedDigests.TryGetValue(name, out var saved) && saved.Stamp == stamp
                ? saved.Digest
                : Digests.Of(Read(name)));
    }

    /// <summary>The files in a folder, in ordinal order.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        var prefix = folder.Length == 0 ? "" : folder.TrimEnd('/') + "/";
        return Files.Where(file => file.StartsWith(prefix, StringComparison.Ordinal) && file.IndexOf('/', prefix.Length) < 0).ToArray();
    }

    /// <summary>Adds a generated file. A file on disk takes precedence over it, and any other file over a placeholder.</summary>
    /// <returns>False if another job has generated a different file of that name, and neither is a placeholder.</returns>
    public bool Add(GeneratedSource source)
    {
        if (_generated.TryGetValue(source.File, out var known) && !known.IsPlaceholder)
            return source.IsPlaceholder || source.Bytes.AsSpan().SequenceEqual(known.Bytes);
        _generated[source.File] = source;
        _digests.TryRemove(source.File, out _);
        _files = null;
        return true;
    }

    public void SaveDigests()
    {
        var lines = _stamps.Where(pair => _digests.ContainsKey(pair.Key) || _savedDigests.ContainsKey(pair.Key))
            .Select(pair => $"{pair.Value}\t{Digest(pair.Key)}\t{pair.Key}");
        AtomicFile.Write(_digestFile, string.Join('\n', lines));
    }

    private void ReadDigests()
    {
        if (!File.Exists(_digestFile))
            return;
        foreach (var line in File.ReadLines(_digestFile))
        {
            if (line.Split('\t', 3) is [var stamp, var digest, var file])
                _savedDigests[file] = (stamp, digest);
        }
    }
}
