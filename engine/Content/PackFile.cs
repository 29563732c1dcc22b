using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace GameEngine;

/// <summary>An open pack file, which can be read on several threads at once.</summary>
public sealed class PackFile : IDisposable
{
    internal const long Signature = 0x314B_4341_5044_4C57;
    internal const int HeaderLength = 16;

    private readonly SafeFileHandle _handle;
    private readonly PackEntry[] _entries;

    public PackFile(string file)
    {
        _handle = File.OpenHandle(file, options: FileOptions.RandomAccess);
        try
        {
            _entries = ReadIndex(file);
        }
        catch
        {
            _handle.Dispose();
            throw;
        }
    }

    /// <summary>All assets, in the order of their paths.</summary>
    public IReadOnlyList<PackEntry> Entries => _entries;

    /// <summary>The asset at a path, or null. Without a type, the first one of any type.</summary>
    public PackEntry? Find(string path, string? type = null)
    {
        for (var i = FirstAt(path); i < _entries.Length && PackPath.Comparer.Equals(_entries[i].Path, path); i++)
        {
            if (type == null || _entries[i].Type == type)
                return _entries[i];
        }

        return null;
    }

    public byte[] Read(PackEntry entry)
    {
        var bytes = new byte[entry.Length];
        var done = 0;
        while (done < bytes.Length)
        {
            var count = RandomAccess.Read(_handle, bytes.AsSpan(done), entry.Offset + done);
            if (count == 0)
                throw new EndOfStreamException($"The pack ends within \"{entry.Path}\".");
            done += count;
        }

        return bytes;
    }

    public void Dispose() => _handle.Dispose();

    private PackEntry[] ReadIndex(string file)
    {
        var header = new byte[HeaderLength];
        var length = RandomAccess.GetLength(_handle);
        var start = RandomAccess.Read(_handle, header, 0) == HeaderLength ? BitConverter.ToInt64(header, 8) : 0;
        if (BitConverter.ToInt64(header) != Signature || start < HeaderLength || start > length)
            throw new InvalidDataException($"\"{file}\" is no content pack.");
        var bytes = Read(new PackEntry("the index", "", start, checked((int)(length - start))));
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        var entries = new PackEntry[reader.ReadInt32()];
        for (var i = 0; i < entries.Length; i++)
            entries[i] = new PackEntry(reader.ReadString(), reader.ReadString(), reader.ReadInt64(), reader.ReadInt32());
        return entries;
    }

    private int FirstAt(string path)
    {
        var low = 0;
        var high = _entries.Length;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (PackPath.Comparer.Compare(_entries[middle].Path, path) < 0)
                low = middle + 1;
            else
                high = middle;
        }

        return low;
    }
}
