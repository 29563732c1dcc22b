using System;
using System.Collections;

namespace Tech.Flow;

/// <summary>A routine that waits until its condition becomes true.</summary>
public sealed class WaitUntil(Func<bool> condition) : IEnumerator
{
    public object? Current => null;

    public bool MoveNext() => !condition();

    public void Reset()
    {
    }
}
