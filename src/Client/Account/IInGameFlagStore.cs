using System;
using System.Collections;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores an account's flags: small integers such as coins, settings and which tutorials have been seen.</summary>
public interface IInGameFlagStore
{
    /// <summary>Raised when the account has brought flags: when they load, and when somebody has earned coins or made other progress elsewhere.</summary>
    event Action? Updated;

    /// <summary>A routine that loads the flags. For a signed-in user, it then saves the current language settings among them.</summary>
    IEnumerator Initialise();

    bool GetFlag(InGameFlags key, bool defaultValue);

    int GetValue(InGameFlags key, int defaultValue);

    void Set(InGameFlags key, bool value);

    void Set(InGameFlags key, int value);

    /// <summary>Invokes a callback if the account's flags load only after the game has begun without them.</summary>
    void WhenLoadedLate(Action loaded)
    {
    }
}
