using System;
using System.Collections;
using System.Collections.Generic;
using Client.Localisation;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores an account's flags on the backend. Each flag is posted shortly after its last change, so a burst of changes costs one request.</summary>
public sealed class InGameFlagStore : IInGameFlagStore
{
    private const string Url = "InGameFlags";
    private const int PostDelayMilliseconds = 3000;

    private static readonly RecordMerger<InGameFlag> Merger = new(static flag => flag.Key.ToString("D"))
    {
        Chosen = nameof(InGameFlag.Value),
        Progress = nameof(InGameFlag.Value),
        AddProgress = AddProgress,
    };

    private readonly AccountRecords<InGameFlag> _records;
    private readonly Dictionary<InGameFlags, int> _flags = [];

    internal InGameFlagStore(Outbox outbox) => _records = new AccountRecords<InGameFlag>(outbox, Url, Merger, TakeOver);

    public event Action? Updated;

    /// <summary>Loads the flags, and then saves the current language settings among them.</summary>
    public IEnumerator Initialise()
    {
        TakeOver(_records.Unsent);
        yield return _records.Begin();
        SaveLanguageSettings();
    }

    public void WhenLoadedLate(Action loaded) => _records.WhenLoadedLate(loaded);

    public bool GetFlag(InGameFlags key, bool defaultValue) => GetValue(key, defaultValue ? 1 : 0) > 0;

    public int GetValue(InGameFlags key, int defaultValue) => _flags.GetValueOrDefault(key, defaultValue);

    public void Set(InGameFlags key, bool value) => Set(key, value ? 1 : 0);

    public void Set(InGameFlags key, int value)
    {
        _flags[key] = value;
        _records.Save(new InGameFlag { Key = key, Value = value }, PostDelayMilliseconds);
    }

    private static int? AddProgress(InGameFlag flag, int stored, int changed, int original) => flag.Key switch
    {
        InGameFlags.Coins => Math.Max(0, stored + changed - original),
        _ when OnlyGrows(flag.Key) => Math.Max(stored, changed),
        _ => null,
    };

    /// <summary>Whether a flag counts or marks what the child has done, so that a smaller value can't be right.</summary>
    /// <remarks>Apart from the first one, these are two blocks of numbers: the tutorials, and the rewards for activities and levels.</remarks>
    private static bool OnlyGrows(InGameFlags key) => !SaysThatAGameIsDifficult(key) && key
        is InGameFlags.EndGameCoins
        or (>= InGameFlags.WorldTutorial_DidTapToWalk and < InGameFlags._falseEffortCount)
        or (>= InGameFlags.GrowthMindset_HitCount and <= InGameFlags.DidRewardHatForUnit60);

    /// <summary>Whether a flag says that the child finds a game difficult, which ends when the tutor has helped.</summary>
    private static bool SaysThatAGameIsDifficult(InGameFlags key) => key.ToString().Contains("Struggling");

    /// <summary>Takes over flags that the account has brought.</summary>
    private void TakeOver(List<InGameFlag> flags)
    {
        foreach (var flag in flags)
            _flags[flag.Key] = flag.Value;
        Updated?.Invoke();
    }

    /// <summary>Saves the current language settings to the account.</summary>
    private void SaveLanguageSettings()
    {
        Update(InGameFlags.UiLanguage, (int)LocalisationManager.Language);
        Update(InGameFlags.CurriculumLanguage, (int)LocalisationManager.TeachingCulture);
    }

    /// <summary>Sets a flag, unless it already has the value.</summary>
    private void Update(InGameFlags key, int value)
    {
        if (!_flags.TryGetValue(key, out var stored) || stored != value)
            Set(key, value);
    }
}
