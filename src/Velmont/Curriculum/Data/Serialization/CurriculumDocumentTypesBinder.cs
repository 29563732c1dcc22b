/*
 * Translates between document types and the type tags in JSON. Writing takes the name from an
 * attribute, while reading looks the tag up in DocumentTypes.ByName, so a written name can be read
 * back only if that table holds it under the same text.
 */
using System;
using System.Collections.Generic;
using System.Reflection;
using Newtonsoft.Json.Serialization;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Maps document types to and from their JSON names, and rejects all other types when reading.</summary>
public sealed class CurriculumDocumentTypesBinder : ISerializationBinder
{
    private const string AssemblyName = "Velmont";

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        var name = serializedType.GetCustomAttribute<SerializationNameAttribute>()?.Name;
        assemblyName = name == null ? serializedType.Assembly.FullName : AssemblyName;
        typeName = name ?? serializedType.Name;
    }

    /// <summary>
    /// The assembly name plays no part: a tag resolves by its type name alone.
    /// </summary>
    public Type BindToType(string? assemblyName, string typeName) => Find(typeName);

    internal static Type Find(string typeName)
    {
        if (DocumentTypes.ByName.TryGetValue(typeName, out var type))
            return type;
        var message = "Unknown document type: " + typeName;
        Log.Error(message);
        throw new KeyNotFoundException(message);
    }
}
