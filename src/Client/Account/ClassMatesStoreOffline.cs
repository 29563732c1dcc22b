/*
 * Provides the same coroutine without a request: it swaps in a new empty list and ends in its
 * first step.
 */
using System.Collections;
using System.Collections.Generic;
using Client.GameData.Common;

namespace Client.Account;

/// <summary>The empty classmate list of a guest.</summary>
public sealed class ClassMatesStoreOffline : IClassMatesStore
{
    public List<ClassMatesData.ClassMateData> ClassmatesData { get; private set; } = [];

    public IEnumerator Initialise()
    {
        ClassmatesData = [];
        yield break;
    }
}
