namespace GameEngine;

/// <summary>Where one <see cref="PackBlock"/> lies in a pack file. Several assets may share it.</summary>
/// <param name="StoredLength">Bytes in the file; fewer than <paramref name="Length"/> if the block is compressed.</param>
/// <param name="Length">Bytes after decompression.</param>
public readonly record struct PackExtent(long Offset, int StoredLength, int Length)
{
    public bool IsCompressed => StoredLength < Length;
}
