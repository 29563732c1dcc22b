using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Localisation;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores an account's flags on the backend. Each flag is posted shortly after its last change, so a burst of changes costs one request.</summary>
public sealed class InGameFlagStore : IInGameFlagStore
{
    private const string Url = "InGameFlags";
    private const int PostDelayMilliseconds = 3000;

    private static readonly RecordMerger<InGameFlag> Merger = new(static flag => flag.Key.ToString("D")) { Add = AddProgress };

    private readonly AccountRecords<InGameFlag> _records;
    private readonly Dictionary<InGameFlags, int> _flags = [];

    internal InGameFlagStore(Outbox outbox) => _records = new AccountRecords<InGameFlag>(outbox, Url, Merger, Loaded);

    /// <summary>Loads the flags, and then saves the current language settings among them.</summary>
    public IEnumerator Initialise()
    {
        foreach (var flag in _records.Unmerged)
            _flags[flag.Key] = flag.Value;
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

    /// <summary>Takes over the account's flags, and merges those that were set before they had loaded.</summary>
    private void Loaded(List<InGameFlag> flags)
    {
        var earlyFlags = _flags.ToArray();
        _flags.Clear();
        foreach (var flag in flags)
            _flags[flag.Key] = flag.Value;
        foreach (var (key, value) in earlyFlags)
            Update(key, Merge(key, value));
    }

    private int Merge(InGameFlags key, int earlyValue) => MergeProgress(key, GetValue(key, 0), earlyValue) ?? earlyValue;

    private static void AddProgress(InGameFlag stored, InGameFlag changed, InGameFlag? original) =>
        stored.Value = MergeProgress(stored.Key, stored.Value, changed.Value, original?.Value ?? 0) ?? stored.Value;

    /// <summary>Merges two values of a flag that records progress; null for other flags.</summary>
    /// <param name="key">The flag.</param>
    /// <param name="stored">The account's value.</param>
    /// <param name="changed">The value that the child has reached without the account's present one.</param>
    /// <param name="original">The value from which the child started.</param>
    private static int? MergeProgress(InGameFlags key, int stored, int changed, int original = 0) => key switch
    {
        InGameFlags.Coins => Math.Max(0, stored + changed - original),
        _ when OnlyGrows(key) => Math.Max(stored, changed),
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
