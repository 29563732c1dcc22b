using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using GameEngine;

namespace WrenfoldTools.Content.Packing;

/// <summary>Stores the compressed blocks of each asset for later builds, by the asset's digest.</summary>
/// <remarks>
/// A file contains the number of blocks, then for each block its digest, its two lengths and its bytes. A damaged file is replaced.
/// </remarks>
internal sealed class BlockStore(string folder)
{
    private const int DigestLength = 16;
    private const int BlockHeadLength = DigestLength + 2 * sizeof(int);

    /// <summary>The blocks of this build, by the type and digest of their asset.</summary>
    private readonly ConcurrentDictionary<(string Type, string Digest), IReadOnlyList<PackBlock>> _blocks = new();

    /// <summary>The assets whose blocks nobody has asked for yet. Of equal assets, only the first is returned.</summary>
    public IEnumerable<BuiltAsset> Uncompressed(IEnumerable<BuiltAsset> assets) =>
        assets.Where(asset => asset.Type != BuiltAsset.LooseFile && !_blocks.ContainsKey(KeyOf(asset))).DistinctBy(KeyOf);

    /// <summary>Compresses an asset, unless this or an earlier build has done it already.</summary>
    public IReadOnlyList<PackBlock> BlocksOf(BuiltAsset asset) => _blocks.GetOrAdd(KeyOf(asset), _ => ReadOrCompress(asset));

    private static (string Type, string Digest) KeyOf(BuiltAsset asset) => (asset.Type, asset.Digest);

    private IReadOnlyList<PackBlock> ReadOrCompress(BuiltAsset asset)
    {
        var file = Path.Combine(folder, StoreCleaner.Blocks, asset.Digest[..2], $"{asset.Digest}-{asset.Type}-{AssetCompressor.Version}");
        if (File.Exists(file) && Read(File.ReadAllBytes(file)) is { } stored)
            return stored;
        var blocks = AssetCompressor.Compress(asset.Type, asset.Bytes);
        AtomicFile.Write(file, Write(blocks));
        return blocks;
    }

    private static byte[] Write(IReadOnlyList<PackBlock> blocks)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(blocks.Count);
        foreach (var block in blocks)
        {
            writer.Write(BitConverter.GetBytes(block.Digest));
            writer.Write(block.Stored.Length);
            writer.Write(block.Length);
            writer.Write(block.Stored.Span);
        }

        return stream.ToArray();
    }

    private static List<PackBlock>? Read(ReadOnlyMemory<byte> bytes)
    {
        if (!MemoryMarshal.TryRead(bytes.Span, out int count))
            return null;
        var blocks = new List<PackBlock>();
        var rest = bytes[sizeof(int)..];
        while (rest.Length >= BlockHeadLength)
        {
            var storedLength = BitConverter.ToInt32(rest.Span[DigestLength..]);
            var length = BitConverter.ToInt32(rest.Span[(DigestLength + sizeof(int))..]);
            if (storedLength < 0 || storedLength > rest.Length - BlockHeadLength)
                return null;
            var block = new PackBlock(rest.Slice(BlockHeadLength, storedLength), length);
            if (block.Digest != BitConverter.ToUInt128(rest.Span))
                return null;
            blocks.Add(block);
            rest = rest[(BlockHeadLength + storedLength)..];
        }

        return blocks.Count == count ? blocks : null;
    }
}
