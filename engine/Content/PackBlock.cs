using System;
using System.IO.Compression;
using System.Security.Cryptography;

namespace GameEngine;

/// <summary>A part of an asset in the form in which a pack file stores it: uncompressed, or compressed with Brotli.</summary>
public sealed class PackBlock
{
    /// <summary>The compression level. Level 9 saves only another hundredth, and takes ten times as long.</summary>
    private const int BrotliQuality = 7;

    private const int BrotliWindowBits = 20;

    /// <summary>The compressed size, as a fraction of the original, up to which it is worth decompressing the block at every load.</summary>
    private const double MaxCompressedFraction = 0.9;

    /// <param name="stored">The bytes that the file contains.</param>
    /// <param name="length">The number of bytes after decompression.</param>
    public PackBlock(ReadOnlyMemory<byte> stored, int length)
    {
        Stored = stored;
        Length = length;
        Digest = BitConverter.ToUInt128(SHA256.HashData(stored.Span)) + (uint)length;
    }

    public ReadOnlyMemory<byte> Stored { get; }

    /// <summary>The number of bytes after decompression.</summary>
    public int Length { get; }

    /// <summary>Identifies the content: a pack stores blocks with the same digest once.</summary>
    public UInt128 Digest { get; }

    /// <summary>Creates a block that stores the bytes uncompressed.</summary>
    public static PackBlock Plain(ReadOnlyMemory<byte> bytes) => new(bytes, bytes.Length);

    /// <summary>Creates a compressed block, or an uncompressed one if compression gains too little.</summary>
    public static PackBlock Compress(ReadOnlyMemory<byte> bytes)
    {
        var compressed = new byte[(int)(bytes.Length * MaxCompressedFraction)];
        return BrotliEncoder.TryCompress(bytes.Span, compressed, out var written, BrotliQuality, BrotliWindowBits)
            ? new PackBlock(compressed.AsMemory(0, written), bytes.Length)
            : Plain(bytes);
    }
}
