using System;
using System.Collections.Generic;
using System.Linq;

namespace Tech.General;

/// <summary>Converts between enumeration members and their names in data.</summary>
public static class EnumUtil
{
    /// <summary>Finds a member by its name. A number gives its value, even if no member has it.</summary>
    /// <param name="type">The enumeration.</param>
    /// <param name="name">The name, as found in data.</param>
    /// <param name="val">The member. If there is none, it is null, or in the generic overload the enumeration's zero value.</param>
    /// <param name="markAsNeeded">Whether to record the name in <see cref="NeededAssets"/>, whether or not it is found.</param>
    /// <param name="ignoreCase">Whether to ignore letter case.</param>
    /// <param name="useLocation">The caller's location, for that record.</param>
    public static bool TryParse(
        Type type, string name, out object? val, bool markAsNeeded = true, bool ignoreCase = true, string? useLocation = null)
    {
        val = null;
        if (name == null || !type.IsEnum)
            return false;
        if (markAsNeeded)
            NeededAssets.Add(type, name, useLocation);
        return EnumNames.Of(type).TryParse(name, ignoreCase, out val);
    }

    /// <inheritdoc cref="TryParse(Type, string, out object?, bool, bool, string?)"/>
    public static bool TryParse<T>(
        string name, out T val, bool markAsNeeded = true, bool ignoreCase = true, string? useLocation = null)
        where T : struct, Enum
    {
        var isFound = TryParse(typeof(T), name, out var member, markAsNeeded, ignoreCase, useLocation);
        val = isFound ? (T)member! : default;
        return isFound;
    }

    /// <summary>Returns all members in ascending order of their values.</summary>
    public static List<T> GetEnumVals<T>() where T : struct, Enum => EnumNames.Of(typeof(T)).Values.Cast<T>().ToList();

    /// <summary>Converts a member to the one of the same name in another enumeration.</summary>
    public static T2 Convert<T2>(Enum val1) where T2 : struct, Enum => Enum.Parse<T2>(val1.ToString());

    /// <summary>Whether a value contains all bits of another one; false for null. Not used at present.</summary>
    public static bool HasFlag(Enum? variable, Enum? value)
    {
        if (variable == null)
            return false;
        ArgumentNullException.ThrowIfNull(value);
        var bits = Bits(value);
        return (Bits(variable) & bits) == bits;
    }

    private static ulong Bits(Enum value) => value.GetTypeCode() == TypeCode.UInt64
        ? System.Convert.ToUInt64(value)
        : unchecked((ulong)System.Convert.ToInt64(value));
}
