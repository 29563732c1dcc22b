/*
 * Holds the flags as integers in a dictionary, and the bool overloads go through the int ones:
 * true is written as 1, and any value above 0 reads as true.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Keeps a guest's flags in memory, until the guest signs in or the program ends.</summary>
public sealed class InGameFlagMemoryStore : IInGameFlagStore
{
    private readonly Dictionary<InGameFlags, int> _flags = [];

    public event Action? Updated;

    public IEnumerator Initialise()
    {
        // Loads and clears nothing, so flags set earlier remain. Set does not raise this event.
        Updated?.Invoke();
        yield break;
    }

    public bool GetFlag(InGameFlags key, bool defaultValue) => GetValue(key, defaultValue ? 1 : 0) > 0;

    public int GetValue(InGameFlags key, int defaultValue) => _flags.GetValueOrDefault(key, defaultValue);

    public void Set(InGameFlags key, bool value) => Set(key, value ? 1 : 0);

    public void Set(InGameFlags key, int value) => _flags[key] = value;
}
