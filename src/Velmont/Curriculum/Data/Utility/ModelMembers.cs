using System;
using System.Collections;
using System.Reflection;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>Reflection helpers for searching documents and their members.</summary>
internal static class ModelMembers
{
    /// <summary>Whether the type is defined by the program, and so may have members to search.</summary>
    public static bool IsModelType(this Type type) => type.Assembly == typeof(ModelMembers).Assembly;

    /// <summary>Whether a property is writable and not an indexer.</summary>
    public static bool IsRegular(this PropertyInfo member) => member.CanRead && member.CanWrite && member.GetIndexParameters().Length == 0;

    public static bool IsSequence(this Type type) => typeof(IEnumerable).IsAssignableFrom(type) && type != typeof(string);

    public static bool HoldsModelTypes(this IEnumerable sequence) =>
        sequence.GetType() is { IsGenericType: true } type && type.GetGenericArguments()[0].IsModelType();
}
