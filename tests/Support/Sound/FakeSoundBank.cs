/*
 * Simulates a sound bank that loads with a delay counted in system updates, not in real time. Its
 * methods pass through the system's Record, so a test can script their results.
 */
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Tests.Support;

/// <summary>A bank of <see cref="FakeSoundSystem"/>.</summary>
public sealed class FakeSoundBank(FakeSoundSystem sound) : ISoundBank
{
    private const int UpdatesToLoad = 1;

    /// <summary>
    /// A bank created when Updates is 4 reports LOADING until the count reaches 5, then whatever
    /// BankState holds at that moment.
    /// </summary>
    private readonly int _loadedAt = sound.Updates + UpdatesToLoad;

    public bool IsValid { get; private set; } = true;

    public SoundResult GetLoadingState(out SoundLoadingState state)
    {
        state = sound.Updates >= _loadedAt ? sound.BankState : SoundLoadingState.LOADING;
        return sound.Record("Bank.GetLoadingState");
    }

    public SoundResult LoadSampleData() => sound.Record("Bank.LoadSampleData");

    public SoundResult Unload()
    {
        IsValid = false;
        return sound.Record("Bank.Unload");
    }

    public SoundResult GetEventList(out IReadOnlyList<SoundEventInfo> events)
    {
        events = sound.Events.Values.Select(static known => known.Info).ToArray();
        return sound.Record("Bank.GetEventList");
    }
}
