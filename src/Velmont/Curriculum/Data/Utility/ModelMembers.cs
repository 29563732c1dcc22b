using System;
using System.Collections;
using System.Reflection;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>How searches see the types of documents and of what they hold.</summary>
internal static class ModelMembers
{
    /// <summary>Whether the type is one of the program's own, and so may hold more to look at.</summary>
    public static bool IsModelType(this Type type) => type.Assembly == typeof(ModelMembers).Assembly;

    /// <summary>Whether it is a plain property, neither fixed nor by index.</summary>
    public static bool IsRegular(this PropertyInfo member) => member.CanRead && member.CanWrite && member.GetIndexParameters().Length == 0;

    public static bool IsSequence(this Type type) => typeof(IEnumerable).IsAssignableFrom(type) && type != typeof(string);

    public static bool HoldsModelTypes(this IEnumerable sequence) =>
        sequence.GetType() is { IsGenericType: true } type && type.GetGenericArguments()[0].IsModelType();
}
