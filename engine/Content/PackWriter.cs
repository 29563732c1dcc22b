using System;
using System.Collections.Generic;
using System.IO;
using System.Text;

namespace GameEngine;

/// <summary>Writes a pack file: first the assets one after another, then the index that finds them.</summary>
/// <remarks>The file appears whole or not at all: it takes its name in <see cref="Save"/>.</remarks>
public sealed class PackWriter : IDisposable
{
    private readonly string _file;
    private readonly string _unfinished;
    private readonly FileStream _stream;
    private readonly SortedDictionary<(string Path, string Type), PackEntry> _entries = new(new KeyOrder());

    public PackWriter(string file)
    {
        _file = file;
        _unfinished = file + ".new";
        _stream = File.Create(_unfinished);
        _stream.Write(stackalloc byte[PackFile.HeaderLength]);
    }

    /// <summary>Adds an asset of the class <typeparamref name="T"/>.</summary>
    public void Add<T>(string path, ReadOnlySpan<byte> bytes) where T : EngineObject => Add(path, typeof(T).Name, bytes);

    /// <summary>Adds an asset.</summary>
    /// <param name="path">Without ending. One path can hold one asset of each type.</param>
    /// <param name="type">The name of the asset class that is registered for it, such as "Texture" or "ObjectTemplate".</param>
    public void Add(string path, string type, ReadOnlySpan<byte> bytes)
    {
        path = PackPath.Clean(path);
        if (!_entries.TryAdd((path, type), new PackEntry(path, type, _stream.Position, bytes.Length)))
            throw new ArgumentException($"There are two assets of type {type} at \"{path}\".");
        _stream.Write(bytes);
    }

    /// <summary>Writes the index and puts the file in its place.</summary>
    public void Save()
    {
        var index = _stream.Position;
        using (var writer = new BinaryWriter(_stream, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(_entries.Count);
            foreach (var entry in _entries.Values)
            {
                writer.Write(entry.Path);
                writer.Write(entry.Type);
                writer.Write(entry.Offset);
                writer.Write(entry.Length);
            }

            writer.Seek(0, SeekOrigin.Begin);
            writer.Write(PackFile.Signature);
            writer.Write(index);
        }

        _stream.Dispose();
        File.Move(_unfinished, _file, overwrite: true);
    }

    public void Dispose()
    {
        _stream.Dispose();
        File.Delete(_unfinished);
    }

    private sealed class KeyOrder : IComparer<(string Path, string Type)>
    {
        public int Compare((string Path, string Type) a, (string Path, string Type) b)
        {
            var order = PackPath.Comparer.Compare(a.Path, b.Path);
            return order != 0 ? order : string.CompareOrdinal(a.Type, b.Type);
        }
    }
}
