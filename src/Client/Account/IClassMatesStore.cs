using System.Collections;
using System.Collections.Generic;
using Client.GameData.Common;

namespace Client.Account;

/// <summary>The children in the same class.</summary>
public interface IClassMatesStore
{
    List<ClassMatesData.ClassMateData> ClassmatesData { get; }

    /// <summary>A routine that loads them.</summary>
    IEnumerator Initialise();
}
