using System.Collections;
using System.Collections.Generic;
using Client.GameData.Common;

namespace Client.Account;

/// <summary>A guest is in no class.</summary>
public sealed class ClassMatesStoreOffline : IClassMatesStore
{
    public List<ClassMatesData.ClassMateData> ClassmatesData { get; private set; } = [];

    public IEnumerator Initialise()
    {
        ClassmatesData = [];
        yield break;
    }
}
