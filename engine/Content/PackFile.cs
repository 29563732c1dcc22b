using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Threading.Tasks;
using Microsoft.Win32.SafeHandles;

namespace GameEngine;

/// <summary>An open pack file, which can be read on several threads at once.</summary>
public sealed class PackFile : IDisposable
{
    /// <summary>The first eight bytes of every pack file: "WLDPACK2".</summary>
    internal const long Signature = 0x324B_4341_5044_4C57;

    /// <summary>The length of the header, which consists of the signature and the position of the index.</summary>
    internal const int HeaderLength = 16;

    /// <summary>The greatest accepted length of an index, so that a damaged header does not make the reader allocate gigabytes.</summary>
    private const int MaxIndexBytes = 64 << 20;

    private readonly SafeFileHandle _handle;
    private readonly PackIndex _index;

    /// <exception cref="InvalidDataException">The file is no pack, or its index is damaged.</exception>
    public PackFile(string file)
    {
        _handle = File.OpenHandle(file, options: FileOptions.RandomAccess);
        try
        {
            _index = ReadIndex() ?? throw new InvalidDataException($"\"{file}\" is no content pack.");
        }
        catch
        {
            _handle.Dispose();
            throw;
        }
    }

    /// <summary>All assets, sorted by path.</summary>
    public IReadOnlyList<PackEntry> Entries => _index;

    /// <summary>Finds the asset at a path, or returns null. Without a type it returns the first asset of any type.</summary>
    public PackEntry? Find(string path, string? type = null) => _index.Find(path, type);

    /// <summary>Finds the first asset of a type by its name, which is the last part of its path. Returns null if there is none.</summary>
    public PackEntry? FindByName(string name, string type) => _index.FindByName(name, type);

    /// <summary>Reads and decompresses an asset.</summary>
    /// <exception cref="InvalidDataException">A block cannot be decompressed, or the file has been cut off.</exception>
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

    /// <summary>Reads the blocks of an asset without decompressing them, for copying it into another pack.</summary>
    /// <exception cref="EndOfStreamException">The file has been cut off.</exception>
    public IReadOnlyList<PackBlock> ReadBlocks(PackEntry entry)
    {
        var blocks = new List<PackBlock>();
        foreach (var extent in entry.Blocks)
        {
            var stored = new byte[extent.StoredLength];
            if (!TryFill(stored, extent.Offset))
                throw new EndOfStreamException($"The pack ends within \"{entry.Path}\".");
            blocks.Add(new PackBlock(stored, extent.Length));
        }

        return blocks;
    }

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

    /// <summary>Fills a span with the bytes that start at an offset in the file. Returns false if the file ends before the span is full.</summary>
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

    private PackIndex? ReadIndex()
    {
        Span<byte> header = stackalloc byte[HeaderLength];
        if (!TryFill(header, 0) || BitConverter.ToInt64(header) != Signature)
            return null;
        var start = BitConverter.ToInt64(header[sizeof(long)..]);
        var length = RandomAccess.GetLength(_handle) - start;
        if (start < HeaderLength || length is < 0 or > MaxIndexBytes)
            return null;
        var index = new byte[length];
        return TryFill(index, start) ? PackIndex.Read(index) : null;
    }
}
