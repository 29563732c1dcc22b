using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The real implementation of the sound system.</summary>
public sealed class SoundEngine : ISoundSystem
{
    private readonly Dictionary<Guid, List<LoadedEvent>> _events = [];
    private readonly List<SoundBank> _loading = [];
    private readonly List<SoundInstance> _playing = [];
    private readonly SoundMixer _mixer;
    private readonly SoundDriver? _ownDrive;
    private List<SoundNotification> _happened = [];
    private List<SoundNotification> _telling = [];
    private SoundBus? _mainBus;

    /// <summary>Creates a system that plays through the running host's mixer.</summary>
    public SoundEngine() : this(SoundModule.Core, null)
    {
    }

    internal SoundEngine(SoundCore core, SoundDriver? drive)
    {
        Core = core;
        _ownDrive = drive;
        _mixer = new SoundMixer(this);
    }

    /// <summary>The GUID of the main bus.</summary>
    public static Guid MainBusId { get; } = NameGuid.From("bus:/");

    public bool IsValid { get; private set; } = true;

    /// <summary>Bytes of all loaded banks.</summary>
    public long Memory { get; internal set; }

    internal SoundCore Core { get; }

    internal SoundDriver Driver => _ownDrive ?? SoundModule.Driver;

    public SoundResult GetMixer(out ISoundMixer mixer)
    {
        mixer = _mixer;
        return Alive();
    }

    public SoundResult Initialize(int maximumChannels, SoundSystemFlags flags)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        if (_ownDrive == null && _mixer.Output == SoundOutput.NOSOUND)
            SoundModule.UseNoDevice();
        Driver.CatchUp();
        return SoundResult.OK;
    }

    public SoundResult FlushCommands()
    {
        Core.Flush();
        return Alive();
    }

    public SoundResult Update()
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        Core.Listeners.ActivatePositioned();
        FinishBanks();
        // Iterate by index up to the current count, because callbacks may start more instances.
        for (int i = 0, count = _playing.Count; i < count; i++)
            _playing[i].Prepare();
        Driver.CatchUp();
        ReadReports();
        foreach (var instance in _playing)
            instance.ReadPosition();
        TellWhatHappened();
        ForgetStopped();
        return SoundResult.OK;
    }

    public SoundResult SetNumListeners(int count) => Alive();

    public SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        if ((uint)listener >= SoundListeners.Slots)
            return SoundResult.ERR_NOT_FOUND;
        if (!IsNumber(attributes.Position) || !IsNumber(attributes.Forward) || !IsNumber(attributes.Up))
            return SoundResult.ERR_BAD_DATA;
        Core.Listeners.Set(listener, attributes);
        return SoundResult.OK;
    }

    public SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank)
    {
        var loading = new SoundBank(this, bytes);
        bank = loading;
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        _loading.Add(loading);
        return SoundResult.OK;
    }

    /// <summary>Samples are unpacked when an event that needs them starts.</summary>
    public SoundResult FlushSampleLoading() => Alive();

    public SoundResult GetEventById(Guid id, out ISoundEvent description)
    {
        var found = _events.TryGetValue(id, out var loaded) && loaded.Count > 0;
        description = new SoundEvent(this, found ? loaded![^1] : null);
        return !IsValid ? SoundResult.ERR_INVALID_HANDLE : found ? SoundResult.OK : SoundResult.ERR_NOT_FOUND;
    }

    public SoundResult GetBusById(Guid id, out ISoundBus bus)
    {
        bus = _mainBus ??= new SoundBus(this);
        return !IsValid ? SoundResult.ERR_INVALID_HANDLE : id == MainBusId ? SoundResult.OK : SoundResult.ERR_NOT_FOUND;
    }

    public SoundResult Release()
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        foreach (var instance in _playing.ToArray())
            instance.StopSilently();
        _playing.Clear();
        _events.Clear();
        _happened.Clear();
        Core.IsSuspended = Core.IsPaused = Core.IsMuted = false;
        IsValid = false;
        return SoundResult.OK;
    }

    internal static bool IsNumber(Vector3 value) => float.IsFinite(value.X) && float.IsFinite(value.Y) && float.IsFinite(value.Z);

    internal bool HasEvent(LoadedEvent loaded) => IsValid && _events.TryGetValue(loaded.Data.Id, out var all) && all.Count > 0;

    internal void Add(LoadedEvent loaded)
    {
        if (!_events.TryGetValue(loaded.Data.Id, out var all))
            _events.Add(loaded.Data.Id, all = []);
        all.Add(loaded);
    }

    internal void Remove(LoadedEvent loaded)
    {
        if (_events.TryGetValue(loaded.Data.Id, out var all))
            all.Remove(loaded);
    }

    internal void AddPlaying(SoundInstance instance)
    {
        if (!_playing.Contains(instance))
            _playing.Add(instance);
    }

    /// <summary>Collects the mixer's reports, so that later notifications are ordered after them.</summary>
    internal void ReadReports()
    {
        var first = _happened.Count;
        while (Core.TryTakeReport(out var report))
        {
            if (report.Run != report.Head.Owner!.Run)
                continue;
            // Playheads advance one after another: their reports are brought into the order of time here.
            var at = _happened.Count;
            while (at > first && _happened[at - 1].Frame > report.Frame)
                at--;
            _happened.Insert(at, new SoundNotification(report.Head.Owner, report.Frame, report.Marker, report.Milliseconds));
            if (report.Marker == null)
                report.Head.Owner.MarkStopped();
        }
    }

    internal void AddStopped(SoundInstance instance) => _happened.Add(new SoundNotification(instance, 0, null, 0));

    private SoundResult Alive() => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    private void FinishBanks()
    {
        for (var i = 0; i < _loading.Count; i++)
        {
            if (_loading[i].TryFinish(waits: Driver.IsStepped))
                _loading.RemoveAt(i--);
        }
    }

    private void TellWhatHappened()
    {
        if (_happened.Count == 0)
            return;
        // Notifications caused by callbacks are delivered in the next frame.
        (_happened, _telling) = (_telling, _happened);
        foreach (var notice in _telling)
            notice.Instance.Notify(notice);
        _telling.Clear();
    }

    private void ForgetStopped()
    {
        var kept = 0;
        for (var i = 0; i < _playing.Count; i++)
        {
            if (_playing[i].ReleaseIfStopped())
                _playing[kept++] = _playing[i];
        }

        _playing.RemoveRange(kept, _playing.Count - kept);
    }
}
