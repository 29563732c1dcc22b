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

    private readonly Outbox _outbox;
    private readonly FirstLoad<List<InGameFlag>> _load;
    private readonly Dictionary<InGameFlags, int> _flags = [];

    internal InGameFlagStore(Outbox outbox)
    {
        _outbox = outbox;
        _load = new FirstLoad<List<InGameFlag>>(outbox, () => outbox.GetList<InGameFlag>(Url), Loaded);
    }

    public IEnumerator Initialise()
    {
        yield return _load.Begin();
        SaveLanguageSettings();
    }

    public bool GetFlag(InGameFlags key, bool defaultValue) => GetValue(key, defaultValue ? 1 : 0) > 0;

    public int GetValue(InGameFlags key, int defaultValue) => _flags.GetValueOrDefault(key, defaultValue);

    public void Set(InGameFlags key, bool value) => Set(key, value ? 1 : 0);

    public void Set(InGameFlags key, int value)
    {
        _flags[key] = value;
        if (_load.IsDone)
            _outbox.Post<object>(Url, new InGameFlag { Key = key, Value = value }, key.ToString("D"), PostDelayMilliseconds);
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

    private int Merge(InGameFlags key, int earlyValue) => key switch
    {
        InGameFlags.Coins => GetValue(key, 0) + earlyValue,
        // Seen tutorials, counters and rewards are never rolled back.
        >= InGameFlags.WorldTutorial_DidTapToWalk and <= InGameFlags.DidRewardHatForUnit60 => Math.Max(GetValue(key, earlyValue), earlyValue),
        _ => earlyValue,
    };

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
