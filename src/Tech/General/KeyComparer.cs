using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Compares the keys of a table that mixes members of several enumerations. Texts can be keys too.</summary>
/// <remarks>Members of different enumerations have the same default hash when their values are equal, which makes a mixed table very slow.</remarks>
public sealed class KeyComparer : IEqualityComparer<object>
{
    public static readonly KeyComparer Instance = new();

    private KeyComparer()
    {
    }

    public new bool Equals(object? x, object? y) => object.Equals(x, y);

    public int GetHashCode(object obj) => HashCode.Combine(obj.GetType(), obj);
}
