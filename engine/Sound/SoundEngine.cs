/*
 * Connects events, banks and playing instances to the mixer core, and advances them with each call
 * to Update. LoadBankMemory queues banks until Update finishes them, Add registers loaded events
 * by id, and AddPlaying collects the instances that Update looks after. Update prepares these,
 * lets the driver catch up, turns the core's reports into notifications, delivers them and then
 * drops the stopped instances. Release is final: IsValid never becomes true again, and the public
 * methods then return ERR_INVALID_HANDLE.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The engine's implementation of the sound system.</summary>
public sealed class SoundEngine : ISoundSystem
{
    /// <summary>
    /// Several loaded events can share an id, and GetEventById hands out the last of them. A list
    /// can be empty, because Remove leaves it in place, so lookups must also check its count.
    /// </summary>
    private readonly Dictionary<Guid, List<LoadedEvent>> _events = [];
    private readonly List<SoundBank> _loading = [];
    private readonly List<SoundInstance> _playing = [];
    private readonly SoundMixer _mixer;
    private readonly SoundDriver? _ownDriver;
    private List<SoundNotification> _notifications = [];
    /// <summary>
    /// Swapped with _notifications for each delivery, so that both lists are reused.
    /// </summary>
    private List<SoundNotification> _notificationsInDelivery = [];
    private SoundBus? _mainBus;

    /// <summary>Creates a sound system that uses the mixer of the running host.</summary>
    public SoundEngine() : this(SoundModule.Core, null)
    {
    }

    internal SoundEngine(SoundCore core, SoundDriver? driver)
    {
        Core = core;
        _ownDriver = driver;
        // Comes last, because the mixer receives this engine and may already use Core and Driver.
        _mixer = new SoundMixer(this);
    }

    public static Guid MainBusId { get; } = NameGuid.From("bus:/");

    public bool IsValid { get; private set; } = true;

    internal SoundCore Core { get; }

    /// <summary>
    /// Looked up at each use instead of in the constructor, because the first access to
    /// SoundModule.Driver creates the driver.
    /// </summary>
    internal SoundDriver Driver => _ownDriver ?? SoundModule.Driver;

    private SoundResult Status => IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    public SoundResult GetMixer(out ISoundMixer mixer)
    {
        mixer = _mixer;
        return Status;
    }

    public SoundResult Initialize(int maximumChannels, SoundSystemFlags flags)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        // The first use of the driver opens the audio device.
        Driver.CatchUp();
        return SoundResult.OK;
    }

    public SoundResult FlushCommands()
    {
        Core.Flush();
        return Status;
    }

    public SoundResult Update()
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        Core.Listeners.ActivatePositioned();
        FinishBanks();
        // Callbacks may start further instances, which are prepared in the next frame.
        for (int i = 0, count = _playing.Count; i < count; i++)
            _playing[i].Prepare();
        Driver.CatchUp();
        // Must follow CatchUp, so that what the core reports during it is delivered in this same
        // update.
        ReadReports();
        foreach (var instance in _playing)
            instance.ReadPosition();
        DeliverNotifications();
        RemoveStopped();
        return SoundResult.OK;
    }

    /// <summary>Does nothing, because the listeners in use are those that were positioned since the last update.</summary>
    public SoundResult SetNumListeners(int count) => Status;

    public SoundResult SetListenerAttributes(int listener, in SoundAttributes attributes)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        // The cast turns a negative index into a huge number, such as -1 into 4294967295, so one
        // comparison rejects both ends of the range.
        if ((uint)listener >= SoundListeners.SlotCount)
            return SoundResult.ERR_NOT_FOUND;
        if (!IsFinite(attributes.Position) || !IsFinite(attributes.Forward) || !IsFinite(attributes.Up))
            return SoundResult.ERR_BAD_DATA;
        Core.Listeners.Set(listener, attributes);
        return SoundResult.OK;
    }

    public SoundResult LoadBankMemory(byte[] bytes, out ISoundBank bank)
    {
        var loading = new SoundBank(this, bytes);
        // Set before the check, so that the caller gets a bank object even on failure; only a
        // valid engine queues it.
        bank = loading;
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        _loading.Add(loading);
        return SoundResult.OK;
    }

    /// <summary>Does nothing, because no caller has to wait for sounds to be decoded.</summary>
    public SoundResult FlushSampleLoading() => Status;

    public SoundResult GetEventById(Guid id, out ISoundEvent description)
    {
        var found = _events.TryGetValue(id, out var loaded) && loaded.Count > 0;
        // The description is never null: without a match it wraps null, and only the result tells
        // the caller.
        description = new SoundEvent(this, found ? loaded![^1] : null);
        return StatusOf(found);
    }

    public SoundResult GetBusById(Guid id, out ISoundBus bus)
    {
        // The one bus is created on the first request and returned for any id; the id decides only
        // the result.
        bus = _mainBus ??= new SoundBus(this);
        return StatusOf(found: id == MainBusId);
    }

    public SoundResult Release()
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        // StopSilently must not add to or remove from _playing, which would break this
        // enumeration.
        foreach (var instance in _playing)
            instance.StopSilently();
        _playing.Clear();
        _events.Clear();
        _notifications.Clear();
        // The host's mixer goes on, and also plays clips that belong to no event.
        Core.IsSuspended = false;
        Core.IsPaused = false;
        Core.IsMuted = false;
        IsValid = false;
        return SoundResult.OK;
    }

    internal static bool IsFinite(Vector3 value) => float.IsFinite(value.X) && float.IsFinite(value.Y) && float.IsFinite(value.Z);

    internal bool HasEvent(LoadedEvent loaded) => IsValid && _events.TryGetValue(loaded.Data.Id, out var sameEvents) && sameEvents.Count > 0;

    internal void Add(LoadedEvent loaded)
    {
        if (!_events.TryGetValue(loaded.Data.Id, out var sameEvents))
        {
            sameEvents = [];
            _events.Add(loaded.Data.Id, sameEvents);
        }

        sameEvents.Add(loaded);
    }

    internal void Remove(LoadedEvent loaded)
    {
        if (_events.TryGetValue(loaded.Data.Id, out var sameEvents))
            sameEvents.Remove(loaded);
    }

    internal void AddPlaying(SoundInstance instance) => _playing.Add(instance);

    /// <summary>Converts the mixer's reports to notifications, and marks the instances that have ended as stopped.</summary>
    internal void ReadReports()
    {
        // Notifications that were already waiting, such as those from AddStopped, keep their place
        // ahead of the new ones.
        var first = _notifications.Count;
        while (Core.TryTakeReport(out var report))
        {
            // The instance has moved on to another run since this report. Without the check, the
            // end of an earlier run would mark the current one as stopped.
            if (report.Run != report.Head.Owner!.Run)
                continue;
            // The mixer advances one playhead after another, so the reports must be sorted by time.
            var index = _notifications.Count;
            // Insertion from the back: with frames 100 and 300 present, a report for 200 steps
            // over 300 and lands between them. Equal frames keep the order in which they were
            // reported.
            while (index > first && _notifications[index - 1].Frame > report.Frame)
                index--;
            _notifications.Insert(index, new SoundNotification(report.Head.Owner, report.Frame, report.Marker));
            if (report.Marker == null)
                report.Head.Owner.MarkStopped();
        }
    }

    internal void AddStopped(SoundInstance instance) => _notifications.Add(new SoundNotification(instance, Frame: 0, Marker: null));

    private SoundResult StatusOf(bool found)
    {
        if (!IsValid)
            return SoundResult.ERR_INVALID_HANDLE;
        return found ? SoundResult.OK : SoundResult.ERR_NOT_FOUND;
    }

    private void FinishBanks()
    {
        for (var i = 0; i < _loading.Count; i++)
        {
            if (_loading[i].TryFinish(blocks: Driver.IsStepped))
                _loading.RemoveAt(i--);
        }
    }

    private void DeliverNotifications()
    {
        if (_notifications.Count == 0)
            return;
        // Notifications that are added by a callback are delivered in the next frame.
        (_notifications, _notificationsInDelivery) = (_notificationsInDelivery, _notifications);
        // Callbacks add to the other list after the swap, so this enumeration stays valid.
        foreach (var notification in _notificationsInDelivery)
            notification.Instance.Notify(notification);
        _notificationsInDelivery.Clear();
    }

    private void RemoveStopped()
    {
        var kept = 0;
        for (var i = 0; i < _playing.Count; i++)
        {
            // Moves the remaining instances forward in their order. If the second of three is
            // released, the third moves to index 1 and RemoveRange cuts off the last slot.
            if (!_playing[i].ReleaseIfStopped())
                _playing[kept++] = _playing[i];
        }

        _playing.RemoveRange(kept, _playing.Count - kept);
    }
}
