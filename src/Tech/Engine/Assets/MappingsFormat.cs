using System;
using System.Collections.Generic;
using System.IO;
using System.Reflection;
using Tech.General;

namespace Client;

/// <summary>Serialises asset mappings by name, so that they stay valid when enumerations are renumbered.</summary>
public static class MappingsFormat
{
    /// <param name="entries">The full name of the enumeration, or "" if the name is a path; the name; the paths of its files.</param>
    public static byte[] Write(IReadOnlyCollection<(string Type, string Name, string[] Paths)> entries)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var types = new Dictionary<string, int>();
        writer.Write7BitEncodedInt(entries.Count);
        foreach (var (type, name, paths) in entries)
        {
            // Only the first key of an enumeration carries its name.
            var isNew = types.TryAdd(type, types.Count);
            writer.Write7BitEncodedInt(types[type]);
            if (isNew)
                writer.Write(type);
            writer.Write(name);
            writer.Write7BitEncodedInt(paths.Length);
            foreach (var path in paths)
                writer.Write(path);
        }

        return stream.ToArray();
    }

    /// <param name="keyTypes">The assembly that holds the enumerations.</param>
    /// <param name="unknown">Receives the keys that the assembly lacks, which are left out of the table.</param>
    public static Dictionary<object, string[]> Read(byte[] bytes, Assembly keyTypes, out List<string> unknown)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        unknown = [];
        try
        {
            return Read(reader, keyTypes, unknown);
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException or IOException)
        {
            throw new InvalidDataException("The asset mappings are damaged", exception);
        }
    }

    private static Dictionary<object, string[]> Read(BinaryReader reader, Assembly keyTypes, List<string> unknown)
    {
        // Let the tables grow as entries are read, so that a corrupt count cannot cause a huge allocation.
        var mappings = new Dictionary<object, string[]>(KeyComparer.Instance);
        var types = new List<(string Name, Type? Type)>();
        var paths = new List<string>();
        for (var entriesLeft = reader.Read7BitEncodedInt(); entriesLeft > 0; entriesLeft--)
        {
            var (typeName, type) = ReadType(reader, types, keyTypes);
            var name = reader.ReadString();
            for (var pathsLeft = reader.Read7BitEncodedInt(); pathsLeft > 0; pathsLeft--)
                paths.Add(reader.ReadString());
            if (KeyOf(typeName, type, name) is { } key)
                mappings.Add(key, paths.ToArray());
            else
                unknown.Add($"{typeName}.{name}");
            paths.Clear();
        }

        return mappings;
    }

    private static (string Name, Type? Type) ReadType(BinaryReader reader, List<(string Name, Type? Type)> types, Assembly keyTypes)
    {
        var index = reader.Read7BitEncodedInt();
        if (index == types.Count)
        {
            var name = reader.ReadString();
            types.Add((name, AssemblyUtil.FindType(keyTypes, name)));
        }

        return types[index];
    }

    private static object? KeyOf(string typeName, Type? type, string name)
    {
        if (typeName == "")
            return name;
        return type is { IsEnum: true } && EnumNames.Of(type).TryParse(name, ignoreCase: false, out var key) ? key : null;
    }
}
