using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace Tech.General;

/// <summary>Finds the types derived from a base type, which may be generic. Not used at present.</summary>
public static class ReflectiveEnumerator
{
    public static IEnumerable<Type> GetDerivedTypes(Type baseType, Assembly assembly) =>
        assembly.GetTypes().Where(type => IsSubclassOf(type, baseType));

    /// <summary>Whether a type derives from a base type, whatever the type arguments of a generic one are.</summary>
    public static bool IsSubclassOf(Type? type, Type? baseType)
    {
        if (type == null || baseType == null || type == baseType)
            return false;
        baseType = OpenForm(baseType);
        for (var above = type.BaseType; above != null && above != typeof(object); above = above.BaseType)
        {
            if (OpenForm(above) == baseType)
                return true;
        }

        // Only the base type "object" is left, which the loop does not reach.
        return !type.IsGenericType && type.IsSubclassOf(baseType);
    }

    private static Type OpenForm(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
