/*
 * Both methods build a DataContractSerializer from the static type T, so bytes must be read back
 * with a T whose data contract matches the one written. Null skips the serializer: it becomes null
 * bytes, and null bytes become default(T).
 */
using System.Diagnostics.CodeAnalysis;
using System.IO;
using System.Runtime.Serialization;

namespace Velmont.Tech.General;

/// <summary>Converts data contract objects to and from XML. Not used at present.</summary>
public static class Serialization
{
    [return: NotNullIfNotNull(nameof(data))]
    public static byte[]? ToByteArray<T>(T? data)
    {
        if (data == null)
            return null;
        using var stream = new MemoryStream();
        new DataContractSerializer(typeof(T)).WriteObject(stream, data);
        return stream.ToArray();
    }

    public static T? FromByteArray<T>(byte[]? byteArray)
    {
        if (byteArray == null)
            return default;
        using var stream = new MemoryStream(byteArray);
        return (T?)new DataContractSerializer(typeof(T)).ReadObject(stream);
    }
}
