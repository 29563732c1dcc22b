using System;
using System.Collections.Generic;
using System.IO;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Reads and writes length-prefixed lists in pack files.</summary>
internal static class BinaryLists
{
    public static void WriteList<T>(this BinaryWriter writer, IReadOnlyList<T> list, Action<BinaryWriter, T> write)
    {
        writer.Write(list.Count);
        foreach (var item in list)
            write(writer, item);
    }

    public static T[] ReadList<T>(this BinaryReader reader, Func<BinaryReader, T> read)
    {
        var count = reader.ReadInt32();
        // Every item takes at least one byte. Without this check, a wrong count could allocate any amount of memory.
        if (count < 0 || count > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException("A list is incomplete.");
        if (count == 0)
            return [];
        var list = new T[count];
        for (var i = 0; i < count; i++)
            list[i] = read(reader);
        return list;
    }

    /// <summary>Writes a list of unmanaged values as raw memory.</summary>
    public static void WriteNumbers<T>(this BinaryWriter writer, ReadOnlySpan<T> numbers) where T : unmanaged
    {
        writer.Write(numbers.Length);
        writer.Write(MemoryMarshal.AsBytes(numbers));
    }

    public static T[] ReadNumbers<T>(this BinaryReader reader) where T : unmanaged
    {
        // Unlike in ReadList, the count can't be checked first, because a compressed stream has no length.
        var numbers = new T[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(numbers.AsSpan()));
        return numbers;
    }
}
