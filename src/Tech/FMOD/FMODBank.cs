using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Tech.FMOD;

/// <summary>Loads a bank of sound events, and unloads it when no scope uses it any more.</summary>
/// <remarks>
/// Each user of a bank creates its own instance. The instance that performed the load is registered
/// and tracks the users; the others only wait for it.
/// </remarks>
public sealed class FMODBank
{
    private static readonly Dictionary<string, FMODBank> LoadedBanks = [];
    private static readonly Dictionary<string, FMODBank> BanksLoadingMemory = [];

    private readonly object _bankKey;
    private readonly List<Scope?> _scopeRefs = [];
    private readonly List<FMODEvent> _soundingEvents = [];
    private Scope? _scope;
    private Coroutine? _loadRoutine;
    private Coroutine? _unloadRoutine;
    private bool _isLoaded;

    /// <param name="scope">The scope that needs the bank; null keeps it loaded permanently.</param>
    public FMODBank(object bankKey, Scope? scope)
    {
        _bankKey = bankKey;
        Name = NameOf(bankKey);
        Watch(scope);
    }

    public string Name { get; }

    public ISoundBank? Bank { get; private set; }

    public bool IsLoading => _loadRoutine != null;

    public bool IsUnloading => _unloadRoutine != null;

    private bool IsInUse => _soundingEvents.Count > 0 || _scopeRefs.Exists(scope => scope is not { IsDeleted: true });

    public static bool IsBankLoaded(string name) => LoadedBanks.TryGetValue(name, out var bank) && bank._isLoaded;

    public static FMODBank GetLoadedBank(string name) => LoadedBanks[name];

    /// <summary>Blocks until all sounds asked for are in memory.</summary>
    public static void WaitForAllLoads() => FMODController.Instance?.StudioSystem?.FlushSampleLoading();

    public Coroutine LoadBank(bool loadSamples)
    {
        var routine = new Coroutine(() => LoadBankAsync(loadSamples), "Bank Loader");
        _loadRoutine = routine;
        routine.Deleted += _ => EndLoading();
        return routine;
    }

    public void UnloadBank(Transient deletedTransient)
    {
        if (IsUnloading)
            return;
        _unloadRoutine = new Coroutine(() => UnloadBankAsync(deletedTransient), "Bank Unloader");
        _unloadRoutine.Deleted += _ => _unloadRoutine = null;
    }

    public void AddEvent(FMODEvent fmodEvent)
    {
        if (!_soundingEvents.Contains(fmodEvent))
            _soundingEvents.Add(fmodEvent);
    }

    public void RemoveEvent(FMODEvent fmodEvent) => _soundingEvents.Remove(fmodEvent);

    /// <summary>Adds a scope that uses the bank; null keeps it loaded permanently.</summary>
    public void AddScopeRef(Scope? scope)
    {
        _scopeRefs.Add(scope);

        // A permanent bank would otherwise retain a scope, and all the assets that it loaded, until the next one comes.
        if (scope != null)
            scope.Deleted += _ => RemoveScopeRef(scope);
    }

    public void RemoveScopeRef(Scope? scope) => _scopeRefs.Remove(scope);

    public bool AnyScopeRef(Scope? scope) => _scopeRefs.Contains(scope);

    public bool AnyScopeRef() => _scopeRefs.Count > 0;

    public Scope? FirstNotNullScopeRef() => _scopeRefs.Find(scope => scope != null);

    internal static string NameOf(object bankKey) => AssetHelper.SanitizeMemberName(bankKey.ToString());

    private IEnumerator LoadBankAsync(bool loadSamples)
    {
        while (IsUnloading || BanksLoadingMemory.ContainsKey(Name))
            yield return null;
        if (LoadedBanks.TryGetValue(Name, out var registered))
        {
            registered.AddScopeRef(_scope);
            if (loadSamples)
                registered.Bank!.LoadSampleData();
            Bank = registered.Bank;
            yield break;
        }

        var file = Asset.LoadAsync<TextAsset>(_bankKey, _scope);
        BanksLoadingMemory[Name] = this;
        yield return file;
        if (!LoadMemory(file.Value))
            yield break;
        SoundLoadingState state;
        SoundResult result;
        do
        {
            yield return null;
            result = Bank!.GetLoadingState(out state);
        }
        while (state == SoundLoadingState.LOADING);
        if (state != SoundLoadingState.LOADED && result != SoundResult.ERR_EVENT_ALREADY_LOADED)
            throw new InvalidOperationException($"Failed to load bank memory for bank {Name} with error {result}");

        AddScopeRef(_scope);
        LoadedBanks[Name] = this;
        if (loadSamples)
            Bank!.LoadSampleData();
        _isLoaded = true;
    }

    private bool LoadMemory(TextAsset file)
    {
        ISoundBank? bank = null;
        var result = FMODController.Instance?.StudioSystem?.LoadBankMemory(file.Bytes, out bank) ?? SoundResult.ERR_INVALID_HANDLE;
        Bank = bank;
        if (result == SoundResult.OK)
            return true;
        Log.Error("#FMOD# [FMOD] Failed to Load Bank Memory for bank {0} with error {1}", Name, result);
        return false;
    }

    // Releases the next load in the queue, however this one ended.
    private void EndLoading()
    {
        _loadRoutine = null;
        if (BanksLoadingMemory.GetValueOrDefault(Name) == this)
            BanksLoadingMemory.Remove(Name);
    }

    private IEnumerator UnloadBankAsync(Transient deletedTransient)
    {
        while (IsLoading)
            yield return null;
        if (deletedTransient is not Scope)
            throw new InvalidOperationException("Deleted transient must be Scope type!");
        if (!LoadedBanks.TryGetValue(Name, out var registered))
            yield break;
        registered._scopeRefs.RemoveAll(reference => reference is { IsDeleted: true });
        if (registered != this)
        {
            registered.UnloadBank(deletedTransient);
            yield break;
        }

        // A new user may arrive while the last sounds finish, so check again after every wait.
        while (IsInUse)
        {
            if (_scopeRefs.Contains(null))
                yield break;
            var living = _scopeRefs.Find(reference => !reference!.IsDeleted);
            if (living != null)
            {
                Watch(living);
                yield break;
            }

            yield return null;
        }

        if (Bank is { IsValid: true })
            Bank.Unload();
        LoadedBanks.Remove(Name);
        _isLoaded = false;
    }

    private void Watch(Scope? scope)
    {
        _scope = scope;
        if (scope != null)
            scope.Deleted += UnloadBank;
    }
}
