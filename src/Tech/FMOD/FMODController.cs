/*
 * Brings up the sound engine, keeps it updated every frame and offers the switches that mute or
 * pause it. A caller runs InitialiseAndLoad, which registers the single Instance, lets
 * AttemptInitialisation create the system (with silent output if need be) and then loads three
 * events that mute by playing. Only after that does IsInitialised open the mute methods. From then
 * on Step drives the engine, and pause messages stop the master bus and the mixer. Quitting or
 * deletion releases the system and sets StudioSystem to null, which other classes reach through
 * Instance and must expect.
 */
using System;
using System.Collections;
using Client.FMOD;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Java;
using Tech.Flow;
using Tech.FMOD.Plugins;
using Tech.General;

namespace Tech.FMOD;

/// <summary>Initialises, updates and mutes the program's audio.</summary>
/// <remarks>It is created before any event and therefore steps first, so that markers are reported in the frame in which they arrive.</remarks>
public sealed class FMODController : Service
{
    public const int LiveUpdatePort = 9264;
    public const string FMODLogPrefix = "#FMOD# [FMOD] ";

    private const int MaxRealChannels = 256;
    private const int MaxListeners = 8;

    /// <summary>
    /// The presence of a Java machine decides the platform: with one the Android plug-in is used,
    /// otherwise the standalone one.
    /// </summary>
    private static readonly IFMODPlugin Plugin = JavaMachine.Current != null ? new FMODAndroidPlugin() : new FMODStandalonePlugin();
    /// <summary>
    /// Static, so that it outlives the controller and InitialiseAndLoad can refuse to start a new
    /// one during shutdown.
    /// </summary>
    private static bool _isQuitting;

    private readonly bool _wantsLiveUpdate;
    /// <summary>
    /// Keeps the first failure of the engine's initialisation. It also marks that the silent
    /// fallback has been used, so a second failure throws instead of trying again.
    /// </summary>
    private SoundResult _initResult = SoundResult.OK;
    private ISoundMixer? _coreSystem;
    private ISoundBus? _mainBus;
    private FMODBank? _masterBankStrings;
    /// <summary>
    /// Muting works by playing: while one of these three events sounds, its mute is in force, and
    /// stopping it lifts the mute.
    /// </summary>
    private FMODEvent? _sfxMuteEvent;
    private FMODEvent? _musicMuteEvent;
    private FMODEvent? _muteAllImmediateEvent;

    private FMODController(
        object masterBankStringsKey, object sfxMuteEventsKey, object musicEventsKey, object muteAllImmediateEventKey,
        object programmerSoundEventKey, bool wantsLiveUpdate) : base("FMOD Controller")
    {
        MasterBankStringsKey = masterBankStringsKey;
        SfxMuteEventsKey = sfxMuteEventsKey;
        MusicEventsKey = musicEventsKey;
        MuteAllImmediateEventKey = muteAllImmediateEventKey;
        ProgrammerSoundEventKey = programmerSoundEventKey;
        _wantsLiveUpdate = wantsLiveUpdate;
        if (EngineMessagesProxy.Instance is { } messages)
        {
            messages.ApplicationPausing += ApplicationPausing;
            messages.ApplicationQuitting += ApplicationQuitting;
        }

        Deleted += _ => DeleteController();
    }

    public static FMODController? Instance { get; private set; }

    /// <summary>Called when the controller has been initialised. Handlers are not removed afterwards.</summary>
    public static Action? OnInitialised { get; set; }

    /// <summary>
    /// Set when the mute events have loaded, and not reset by DeleteController. Code that needs a
    /// live system must therefore check StudioSystem as well, as ApplicationPausing does.
    /// </summary>
    public static bool IsInitialised { get; private set; }

    public bool IsSfxMuted { get; private set; }

    public bool IsMusicMuted { get; private set; }

    public ISoundMixer? CoreSystem => _coreSystem;

    /// <summary>
    /// Null before the first attempt and after a release. FMODBank reads it through Instance and
    /// reports an invalid handle when it is null.
    /// </summary>
    public ISoundSystem? StudioSystem { get; private set; }

    public bool[] ActiveListeners { get; } = new bool[MaxListeners];

    public object ProgrammerSoundEventKey { get; }

    public object MasterBankStringsKey { get; }

    public object SfxMuteEventsKey { get; }

    public object MusicEventsKey { get; }

    public object MuteAllImmediateEventKey { get; }

    /// <summary>Initialises the audio system, once per process.</summary>
    /// <param name="wantsLiveUpdate">Whether authoring tools may connect to the running program. The sound engine does not support this at present.</param>
    public static IEnumerator InitialiseAndLoad(
        object masterBankStringsKey, object sfxMuteEventsKey, object musicMuteEventsKey, object muteAllImmediateEventKey,
        object programmerSoundEventKey, bool wantsLiveUpdate = false)
    {
        // As this is an iterator, this check and the next run when the routine takes its first
        // step, not when the method is called.
        if (_isQuitting)
            throw new InvalidOperationException("FMOD Studio attempted access by script to FMOD Controller while application is quitting!");
        Assert.True(Instance == null, "Attempting to initialise FMOD Controller when it has already been initialised!");
        // Instance must be set before Initialise runs, because the banks loaded there find the
        // sound system through it.
        Instance = new FMODController(
            masterBankStringsKey, sfxMuteEventsKey, musicMuteEventsKey, muteAllImmediateEventKey, programmerSoundEventKey, wantsLiveUpdate);
        yield return Instance.Initialise();
        // Reached when the real output failed but the silent one works. The exception only informs
        // the caller: by now the controller is initialised, stays registered and has called
        // OnInitialised. The pattern also copes with a controller that was deleted during the
        // load.
        if (Instance is { _initResult: not SoundResult.OK and var result })
            throw new SystemNotInitializedException(result, "Output forced to NO SOUND mode");
    }

    public IEnumerator Initialise()
    {
        FMODUtils.EnforceLibraryOrder();
        // Must precede the creation of the system: on Android this passes the activity to the
        // sound engine.
        Plugin.PreInitialise();
        var settings = Plugin.GetSettings();
        var flags = SoundSystemFlags.DEFERRED_CALLBACKS | (_wantsLiveUpdate ? SoundSystemFlags.LIVEUPDATE : 0);
        // Computed once and shared by all attempts. A platform that asks for 512 real channels
        // gets 256 here; one that asks for 64 keeps 64.
        var start = new SoundStart(
            Math.Min(settings.GetNumRealChannels(), MaxRealChannels), settings.GetNumVirtualChannels(), settings.GetSampleRate(),
            settings.GetSpeakerMode(), CreateAdvancedSettings(settings.GetNumRealChannels()));
        var isLiveUpdateRunning = AttemptInitialisation(SoundOutput.AUTODETECT, start, flags);
        if (isLiveUpdateRunning)
        {
            Plugin.Initialise();
            // The authoring tools show events by their names, which only this bank contains.
            _masterBankStrings = new FMODBank(MasterBankStringsKey, null);
            yield return _masterBankStrings.LoadBank(loadSamples: false);
        }

        // The mixer is not null here, since AttemptInitialisation either sets it or throws.
        _coreSystem!.SetMeteringEnabled(input: false, output: true);
        _sfxMuteEvent = new FMODEvent(SfxMuteEventsKey, null);
        yield return _sfxMuteEvent.Loading;
        _musicMuteEvent = new FMODEvent(MusicEventsKey, null);
        yield return _musicMuteEvent.Loading;
        _muteAllImmediateEvent = new FMODEvent(MuteAllImmediateEventKey, null);
        yield return _muteAllImmediateEvent.Loading;
        // Set before the handlers run, so that they can already use the mute methods, which do
        // nothing until then.
        IsInitialised = true;
        OnInitialised?.Invoke();
    }

    public void SetSfxMute(bool mute)
    {
        if (!IsInitialised)
            return;
        SetMuteEvent(_sfxMuteEvent!, mute);
        IsSfxMuted = mute;
    }

    public void SetMusicMute(bool mute)
    {
        if (!IsInitialised)
            return;
        SetMuteEvent(_musicMuteEvent!, mute);
        IsMusicMuted = mute;
    }

    /// <summary>Mutes everything within 10 ms, so that the microphone does not pick up the game.</summary>
    public void SetMuteAllImmediate(bool mute)
    {
        if (!IsInitialised)
            return;
        // Unlike the sound effect and music mutes, this one is not recorded in a property.
        SetMuteEvent(_muteAllImmediateEvent!, mute);
    }

    public void SetAllAudioMuted(bool mute, bool doMuteImmediate = false)
    {
        // The immediate mute is separate from the other two and must be lifted the same way. After
        // a call with (true, true), a call with (false) stops only the sound effect and music
        // mutes, and the immediate one stays in force.
        if (doMuteImmediate)
        {
            SetMuteAllImmediate(mute);
            return;
        }

        SetSfxMute(mute);
        SetMusicMute(mute);
    }

    /// <param name="specificScope">The scope whose sounds to mute; null for all.</param>
    public void SetAllAudioMute(bool mute, Scope? specificScope = null, bool doMuteImmediate = false)
    {
        // With a scope given, doMuteImmediate has no effect.
        if (specificScope != null)
            SetAllEventsInScopeMuted(mute, specificScope);
        else
            SetAllAudioMuted(mute, doMuteImmediate);
    }

    /// <summary>Not used at present.</summary>
    public void SetAllEventsInScopeMuted(bool mute, Scope scope)
    {
        // Reaches only the events that depend on the scope at the moment of the call.
        foreach (var dependant in scope.GetDependantsRecursive())
        {
            if (dependant is FMODEvent fmodEvent)
                fmodEvent.Mute = mute;
        }
    }

    /// <summary>Not used at present.</summary>
    public void MuteAllEvents(bool muted)
    {
        if (IsInitialised)
            GetBus().SetMute(muted);
    }

    public void PauseAllEvents(bool paused) => GetBus().SetPaused(paused);

    public void SetFMODSuspended(bool suspend)
    {
        if (suspend)
            _coreSystem!.MixerSuspend();
        else
            _coreSystem!.MixerResume();
    }

    /// <summary>Returns the master bus.</summary>
    public ISoundBus GetBus()
    {
        // The bus is cached for as long as its handle is valid, and looked up again afterwards.
        if (_mainBus is { IsValid: true })
            return _mainBus;
        ISoundBus? bus = null;
        // Without a sound system the call is skipped and the result becomes an invalid handle, so
        // the method throws rather than returning null.
        var result = StudioSystem?.GetBusById(FMODSoundBanks.MainBusGUID, out bus) ?? SoundResult.ERR_INVALID_HANDLE;
        if (result != SoundResult.OK)
            throw new BusNotFoundException($"Failed to find bus with Guid: {FMODSoundBanks.MainBusGUID}, Result = {result}");
        _mainBus = bus!;
        return _mainBus;
    }

    /// <returns>The listener's slot, or -1 if all are taken.</returns>
    public int RegisterListener()
    {
        // Takes the lowest free slot, so slots are reused: if 0, 1 and 2 are taken and 1 is given
        // back, the next listener gets 1.
        var slot = Array.IndexOf(ActiveListeners, false);
        if (slot >= 0)
            ActiveListeners[slot] = true;
        return slot;
    }

    public void DeregisterListener(int listenerID)
    {
        Assert.True(listenerID < ActiveListeners.Length, "You are attempting to deregister an illegal listener ID ({0}).", listenerID);
        // A listener that got -1 from RegisterListener may pass it back here without harm.
        if (listenerID >= 0)
            ActiveListeners[listenerID] = false;
    }

    public void SetListenerLocation(FMODListener listener) =>
        StudioSystem?.SetListenerAttributes(listener.ListenerID, FMODUtils.To3DAttributes(listener.SceneObject.Transform));

    public void ApplicationPausing(bool pauseStatus)
    {
        // Messages can arrive before loading ends or after the release. Without a valid system,
        // GetBus would throw.
        if (!IsInitialised || StudioSystem is not { IsValid: true })
            return;
        PauseAllEvents(pauseStatus);
        SetFMODSuspended(pauseStatus);
    }

    public void ApplicationQuitting()
    {
        // The controller's deletion may call this again. That has no further effect, because the
        // system is already null by then.
        DeleteController();
        _isQuitting = true;
    }

    /// <summary>Releases the sound system, and with it all sounds. Also called when the controller is deleted.</summary>
    public void DeleteController()
    {
        ReleaseSystem();
        // Clears the registration only if it is this controller's own.
        if (Instance == this)
            Instance = null;
    }

    protected override void Step()
    {
        base.Step();
        if (StudioSystem is not { IsValid: true } system)
            return;
        // The engine is updated before the listeners are counted, so a changed count is passed on
        // after this frame's update.
        system.Update();
        var listeners = 0;
        foreach (var isActive in ActiveListeners)
            listeners += isActive ? 1 : 0;
        // With no active listener the engine keeps the last count it was given.
        if (listeners > 0)
            system.SetNumListeners(listeners);
    }

    private static void SetMuteEvent(FMODEvent muteEvent, bool mute)
    {
        // Checking IsPlaying makes repeated calls harmless: muting twice starts the event once, so
        // a single unmute ends it.
        if (mute && !muteEvent.IsPlaying)
            muteEvent.Play();
        else if (!mute && muteEvent.IsPlaying)
            muteEvent.StopEvent();
    }

    private SoundAdvancedSettings CreateAdvancedSettings(int realChannels)
    {
        // The cast keeps the low 32 bits of the tick count, so the seed varies with the time of
        // the start.
        var settings = new SoundAdvancedSettings { RandomSeed = (uint)Clock.Now.Ticks };
        Plugin.SetAdvancedSettings(settings, realChannels);
        // Comes after the plug-in's changes, so this port wins over any the plug-in may have set.
        if (_wantsLiveUpdate)
            settings.ProfilePort = LiveUpdatePort;
        return settings;
    }

    /// <summary>Initialises the sound engine, falling back to silent output if there is no usable device.</summary>
    /// <returns>Whether live update is running.</returns>
    private bool AttemptInitialisation(SoundOutput output, SoundStart start, SoundSystemFlags flags)
    {
        CheckInitResult(SoundSystem.Create(out var system), "FMOD.Studio.System.create");
        StudioSystem = system;
        CheckInitResult(system.GetMixer(out var core), "FMOD.Studio.System.getCoreSystem");
        _coreSystem = core;
        CheckInitResult(core.SetOutput(output), "FMOD.System.setOutput");
        CheckInitResult(core.SetSoftwareChannels(start.RealChannels), "FMOD.System.setSoftwareChannels");
        CheckInitResult(core.SetSoftwareFormat(start.SampleRate, start.Speakers, 0), "FMOD.System.setSoftwareFormat");
        CheckInitResult(core.SetAdvancedSettings(start.Settings), "FMOD.System.setAdvancedSettings");

        // On the first failure the system is released and the whole sequence repeated with silent
        // output. If that fails too, _initResult is already set, so the check below throws.
        var result = system.Initialize(start.VirtualChannels, flags);
        if (result != SoundResult.OK && _initResult == SoundResult.OK)
        {
            _initResult = result;
            EngineLog.Error($"FMOD Studio: Studio::System::initialize returned {result}, defaulting to no-sound mode.");
            ReleaseSystem();
            return AttemptInitialisation(SoundOutput.NOSOUND, start, flags);
        }

        CheckInitResult(result, "Studio::System::initialize");
        if (!flags.HasFlag(SoundSystemFlags.LIVEUPDATE))
            return false;
        // A port that is already in use shows up in the result of the update, so the pending
        // commands are flushed and one update is run at once.
        system.FlushCommands();
        if (system.Update() != SoundResult.ERR_NET_SOCKET_ERROR)
            return true;
        EngineLog.Warning("FMOD Studio: Cannot open network port for Live Update (in-use), restarting with Live Update disabled.");
        CheckInitResult(system.Release(), "FMOD.Studio.System.Release");
        // The released system cannot be reused, so a new one is built with the same output but
        // without the live update flag. This call replaces StudioSystem and _coreSystem, and
        // cannot return here a second time because the flag is gone.
        AttemptInitialisation(output, start, flags & ~SoundSystemFlags.LIVEUPDATE);
        return false;
    }

    private void CheckInitResult(SoundResult result, string cause)
    {
        if (result == SoundResult.OK)
            return;
        // Releases first, so that no half-configured system remains in StudioSystem when the
        // exception leaves.
        ReleaseSystem();
        throw new SystemNotInitializedException(result, cause);
    }

    private void ReleaseSystem()
    {
        if (StudioSystem is { IsValid: true })
            StudioSystem.Release();
        // Makes a repeated release do nothing. _coreSystem keeps its old reference, so callers
        // should judge by StudioSystem whether the engine is alive.
        StudioSystem = null;
    }

    private readonly record struct SoundStart(
        int RealChannels, int VirtualChannels, int SampleRate, SoundSpeakerMode Speakers, SoundAdvancedSettings Settings);
}
