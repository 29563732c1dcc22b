using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;

namespace GameEngine;

/// <summary>Decides how values of each type are copied when an object is cloned.</summary>
internal static class CopyRules
{
    private static readonly ConcurrentDictionary<Type, bool> Shareable = new();

    /// <summary>Whether the original and the clone can share a value, as with numbers, strings and assets.</summary>
    public static bool IsShareable(Type type) => Shareable.GetOrAdd(type, CheckShareable);

    /// <summary>Whether clones may copy values of this type. Those that a template has set are copied whatever their type.</summary>
    /// <remarks>Of the program's own data classes, only those marked with <see cref="SerializableAttribute"/> may be copied.</remarks>
    public static bool CanCopy(Type type)
    {
        if (type.IsAssignableTo(typeof(Delegate)))
            return false;
        if (type.IsInterface || type.IsAssignableTo(typeof(EngineObject)) || IsShareable(type))
            return true;
        if (type.IsArray)
            return CanCopy(type.GetElementType()!);
        if (type.IsGenericType && type.Namespace == typeof(List<>).Namespace)
            return Array.TrueForAll(type.GetGenericArguments(), CanCopy);
        return type.IsValueType || type.Assembly == typeof(CopyRules).Assembly || type.IsDefined(typeof(SerializableAttribute), inherit: false);
    }

    private static bool CheckShareable(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || type.IsAssignableTo(typeof(Type)))
            return true;
        if (type.IsAssignableTo(typeof(IEqualityComparer)) || type.IsAssignableTo(typeof(IComparer)))
            return true;
        if (type.IsAssignableTo(typeof(EngineObject)))
            return type != typeof(EngineObject) && type != typeof(SceneObject) && !type.IsAssignableTo(typeof(Component));
        if (!type.IsValueType)
            return false;
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (!IsShareable(field.FieldType))
                return false;
        }

        return true;
    }
}
