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
/// A user that needs a bank before it is loaded creates its own instance. The instance that performs the load is registered
/// and tracks the users; the others only wait for it. Later users take the registered instance.
/// </remarks>
public sealed class FMODBank
{
    private static readonly Dictionary<string, FMODBank> LoadedBanks = [];
    private static readonly Dictionary<string, FMODBank> BanksLoadingMemory = [];

    /// <summary>The banks whose failure has been logged. Their events repeat the load for as long as they live.</summary>
    private static readonly HashSet<string> FailedBanks = [];

    private readonly object _bankKey;
    private readonly List<Scope?> _scopeRefs = [];
    private readonly HashSet<FMODEvent> _soundingEvents = [];

    /// <summary>The scope for which the bank is loaded. Forgotten afterwards, because the registered bank may outlive it.</summary>
    private Scope? _scope;

    private Coroutine? _loadRoutine;
    private Coroutine? _unloadRoutine;

    /// <param name="scope">The scope that needs the bank; null keeps it loaded permanently.</param>
    public FMODBank(object bankKey, Scope? scope)
    {
        _bankKey = bankKey;
        _scope = scope;
        Name = NameOf(bankKey);
    }

    public string Name { get; }

    public ISoundBank? Bank { get; private set; }

    public bool IsLoading => _loadRoutine != null;

    public bool IsUnloading => _unloadRoutine != null;

    public static bool IsBankLoaded(string name) => LoadedBanks.ContainsKey(name);

    public static FMODBank GetLoadedBank(string name) => LoadedBanks[name];

    /// <summary>Blocks until all requested sounds are in memory. Not used at present.</summary>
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

    public void AddEvent(FMODEvent fmodEvent) => _soundingEvents.Add(fmodEvent);

    public void RemoveEvent(FMODEvent fmodEvent) => _soundingEvents.Remove(fmodEvent);

    /// <summary>Keeps the bank loaded until the scope ends; null keeps it loaded permanently.</summary>
    public void AddScopeRef(Scope? scope)
    {
        _scopeRefs.Add(scope);
        if (scope == null)
            return;
        scope.Deleted += _ =>
        {
            RemoveScopeRef(scope);
            if (!AnyScopeRef())
                UnloadBank(scope);
        };
    }

    public void RemoveScopeRef(Scope? scope) => _scopeRefs.Remove(scope);

    public bool AnyScopeRef(Scope? scope) => _scopeRefs.Contains(scope);

    public bool AnyScopeRef() => _scopeRefs.Count > 0;

    /// <summary>Not used at present.</summary>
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
        var state = LoadMemory(file.Value);
        while (state == SoundLoadingState.LOADING)
        {
            yield return null;
            state = GetLoadingState();
        }

        if (state != SoundLoadingState.LOADED)
            yield break;
        AddScopeRef(_scope);
        _scope = null;
        LoadedBanks[Name] = this;
        if (loadSamples)
            Bank!.LoadSampleData();
    }

    private SoundLoadingState LoadMemory(TextAsset file)
    {
        ISoundBank? bank = null;
        var result = FMODController.Instance?.StudioSystem?.LoadBankMemory(file.Bytes, out bank) ?? SoundResult.ERR_INVALID_HANDLE;
        // The sound engine keeps the bytes for as long as it needs them.
        ContentPack.Release(file);
        Bank = bank;
        return result == SoundResult.OK ? SoundLoadingState.LOADING : Fail(result);
    }

    private SoundLoadingState GetLoadingState()
    {
        var result = Bank!.GetLoadingState(out var state);
        if (state is SoundLoadingState.LOADING or SoundLoadingState.LOADED)
            return state;
        return result == SoundResult.ERR_EVENT_ALREADY_LOADED ? SoundLoadingState.LOADED : Fail(result);
    }

    private SoundLoadingState Fail(SoundResult result)
    {
        if (FailedBanks.Add(Name))
            Log.Error(FMODController.FMODLogPrefix + "Failed to Load Bank Memory for bank {0} with error {1}", Name, result);
        return SoundLoadingState.ERROR;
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
        if (deletedTransient is not Scope)
            throw new InvalidOperationException("Deleted transient must be Scope type!");
        while (IsLoading)
            yield return null;
        while (_soundingEvents.Count > 0 && !AnyScopeRef())
            yield return null;
        // A scope that has arrived while the last sounds finished starts another unloading when it ends.
        if (AnyScopeRef() || LoadedBanks.GetValueOrDefault(Name) != this)
            yield break;

        if (Bank is { IsValid: true })
            Bank.Unload();
        LoadedBanks.Remove(Name);
    }
}
