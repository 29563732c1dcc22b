using System;
using System.Collections;

namespace Tech.Flow;

/// <summary>A routine that only waits: it ends once its condition holds.</summary>
public sealed class WaitUntil(Func<bool> condition) : IEnumerator
{
    public object? Current => null;

    public bool MoveNext() => !condition();

    public void Reset()
    {
    }
}
