namespace GameEngine;

/// <summary>The position of a <see cref="PackBlock"/> in a pack file. Several assets may share it.</summary>
/// <param name="Offset">The position of the first byte in the file.</param>
/// <param name="StoredLength">The number of bytes in the file, which is smaller than <paramref name="Length"/> if the block is compressed.</param>
/// <param name="Length">The number of bytes after decompression.</param>
public readonly record struct PackExtent(long Offset, int StoredLength, int Length)
{
    public bool IsCompressed => StoredLength < Length;
}
