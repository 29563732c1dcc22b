using System.Collections;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>The small numbers that an account remembers: coins, settings, what the child has already been shown.</summary>
public interface IInGameFlagStore
{
    /// <summary>A routine that loads them.</summary>
    IEnumerator Initialise();

    bool GetFlag(InGameFlags key, bool defaultValue);

    int GetValue(InGameFlags key, int defaultValue);

    void Set(InGameFlags key, bool value);

    void Set(InGameFlags key, int value);

    /// <summary>Sends at once what still waits, before the program ends or the user signs out. It may take a moment.</summary>
    void Flush();
}
