using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace GameEngine;

/// <summary>The list of assets at the end of a pack file, sorted by path. A checksum protects it.</summary>
/// <remarks>It stays in memory as it is stored, because the objects of 24,000 entries would take about three times as much.</remarks>
internal sealed class PackIndex : IReadOnlyList<PackEntry>
{
    private const int ChecksumLength = sizeof(uint);

    /// <summary>The number of values that describe a block: its offset and its two lengths.</summary>
    private const int NumbersPerBlock = 3;

    /// <summary>The length in bytes up to which a path is decoded on the stack.</summary>
    private const int MaxStackPathBytes = 256;

    private readonly byte[] _bytes;
    private readonly int[] _starts;

    /// <summary>The types of all entries, as positions in <see cref="_typeNames"/>.</summary>
    private readonly byte[] _types;

    private readonly List<string> _typeNames = [];

    private PackIndex(byte[] bytes)
    {
        _bytes = bytes;
        var at = 0;
        var count = BitConverter.ToInt32(Take(ref at, sizeof(int)));
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, bytes.Length);
        _starts = new int[count];
        _types = new byte[_starts.Length];
        for (var i = 0; i < _starts.Length; i++)
        {
            _starts[i] = at;
            TakeText(ref at);
            _types[i] = checked((byte)TypeOf(TakeText(ref at)));
            var blocks = TakeNumber(ref at);
            for (var number = 0; number < blocks * NumbersPerBlock; number++)
                TakeNumber(ref at);
        }
    }

    public int Count => _starts.Length;

    public PackEntry this[int index]
    {
        get
        {
            var at = _starts[index];
            var path = Encoding.UTF8.GetString(TakeText(ref at));
            TakeText(ref at);
            var blocks = new PackExtent[TakeNumber(ref at)];
            for (var i = 0; i < blocks.Length; i++)
                blocks[i] = new PackExtent(TakeNumber(ref at), (int)TakeNumber(ref at), (int)TakeNumber(ref at));
            return new PackEntry(path, _typeNames[_types[index]], blocks);
        }
    }

    /// <param name="entries">The assets, sorted by path.</param>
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

    /// <summary>Returns the index, or null if it is damaged or cut off.</summary>
    public static PackIndex? Read(byte[] bytes)
    {
        var length = bytes.Length - ChecksumLength;
        if (length < sizeof(int) || Checksum(bytes.AsSpan(0, length)) != BitConverter.ToUInt32(bytes, length))
            return null;
        try
        {
            return new PackIndex(bytes);
        }
        catch (Exception exception) when (exception is ArgumentException or OverflowException or IndexOutOfRangeException)
        {
            // The checksum is right, but a count in the index is wrong.
            return null;
        }
    }

    /// <summary>Finds the asset at a path, or returns null. Without a type it returns the first asset of any type.</summary>
    public PackEntry? Find(string path, string? type)
    {
        for (var i = FirstIndexOf(path); i < Count && Compare(i, path) == 0; i++)
        {
            if (type == null || _typeNames[_types[i]] == type)
                return this[i];
        }

        return null;
    }

    /// <summary>Finds the first asset of a type by its name, which is the last part of its path. Returns null if there is none.</summary>
    public PackEntry? FindByName(string name, string type)
    {
        var wanted = _typeNames.IndexOf(type);
        for (var i = 0; i < Count; i++)
        {
            if (_types[i] == wanted && this[i] is var entry && PackPath.Comparer.Equals(PackPath.NameOf(entry.Path), name))
                return entry;
        }

        return null;
    }

    public IEnumerator<PackEntry> GetEnumerator()
    {
        for (var i = 0; i < Count; i++)
            yield return this[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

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

    /// <summary>Finds the first entry whose path is not sorted before the given one, by binary search.</summary>
    private int FirstIndexOf(string path)
    {
        var low = 0;
        var high = Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Compare(middle, path) < 0)
                low = middle + 1;
            else
                high = middle;
        }

        return low;
    }

    /// <summary>Compares the path of an entry with another path, in the order of <see cref="PackPath.Comparer"/>.</summary>
    private int Compare(int index, string path)
    {
        var at = _starts[index];
        var stored = TakeText(ref at);
        var characters = stored.Length <= MaxStackPathBytes ? stackalloc char[MaxStackPathBytes] : new char[stored.Length];
        var length = Encoding.UTF8.GetChars(stored, characters);
        return characters[..length].CompareTo(path, StringComparison.OrdinalIgnoreCase);
    }

    private int TypeOf(ReadOnlySpan<byte> name)
    {
        for (var i = 0; i < _typeNames.Count; i++)
        {
            if (Ascii.Equals(name, _typeNames[i]))
                return i;
        }

        _typeNames.Add(Encoding.UTF8.GetString(name));
        return _typeNames.Count - 1;
    }

    private ReadOnlySpan<byte> TakeText(ref int at) => Take(ref at, (int)TakeNumber(ref at));

    private ReadOnlySpan<byte> Take(ref int at, int length)
    {
        var part = _bytes.AsSpan(at, length);
        at += length;
        return part;
    }

    /// <summary>Reads a number of seven bits per byte, as <see cref="BinaryWriter.Write7BitEncodedInt64"/> writes it.</summary>
    private long TakeNumber(ref int at)
    {
        var number = 0L;
        for (var shift = 0; ; shift += 7)
        {
            var next = _bytes[at++];
            number |= (next & 0x7FL) << shift;
            if (next < 0x80)
                return number;
        }
    }
}
