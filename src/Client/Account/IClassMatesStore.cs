using System.Collections;
using System.Collections.Generic;
using Client.GameData.Common;

namespace Client.Account;

/// <summary>Provides the other children in the player's class.</summary>
public interface IClassMatesStore
{
    List<ClassMatesData.ClassMateData> ClassmatesData { get; }

    /// <summary>A routine that loads the classmates.</summary>
    IEnumerator Initialise();
}
