using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.FMOD;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Tech.FMOD;

/// <summary>One playable sound event, which loads its bank, plays, and reports its markers and its end.</summary>
/// <remarks>
/// If the bank is already loaded, the event can finish loading, and even start playing, before its constructor returns.
/// Callbacks must therefore use their argument, not the field that the event will be stored in.
/// </remarks>
public sealed partial class FMODEvent : Service
{
    /// <summary>The beginning of the names of all marker keys.</summary>
    internal const string MarkerPrefix = "Marker_";

    /// <summary>The wait before a bank that failed to load is tried again.</summary>
    private const float RetrySeconds = 1;

    private const SoundCallbackType ReportedCallbacks =
        SoundCallbackType.STOPPED | SoundCallbackType.TIMELINE_MARKER | SoundCallbackType.SOUND_STOPPED;

    private static readonly Dictionary<nint, FMODEvent> AllEvents = [];
    private static readonly SoundCallback Callback = EventCallback;

    private readonly Guid _eventGuid;
    private readonly object _bankKey;
    private readonly bool _isOneShot;
    private readonly bool _fadeOutOnStop;
    private readonly Scope? _scope;
    private readonly List<string> _markers = [];

    private Action? _onFinishedLoad;
    private ISoundInstance? _instance;
    private FMODBank? _bank;
    private Transform? _eventTransform;
    private bool _mute;
    private bool _forceFadeOnDelete;
    private bool _isStopPending;
    private bool _is3D;

    /// <param name="fmodEventKey">A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</param>
    /// <param name="scope">The scope that owns the event; null if the caller deletes it.</param>
    /// <param name="isOneShot">Whether the event deletes itself after playing.</param>
    /// <param name="transform">The transform that the sound follows.</param>
    /// <param name="setParamFunc">Called when the event has loaded, before it plays.</param>
    public FMODEvent(
        object fmodEventKey, Scope? scope, bool isOneShot = false, bool playOnLoad = false, bool fadeOutOnStop = false,
        Transform? transform = null, Action<FMODEvent>? setParamFunc = null)
        : this(fmodEventKey, scope, isOneShot, playOnLoad, fadeOutOnStop, transform, setParamFunc, [])
    {
    }

    private FMODEvent(
        object fmodEventKey, Scope? scope, bool isOneShot, bool playOnLoad, bool fadeOutOnStop, Transform? transform,
        Action<FMODEvent>? setParamFunc, ProgrammerSoundData[] sounds) : base("FMODEvent_" + fmodEventKey)
    {
        EventKey = fmodEventKey;
        EventTransform = transform;
        var entry = FMODSoundBanks.FMODEvents[fmodEventKey];
        _eventGuid = entry.A;
        _bankKey = entry.B;
        _isOneShot = isOneShot;
        _fadeOutOnStop = fadeOutOnStop;
        _scope = scope;
        ProgrammerSoundsData = sounds;
        Deleted += _ => CleanUp();
        scope?.SetDependant(this);
        Loading = NewCoroutine(Load);
        Loading.Deleted += _ => FinishLoad(playOnLoad, setParamFunc);
    }

    /// <summary>Not used at present.</summary>
    public static event Action<FMODEvent>? EventAdded;

    /// <summary>Not used at present.</summary>
    public static event Action<FMODEvent>? EventRemoved;

    public event Action? OnStopped;

    /// <summary>Raised with a marker's raw name; see <see cref="CheckMarker"/>.</summary>
    public event Action<string>? OnNewTimelineMarker;

    /// <summary>Called when the event has loaded, or immediately if it already has.</summary>
    public event Action OnFinishedLoad
    {
        add
        {
            if (IsLoaded)
                value();
            else
                _onFinishedLoad += value;
        }
        remove => _onFinishedLoad -= value;
    }

    public object EventKey { get; }

    public bool IsSuspended { get; private set; }

    public bool IsLoaded { get; private set; }

    /// <summary>A transient that ends when loading has succeeded or failed.</summary>
    public Transient Loading { get; }

    /// <summary>A muted event stops and refuses to play.</summary>
    public bool Mute
    {
        get => _mute;
        set
        {
            _mute = value;
            if (value && IsPlaying)
                StopEvent();
        }
    }

    /// <summary>The transform that the sound follows. If it is destroyed, the sound returns to the position it had when this was set.</summary>
    public Transform? EventTransform
    {
        get => _eventTransform;
        set
        {
            _eventTransform = value;
            if (value != null)
                GeTransform = new GeTransform(value.Position, value.Rotation, value.LocalScale);
        }
    }

    /// <summary>The sound's position when it follows no transform.</summary>
    public GeTransform? GeTransform { get; set; }

    public bool IsPlaying => IsValid && GetPlaybackState() != SoundPlaybackState.STOPPED;

    public bool IsPaused
    {
        get
        {
            var isPaused = false;
            _instance?.GetPaused(out isPaused);
            return IsValid && isPaused;
        }
    }

    public int TimelinePositionInMilliSeconds
    {
        get
        {
            if (!IsValid)
                return 0;
            var result = _instance!.GetTimelinePosition(out var position);
            return result == SoundResult.OK
                ? position
                : throw new InvalidOperationException($"Failed to get timeline Position with error: {result}");
        }
        set
        {
            if (IsValid)
                _instance!.SetTimelinePosition(value);
        }
    }

    /// <summary>Not used at present.</summary>
    public int LengthInMilliseconds
    {
        get
        {
            if (!IsValid)
                return 0;
            var result = _instance!.GetDescription(out var description);
            if (result != SoundResult.OK)
                throw new InvalidOperationException($"Failed to get timeline description with error: {result}");
            result = description.GetLength(out var length);
            return result == SoundResult.OK
                ? length
                : throw new InvalidOperationException($"Failed to get timeline length with error: {result}");
        }
    }

    /// <summary>Whether somebody speaks in the event, as opposed to music and other sounds.</summary>
    public bool IsVoice
    {
        get
        {
            var bus = BusKind.Effects;
            Description?.GetBus(out bus);
            return bus == BusKind.Voice;
        }
    }

    private bool IsValid => _instance is { IsValid: true };

    private ISoundEvent? Description
    {
        get
        {
            ISoundEvent? description = null;
            _instance?.GetDescription(out description);
            return description;
        }
    }

    /// <summary>Initialises the event parameters of some banks. The types below <c>Client.FMOD.Banks</c> declare none. Not used at present.</summary>
    public static void InitialiseEventsData(IEnumerable<string> bankNames)
    {
        var prefixes = bankNames.Select(static name => $"Client.FMOD.Banks.{name}.").ToList();
        var parameters = typeof(FMODSoundBanks).Assembly.GetTypes()
            .Where(type => prefixes.Exists(prefix => (type.FullName?.Replace('+', '.') + ".").StartsWith(prefix, StringComparison.Ordinal)))
            .SelectMany(static type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Where(static field => field.FieldType == typeof(FMODEventParameter));
        foreach (var parameter in parameters)
            parameter.GetValue(null);
    }

    /// <summary>Plays a sound once and forgets it.</summary>
    public static FMODEvent PlayOneShot(
        Scope? scope, object fmodEventKey, Transform? transform = null, Action<FMODEvent>? setParamFunc = null) =>
        new(fmodEventKey, scope, isOneShot: true, playOnLoad: true, fadeOutOnStop: true, transform, setParamFunc);

    /// <summary>Whether a raw marker name stands for a member of an event's generated <c>Markers</c> enumeration.</summary>
    public static bool CheckMarker(string rawMarker, object markerValue) =>
        RawMarkerNameToSafe(rawMarker) == markerValue.ToString();

    public static string RawMarkerNameToSafe(string raw) => MarkerPrefix + raw.Replace(" ", "_").Replace(".", "__");

    /// <summary>Not used at present.</summary>
    public static string SafeMarkerNameToRaw(string safe) =>
        safe.Replace(MarkerPrefix, "").Replace("__", ".").Replace("_", " ");

    /// <param name="force">Whether to restart the event if it is already playing.</param>
    public void Play(bool force = false)
    {
        if (Mute || !IsValid || (!force && IsPlaying))
            return;
        // A stop in this frame has not been reported yet. The new sound must not end with it, and must begin with the first clip.
        _isStopPending = false;
        if (!IsPlaying)
            _nextProgrammerSound = 0;
        var result = _instance!.Start();
        _bank!.AddEvent(this);
        if (result != SoundResult.OK)
            Log.Error($"{FMODController.FMODLogPrefix}Failed to play event '{EventKey}' with error: {result}");
    }

    public void StopEvent() => StopEvent(_fadeOutOnStop);

    public void StopEvent(bool fadeOut)
    {
        if (!IsValid)
            return;
        var result = _instance!.Stop(fadeOut ? SoundStopMode.ALLOWFADEOUT : SoundStopMode.IMMEDIATE);
        if (result != SoundResult.OK)
            Log.Error($"{FMODController.FMODLogPrefix}Failed to stop event '{this}' with error: {result}");
    }

    public void Pause(bool pause)
    {
        if (IsValid)
            _instance!.SetPaused(pause);
    }

    /// <summary>Deletes the event. Its sound fades out instead of stopping at once; a one-shot still plays to its end.</summary>
    public void DeleteWithForcedFadeOut()
    {
        _forceFadeOnDelete = true;
        Delete();
    }

    public override void Suspend()
    {
        base.Suspend();
        // An event that was paused explicitly stays paused when the service resumes.
        if (IsSuspended || !IsPlaying || IsPaused)
            return;
        Pause(true);
        IsSuspended = true;
    }

    public override void Resume()
    {
        base.Resume();
        if (IsSuspended)
            Pause(false);
        IsSuspended = false;
    }

    public SoundPlaybackState GetPlaybackState()
    {
        var state = SoundPlaybackState.STOPPED;
        _instance?.GetPlaybackState(out state);
        return state;
    }

    /// <summary>Not used at present.</summary>
    public int GetLength()
    {
        var length = 0;
        Description?.GetLength(out length);
        return length;
    }

    public void SetFloat(FMODEventParameter parameter, float value) => SetFloat(parameter.Key, value);

    public void SetFloat(string name, float value) => _instance?.SetParameterByName(name, value);

    public void SetBool(FMODEventParameter parameter, bool value) => SetBool(parameter.Key, value);

    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);

    /// <summary>Not used at present.</summary>
    public float GetFloat(FMODEventParameter parameter) => GetFloat(parameter.Key);

    public float GetFloat(string name)
    {
        var value = 0f;
        _instance?.GetParameterByName(name, out value);
        return value;
    }

    /// <summary>Not used at present.</summary>
    public bool GetBool(FMODEventParameter parameter) => GetBool(parameter.Key);

    public bool GetBool(string name) => GetFloat(name) == 1;

    /// <summary>Returns the distance to the listener in metres, or 0 if the event does not use it. Not used at present.</summary>
    public float GetDistance()
    {
        IReadOnlyList<SoundParameter> parameters = [];
        Description?.GetParameters(out parameters);
        foreach (var parameter in parameters)
        {
            if (parameter.Type == SoundParameterType.AUTOMATIC_DISTANCE)
                return GetFloat(parameter.Name);
        }

        return 0;
    }

    /// <summary>Not used at present.</summary>
    public float GetMaximumDistance()
    {
        var distance = 0f;
        Description?.GetMaximumDistance(out distance);
        return distance;
    }

    /// <summary>Overrides the event's attenuation range for this instance. Not used at present.</summary>
    public void SetOverrides(bool overrideAttenuation, int minAttenuation, int maxAttenuation)
    {
        if (!_is3D || !overrideAttenuation)
            return;
        _instance?.SetProperty(SoundProperty.MINIMUM_DISTANCE, minAttenuation);
        _instance?.SetProperty(SoundProperty.MAXIMUM_DISTANCE, maxAttenuation);
    }

    public void Update3DAttributes(Transform transform, RigidBody? rigidbody)
    {
        if (_is3D && IsValid)
            _instance!.Set3DAttributes(FMODUtils.To3DAttributes(transform, rigidbody));
    }

    public void Update3DAttributes(Vector3 position)
    {
        if (IsValid)
            _instance!.Set3DAttributes(FMODUtils.To3DAttributes(position));
    }

    protected override void Step()
    {
        var wasStopped = _isStopPending;
        _isStopPending = false;
        try
        {
            if (_markers.Count > 0)
                RaiseMarkers();
        }
        finally
        {
            if (wasStopped)
                ReportStop();
        }

        FollowTransform();
    }

    private static SoundResult EventCallback(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data)
    {
        if (AllEvents.TryGetValue(instance.UserData, out var fmodEvent))
            fmodEvent.RecordCallback(type, data);
        return SoundResult.OK;
    }

    // Only record the callback here; it is reported in the event's own step.
    private void RecordCallback(SoundCallbackType type, SoundCallbackData data)
    {
        switch (type)
        {
            case SoundCallbackType.STOPPED:
                _nextProgrammerSound = 0;
                _isStopPending = true;
                break;
            case SoundCallbackType.SOUND_STOPPED:
                // For a one-shot, this counts like STOPPED, which the engine sends directly afterwards.
                _isStopPending |= _isOneShot;
                break;
            case SoundCallbackType.TIMELINE_MARKER:
                _markers.Add(data.Marker);
                break;
            case SoundCallbackType.CREATE_PROGRAMMER_SOUND:
                data.Sound = NextProgrammerSound();
                break;
        }
    }

    private void RaiseMarkers()
    {
        // Clear the list first, so that a throwing handler does not receive the same markers in every frame.
        var markers = _markers.ToArray();
        _markers.Clear();
        foreach (var marker in markers)
            OnNewTimelineMarker?.Invoke(marker);
    }

    private void ReportStop()
    {
        _bank?.RemoveEvent(this);
        OnStopped?.Invoke();
        if (_isOneShot)
            Delete();
    }

    private void FollowTransform()
    {
        if (_eventTransform.Exists())
            Update3DAttributes(_eventTransform, null);
        else if (GeTransform != null)
            Update3DAttributes(GeTransform.Position);
    }

    private IEnumerator Load()
    {
        var bankName = FMODBank.NameOf(_bankKey);
        do
        {
            // A failed load is repeated until it succeeds.
            while (!FMODBank.IsBankLoaded(bankName))
            {
                _bank = new FMODBank(_bankKey, _scope);
                yield return _bank.LoadBank(loadSamples: false);
                if (!FMODBank.IsBankLoaded(bankName))
                    yield return RetrySeconds;
            }

            _bank = FMODBank.GetLoadedBank(bankName);
            if (!_bank.AnyScopeRef(_scope))
                _bank.AddScopeRef(_scope);
            while (_bank.IsUnloading)
                yield return null;
        }
        while (!FMODBank.IsBankLoaded(bankName));

        if (!CreateInstance())
            yield break;
        if (HasProgrammerSounds)
            yield return (Func<IEnumerator>)PrepareProgrammerSounds;
        IsLoaded = true;
        _onFinishedLoad?.Invoke();
        _onFinishedLoad = null;
    }

    // An unknown event is logged instead of thrown, because this may run inside the constructor and waiters must continue.
    private bool CreateInstance()
    {
        ISoundEvent? description = null;
        var result = FMODController.Instance?.StudioSystem?.GetEventById(_eventGuid, out description);
        if (result != SoundResult.OK || description == null)
        {
            Log.Error(new EventNotFoundException(_eventGuid).Message);
            return false;
        }

        description.CreateInstance(out _instance);
        description.Is3D(out _is3D);
        _instance.UserData = TransientId;
        AllEvents[TransientId] = this;
        EventAdded?.Invoke(this);
        _instance.SetCallback(Callback, HasProgrammerSounds ? ReportedCallbacks | SoundCallbackType.CREATE_PROGRAMMER_SOUND : ReportedCallbacks);
        return true;
    }

    private void FinishLoad(bool playOnLoad, Action<FMODEvent>? setParamFunc)
    {
        // If the event was deleted while loading, nothing could stop the sound later.
        if (IsDeleted)
            return;
        if (!IsLoaded)
        {
            // Nothing will play, so those who wait for the end of the sound must continue.
            if (_isOneShot)
                Delete();
            return;
        }

        setParamFunc?.Invoke(this);
        if (playOnLoad)
            Play();
    }

    private void CleanUp()
    {
        _bank?.RemoveEvent(this);
        if (AllEvents.Remove(TransientId))
            EventRemoved?.Invoke(this);
        if (IsValid)
        {
            // One-shots play to their end, and sounds that are already fading out continue to fade.
            if (!_isOneShot && GetPlaybackState() is not (SoundPlaybackState.STOPPED or SoundPlaybackState.STOPPING))
                StopEvent(_forceFadeOnDelete);
            _instance!.Release();
        }

        _instance = null;
        ReleaseProgrammerSounds();
        IsLoaded = false;
    }
}
