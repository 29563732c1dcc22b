using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace GameEngine;

/// <summary>Writes and reads the list of assets at the end of a pack file, which a checksum protects.</summary>
internal static class PackIndex
{
    private const int ChecksumLength = sizeof(uint);

    public static byte[] Write(IReadOnlyCollection<PackEntry> entries)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(entries.Count);
        foreach (var entry in entries)
        {
            writer.Write(entry.Path);
            writer.Write(entry.Type);
            writer.Write7BitEncodedInt(entry.Blocks.Count);
            foreach (var block in entry.Blocks)
            {
                writer.Write7BitEncodedInt64(block.Offset);
                writer.Write7BitEncodedInt(block.StoredLength);
                writer.Write7BitEncodedInt(block.Length);
            }
        }

        writer.Write(Checksum(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
        return stream.ToArray();
    }

    /// <summary>The entries, or null if the index is damaged or cut off.</summary>
    public static PackEntry[]? Read(byte[] bytes)
    {
        var length = bytes.Length - ChecksumLength;
        if (length < sizeof(int) || Checksum(bytes.AsSpan(0, length)) != BitConverter.ToUInt32(bytes, length))
            return null;
        using var reader = new BinaryReader(new MemoryStream(bytes, 0, length), Encoding.UTF8);
        try
        {
            var entries = new PackEntry[CheckCount(reader.ReadInt32(), reader)];
            for (var i = 0; i < entries.Length; i++)
                entries[i] = new PackEntry(reader.ReadString(), reader.ReadString(), ReadBlocks(reader));
            return entries;
        }
        catch (Exception exception) when (exception is IOException or FormatException)
        {
            // The checksum is right, but a count in the index is wrong.
            return null;
        }
    }

    /// <summary>Returns a count that has been read, and throws if the rest of the index is too short for it.</summary>
    private static int CheckCount(int count, BinaryReader reader) =>
        count >= 0 && count <= reader.BaseStream.Length - reader.BaseStream.Position ? count : throw new EndOfStreamException();

    private static PackExtent[] ReadBlocks(BinaryReader reader)
    {
        var blocks = new PackExtent[CheckCount(reader.Read7BitEncodedInt(), reader)];
        for (var i = 0; i < blocks.Length; i++)
            blocks[i] = new PackExtent(reader.Read7BitEncodedInt64(), reader.Read7BitEncodedInt(), reader.Read7BitEncodedInt());
        return blocks;
    }

    private static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var checksum = uint.MaxValue;
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var word in words)
            checksum = BitOperations.Crc32C(checksum, word);
        foreach (var rest in bytes[(words.Length * sizeof(ulong))..])
            checksum = BitOperations.Crc32C(checksum, rest);
        return checksum;
    }
}
