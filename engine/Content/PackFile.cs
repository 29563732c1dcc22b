using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Linq;
using System.Threading.Tasks;
using Microsoft.Win32.SafeHandles;

namespace GameEngine;

/// <summary>An open pack file, which can be read on several threads at once.</summary>
public sealed class PackFile : IDisposable
{
    internal const long Signature = 0x324B_4341_5044_4C57;
    internal const int HeaderLength = 16;

    /// <summary>Far more than any real index: a damaged header must not make the reader allocate gigabytes.</summary>
    private const int MaxIndexLength = 64 << 20;

    private readonly SafeFileHandle _handle;
    private readonly PackEntry[] _entries;

    /// <exception cref="InvalidDataException">The file is no pack, or its index is damaged.</exception>
    public PackFile(string file)
    {
        _handle = File.OpenHandle(file, options: FileOptions.RandomAccess);
        try
        {
            _entries = ReadIndex() ?? throw new InvalidDataException($"\"{file}\" is no content pack.");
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
        for (var i = FirstIndexOf(path); i < _entries.Length && PackPath.Comparer.Equals(_entries[i].Path, path); i++)
        {
            if (type == null || _entries[i].Type == type)
                return _entries[i];
        }

        return null;
    }

    /// <summary>The bytes of an asset, decompressed.</summary>
    /// <exception cref="InvalidDataException">One of its blocks is damaged.</exception>
    public byte[] Read(PackEntry entry)
    {
        var blocks = entry.Blocks;
        var starts = new int[blocks.Count + 1];
        var compressedCount = 0;
        for (var i = 0; i < blocks.Count; i++)
        {
            starts[i + 1] = starts[i] + blocks[i].Length;
            compressedCount += blocks[i].IsCompressed ? 1 : 0;
        }

        var bytes = GC.AllocateUninitializedArray<byte>(starts[^1]);
        var isWhole = true;
        if (compressedCount > 1)
        {
            Parallel.For(0, blocks.Count, ReadBlock);
        }
        else
        {
            for (var i = 0; i < blocks.Count; i++)
                ReadBlock(i);
        }

        return isWhole ? bytes : throw new InvalidDataException($"The pack is damaged within \"{entry.Path}\".");

        void ReadBlock(int index)
        {
            if (!TryRead(blocks[index], bytes.AsSpan(starts[index], blocks[index].Length)))
                isWhole = false;
        }
    }

    /// <summary>The blocks of an asset as they are stored, for copying it into another pack.</summary>
    public IReadOnlyList<PackBlock> ReadBlocks(PackEntry entry) => [.. entry.Blocks.Select(block =>
    {
        var stored = new byte[block.StoredLength];
        return TryFill(stored, block.Offset) ? new PackBlock(stored, block.Length) : throw new EndOfStreamException($"The pack ends within \"{entry.Path}\".");
    })];

    public void Dispose() => _handle.Dispose();

    private bool TryRead(PackExtent block, Span<byte> target)
    {
        if (!block.IsCompressed)
            return TryFill(target, block.Offset);
        var buffer = ArrayPool<byte>.Shared.Rent(block.StoredLength);
        var stored = buffer.AsSpan(0, block.StoredLength);
        var isRead = TryFill(stored, block.Offset) && BrotliDecoder.TryDecompress(stored, target, out var written) && written == target.Length;
        ArrayPool<byte>.Shared.Return(buffer);
        return isRead;
    }

    private bool TryFill(Span<byte> target, long offset)
    {
        for (var done = 0; done < target.Length;)
        {
            var count = RandomAccess.Read(_handle, target[done..], offset + done);
            if (count == 0)
                return false;
            done += count;
        }

        return true;
    }

    private PackEntry[]? ReadIndex()
    {
        Span<byte> header = stackalloc byte[HeaderLength];
        if (!TryFill(header, 0) || BitConverter.ToInt64(header) != Signature)
            return null;
        var start = BitConverter.ToInt64(header[sizeof(long)..]);
        var length = RandomAccess.GetLength(_handle) - start;
        if (start < HeaderLength || length is < 0 or > MaxIndexLength)
            return null;
        var index = new byte[length];
        return TryFill(index, start) ? PackIndex.Read(index) : null;
    }

    private int FirstIndexOf(string path)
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
