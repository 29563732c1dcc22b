/*
 * Turns a table from enumeration members to path lists into bytes and back. Write and Read mirror
 * each other: a count of entries, then for each entry a type index, the member's number, a count
 * of paths and the paths. Both sides number the types in order of first appearance, so the index
 * alone is enough after a type's first use. A change to the order or encoding on one side
 * therefore needs the same change on the other.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Reflection;
using Tech.General;

namespace Client;

/// <summary>Writes asset mappings as numbers and paths. The first key of each enumeration carries its full name.</summary>
internal static class MappingsFormat
{
    public static byte[] Write(Dictionary<object, string[]> mappings)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var types = new Dictionary<Type, int>();
        writer.Write7BitEncodedInt(mappings.Count);
        foreach (var (key, paths) in mappings)
        {
            if (key is not Enum)
                throw new ArgumentException($"An asset key is the member of an enumeration, not \"{key}\"", nameof(mappings));
            WriteType(writer, types, key.GetType());
            writer.Write7BitEncodedInt64(Convert.ToInt64(key));
            writer.Write7BitEncodedInt(paths.Length);
            foreach (var path in paths)
                writer.Write(path);
        }

        return stream.ToArray();
    }

    public static Dictionary<object, string[]> Read(byte[] bytes, Assembly keyTypes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        try
        {
            // ReadType's own InvalidDataException is not in the filter below, so it passes through
            // unwrapped with its more exact message.
            return Read(reader, keyTypes);
        }
        catch (Exception exception) when (exception is EndOfStreamException or FormatException or ArgumentException or IOException)
        {
            throw new InvalidDataException("The asset mappings are damaged", exception);
        }
    }

    private static Dictionary<object, string[]> Read(BinaryReader reader, Assembly keyTypes)
    {
        // A damaged count must not claim memory, so the table grows with what is really there.
        var mappings = new Dictionary<object, string[]>(KeyComparer.Instance);
        var types = new List<Type>();
        var paths = new List<string>();
        for (var left = reader.Read7BitEncodedInt(); left > 0; left--)
        {
            var type = ReadType(reader, types, keyTypes);
            var key = Enum.ToObject(type, reader.Read7BitEncodedInt64());
            for (var pathsLeft = reader.Read7BitEncodedInt(); pathsLeft > 0; pathsLeft--)
                paths.Add(reader.ReadString());
            // ToArray makes a copy, because the list is cleared and reused for the next entry. A
            // repeated key makes Add throw an ArgumentException, which is reported as damage.
            mappings.Add(key, paths.ToArray());
            paths.Clear();
        }

        return mappings;
    }

    private static void WriteType(BinaryWriter writer, Dictionary<Type, int> types, Type type)
    {
        // With keys of enumerations A, B and A again, this writes 0 and A's name, 1 and B's name,
        // then only 0.
        var isNew = types.TryAdd(type, types.Count);
        writer.Write7BitEncodedInt(types[type]);
        if (isNew)
            writer.Write(type.FullName!);
    }

    private static Type ReadType(BinaryReader reader, List<Type> types, Assembly keyTypes)
    {
        var index = reader.Read7BitEncodedInt();
        // An index equal to the count announces a new type, whose name follows. A larger or
        // negative one fails in the lookup below and is reported as damage.
        if (index == types.Count)
        {
            var name = reader.ReadString();
            var type = AssemblyUtil.FindType(keyTypes, name);
            types.Add(type is { IsEnum: true } ? type : throw new InvalidDataException($"There is no enumeration \"{name}\""));
        }

        return types[index];
    }
}
