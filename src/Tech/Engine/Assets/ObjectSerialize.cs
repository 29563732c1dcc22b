using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.IO;
using System.IO.Compression;
using System.Linq;
using GameEngine;

namespace Client;

/// <summary>Serialises and compresses the table that maps asset keys to paths.</summary>
public static class ObjectSerialize
{
    [return: NotNullIfNotNull(nameof(obj))]
    public static byte[]? Serialize(object? obj)
    {
        if (obj == null)
            return null;
        if (obj is not Dictionary<object, string[]> mappings)
            throw new ArgumentException($"Only asset mappings can be packed, not {obj.GetType()}", nameof(obj));
        return Compress(MappingsFormat.Write(mappings.Select(static pair => pair.Key switch
        {
            Enum key => (key.GetType().FullName!, key.ToString(), pair.Value),
            string path => ("", path, pair.Value),
            var other => throw new ArgumentException($"An asset key is the member of an enumeration or a path, not \"{other}\"", nameof(obj)),
        }).ToArray()));
    }

    /// <summary>Restores the table in its original order.</summary>
    /// <param name="arrBytes">The output of <see cref="Serialize"/>.</param>
    /// <exception cref="InvalidDataException">The data is truncated, corrupt or from another version.</exception>
    public static object DeSerialize(byte[] arrBytes)
    {
        var content = Decompress(arrBytes);
        // The last bytes hold the uncompressed length. The runtime does not detect their truncation.
        if (arrBytes.Length < sizeof(int) || BinaryPrimitives.ReadInt32LittleEndian(arrBytes.AsSpan(^sizeof(int)..)) != content.Length)
            throw new InvalidDataException("The asset mappings are cut off");
        var mappings = MappingsFormat.Read(content, typeof(ObjectSerialize).Assembly, out var unknown);
        if (unknown.Count > 0)
            EngineLog.Warning($"The asset mappings have {unknown.Count} keys that the program lacks, among them {unknown[0]}");
        return mappings;
    }

    public static byte[] Compress(byte[] input)
    {
        using var output = new MemoryStream();
        using (var zip = new GZipStream(output, CompressionMode.Compress))
            zip.Write(input);
        return output.ToArray();
    }

    public static byte[] Decompress(byte[] input)
    {
        using var output = new MemoryStream();
        using (var zip = new GZipStream(new MemoryStream(input), CompressionMode.Decompress))
            CopyStream(zip, output);
        return output.ToArray();
    }

    public static void CopyStream(Stream input, Stream output) => input.CopyTo(output);
}
