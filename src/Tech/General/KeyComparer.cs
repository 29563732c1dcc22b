using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Compares keys that are members of many enumerations, or texts, in one table.</summary>
/// <remarks>Members of different enumerations hash alike when their numbers are equal, so a table without this crawls.</remarks>
public sealed class KeyComparer : IEqualityComparer<object>
{
    public static readonly KeyComparer Instance = new();

    private KeyComparer()
    {
    }

    public new bool Equals(object? x, object? y) => object.Equals(x, y);

    public int GetHashCode(object obj) => HashCode.Combine(obj.GetType(), obj);
}
