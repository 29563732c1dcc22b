using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace GameEngine;

/// <summary>Writes a pack file: first the blocks of the assets, storing equal ones only once, and then the index.</summary>
/// <remarks>The file gets its final name in <see cref="Save"/>, so that an incomplete one is never used.</remarks>
public sealed class PackWriter : IDisposable
{
    private const int BufferLength = 1 << 20;

    private readonly string _file;
    private readonly string _temporaryFile;
    private readonly FileStream _stream;
    private readonly SortedDictionary<(string Path, string Type), PackEntry> _entries = new(new KeyOrder());
    private readonly Dictionary<UInt128, PackExtent> _written = [];

    public PackWriter(string file)
    {
        _file = file;
        _temporaryFile = file + ".new";
        _stream = File.Create(_temporaryFile, BufferLength);
        _stream.Write(stackalloc byte[PackFile.HeaderLength]);
    }

    /// <summary>Adds an asset without compressing it.</summary>
    /// <param name="path">The path without file extension. One path can have one asset of each type.</param>
    /// <param name="type">The name of the asset class, such as "Texture" or "ObjectTemplate".</param>
    public void Add(string path, string type, ReadOnlySpan<byte> bytes) => Add(path, type, [PackBlock.Plain(bytes.ToArray())]);

    /// <summary>Adds an asset that is already divided into blocks.</summary>
    public void Add(string path, string type, IEnumerable<PackBlock> blocks)
    {
        path = PackPath.Clean(path);
        if (!_entries.TryAdd((path, type), new PackEntry(path, type, [.. blocks.Select(Write)])))
            throw new ArgumentException($"There are two assets of type {type} at \"{path}\".");
    }

    /// <summary>Writes the index, and renames the file to its final name.</summary>
    public void Save()
    {
        var indexOffset = _stream.Position;
        _stream.Write(PackIndex.Write(_entries.Values));
        _stream.Position = 0;
        _stream.Write(BitConverter.GetBytes(PackFile.Signature));
        _stream.Write(BitConverter.GetBytes(indexOffset));
        _stream.Dispose();
        File.Move(_temporaryFile, _file, overwrite: true);
    }

    public void Dispose()
    {
        _stream.Dispose();
        File.Delete(_temporaryFile);
    }

    private PackExtent Write(PackBlock block)
    {
        if (_written.TryGetValue(block.Digest, out var known))
            return known;
        var extent = new PackExtent(_stream.Position, block.Stored.Length, block.Length);
        _stream.Write(block.Stored.Span);
        _written.Add(block.Digest, extent);
        return extent;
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
