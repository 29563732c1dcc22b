using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The engine's implementation of an event instance. It holds the main thread's view of the state, while its playhead plays in the mixer.</summary>
internal sealed class SoundInstance : ISoundInstance
{
    /// <summary>The minimum length of the fade-out when an endless instance is released.</summary>
    private const int MinReleaseFadeFrames = BankFile.Frequency / 2;

    private const int NoSection = -1;

    private readonly SoundEngine _engine;
    private readonly SoundEvent _description;
    private readonly LoadedEvent? _loaded;
    private readonly SoundPlayhead _head = null!;
    private readonly float[] _parameters = [];
    private SoundCallback? _callback;
    private SoundCallbackType _mask;
    private SoundCallbackData? _stopData;

    /// <summary>The state of the instance. It is STARTING from its start until its playhead begins.</summary>
    private SoundPlaybackState _state = SoundPlaybackState.STOPPED;

    private Vector3? _worldPosition;
    private float _minimumDistance;
    private float _maximumDistance;
    private long _startFrame;
    private long _timelineFrame;
    private int _sentJumps;
    private int _updatesToWait;
    private bool _isPaused;
    private int _acquiredSection = NoSection;
    private PlayableSound? _suppliedSound;

    public SoundInstance(SoundEngine engine, SoundEvent description, LoadedEvent? loaded)
    {
        _engine = engine;
        _description = description;
        _loaded = loaded;
        IsValid = loaded != null;
        if (loaded == null)
            return;
        var parameters = loaded.Data.Parameters;
        _parameters = new float[parameters.Count];
        for (var i = 0; i < _parameters.Length; i++)
            _parameters[i] = parameters[i].Default;
        _minimumDistance = loaded.Data.MinimumDistance;
        _maximumDistance = loaded.Data.MaximumDistance;
        _head = new SoundPlayhead(loaded, _parameters, this);
    }

    public bool IsValid { get; private set; }

    public nint UserData { get; set; }

    /// <summary>A number that rises with every start and every immediate stop, so that late reports about an earlier run can be ignored.</summary>
    internal int Run { get; private set; }

    private SoundResult Status => IsValid && _engine.IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    private bool IsStopped => _state == SoundPlaybackState.STOPPED;

    /// <summary>Whether the playhead has begun.</summary>
    private bool HasBegun => _state is SoundPlaybackState.PLAYING or SoundPlaybackState.STOPPING;

    public SoundResult GetDescription(out ISoundEvent description)
    {
        description = _description;
        return Status;
    }

    public SoundResult SetCallback(SoundCallback? callback, SoundCallbackType mask)
    {
        _callback = callback;
        _mask = mask;
        return Status;
    }

    public SoundResult Start()
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var data = _loaded!.Data;
        // An instance that is restarted while it is playing keeps its supplied sound.
        if (IsStopped)
        {
            _suppliedSound = null;
            // Wait for the position, which callers often set a frame later. Some never set one.
            _updatesToWait = data.Is3D && _worldPosition == null ? 2 : 0;
        }

        Run++;
        if (!HasBegun)
            _state = SoundPlaybackState.STARTING;
        _timelineFrame = _startFrame;
        // The engine lists an instance for as long as its sounds are loaded.
        var isListed = _acquiredSection != NoSection;
        SwitchSection(_loaded.SectionAt(_startFrame));
        if (!isListed)
            _engine.AddPlaying(this);
        if (HasBegun || (_updatesToWait == 0 && !data.HasSlot))
        {
            // The mixer may begin before the next update.
            UpdateSpatialisation();
            SendStart();
        }

        return SoundResult.OK;
    }

    public SoundResult Stop(SoundStopMode mode)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        _engine.ReadReports();
        if (IsStopped)
            return SoundResult.OK;
        var fade = (int)(_loaded!.Data.Fade * BankFile.Frequency);
        if (mode == SoundStopMode.ALLOWFADEOUT && fade > 0 && HasBegun && !_isPaused)
        {
            if (_state == SoundPlaybackState.PLAYING)
                _engine.Core.Send(new SoundCommand(SoundCommandKind.Stop, _head, fade));
            _state = SoundPlaybackState.STOPPING;
            return SoundResult.OK;
        }

        _engine.AddStopped(this);
        StopSilently();
        return SoundResult.OK;
    }

    public SoundResult GetPlaybackState(out SoundPlaybackState state)
    {
        // A caller that has started an instance expects it to play, even if it still waits for its sound.
        state = _state == SoundPlaybackState.STARTING ? SoundPlaybackState.PLAYING : _state;
        return Status;
    }

    public SoundResult SetPaused(bool paused)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (_isPaused != paused && HasBegun)
            _engine.Core.Send(new SoundCommand(paused ? SoundCommandKind.Pause : SoundCommandKind.Resume, _head));
        _isPaused = paused;
        return SoundResult.OK;
    }

    public SoundResult GetPaused(out bool paused)
    {
        paused = _isPaused;
        return Status;
    }

    public SoundResult SetParameterByName(string name, float value)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var index = _loaded!.FindParameter(name);
        if (index < 0)
            return SoundResult.ERR_NOT_FOUND;
        if (!float.IsFinite(value))
            return SoundResult.ERR_BAD_DATA;
        _parameters[index] = value;
        return SoundResult.OK;
    }

    public SoundResult GetParameterByName(string name, out float value)
    {
        value = 0;
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var index = _loaded!.FindParameter(name);
        if (index < 0)
            return SoundResult.ERR_NOT_FOUND;
        value = _parameters[index];
        return SoundResult.OK;
    }

    public SoundResult SetTimelinePosition(int milliseconds)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var frame = Math.Max(0, milliseconds) * (long)BankFile.Frequency / 1000;
        if (!HasBegun)
        {
            _startFrame = frame;
            if (!IsStopped)
                SwitchSection(_loaded!.SectionAt(frame));
        }
        else
        {
            SwitchSection(_loaded!.SectionAt(frame));
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Jump, _head, frame));
            _sentJumps++;
        }

        _timelineFrame = frame;
        return SoundResult.OK;
    }

    public SoundResult GetTimelinePosition(out int milliseconds)
    {
        milliseconds = (int)(_timelineFrame * 1000 / BankFile.Frequency);
        return Status;
    }

    public SoundResult Set3DAttributes(in SoundAttributes attributes)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!SoundEngine.IsFinite(attributes.Position))
            return SoundResult.ERR_BAD_DATA;
        _worldPosition = attributes.Position;
        return SoundResult.OK;
    }

    public SoundResult SetProperty(SoundProperty property, float value)
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!float.IsFinite(value))
            return SoundResult.ERR_BAD_DATA;
        if (property == SoundProperty.MINIMUM_DISTANCE)
            _minimumDistance = value;
        else
            _maximumDistance = value;
        return SoundResult.OK;
    }

    public SoundResult Release()
    {
        if (Status != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!IsStopped)
            FadeOutIfEndless();
        IsValid = false;
        _callback = null;
        return SoundResult.OK;
    }

    /// <summary>Updates the spatialisation, and starts the playhead if everything is ready. Called in each update of the engine.</summary>
    internal void Prepare()
    {
        if (IsStopped)
            return;
        UpdateSpatialisation();
        if (HasBegun)
            return;
        if (_loaded!.Data.HasSlot && _suppliedSound == null && !RequestSound())
            return;
        if (_worldPosition == null && --_updatesToWait > 0)
            return;
        SendStart();
    }

    /// <summary>Reads the position on the timeline from the playhead, unless it has not yet processed the last seek.</summary>
    internal void ReadPosition()
    {
        if (!HasBegun || _isPaused || _head.Jumps != _sentJumps)
            return;
        _timelineFrame = _head.Position;
        SwitchSection(_loaded!.SectionAt(_timelineFrame));
    }

    internal void MarkStopped() => _state = SoundPlaybackState.STOPPED;

    /// <summary>Stops the instance immediately, without a notification.</summary>
    internal void StopSilently()
    {
        if (HasBegun)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Stop, _head));
        Run++;
        MarkStopped();
    }

    /// <summary>Calls the instance's callback.</summary>
    internal void Notify(in SoundNotification notification)
    {
        if (notification.Marker != null)
        {
            Call(SoundCallbackType.TIMELINE_MARKER, new SoundCallbackData
            {
                Marker = notification.Marker,
                Frame = notification.Frame,
            });
            return;
        }

        // Reuse the object, because many instances end in each second, such as the footsteps of a crowd.
        var data = _stopData ??= new SoundCallbackData();
        data.Frame = notification.Frame;
        Call(SoundCallbackType.SOUND_STOPPED, data);
        Call(SoundCallbackType.STOPPED, data);
    }

    /// <summary>Releases the sounds if the instance has stopped, and returns whether it has.</summary>
    internal bool ReleaseIfStopped()
    {
        if (!IsStopped)
            return false;
        SwitchSection(NoSection);
        return true;
    }

    /// <summary>Loads the sounds of a section of the timeline, and releases those of the previous one.</summary>
    private void SwitchSection(int section)
    {
        if (section == _acquiredSection)
            return;
        if (section != NoSection)
            _loaded!.AcquireSounds(section, complete: _engine.Driver.IsStepped);
        if (_acquiredSection != NoSection)
            _loaded!.ReleaseSounds(_acquiredSection);
        _acquiredSection = section;
    }

    private void SendStart()
    {
        _state = SoundPlaybackState.PLAYING;
        _engine.Core.Send(new SoundCommand(SoundCommandKind.Start, _head, _startFrame, Run, _suppliedSound));
        _sentJumps++;
        if (_isPaused)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Pause, _head));
        _startFrame = 0;
    }

    /// <summary>Requests the supplied sound from the program. Without one, the instance stops.</summary>
    private bool RequestSound()
    {
        var request = new SoundCallbackData();
        Call(SoundCallbackType.CREATE_PROGRAMMER_SOUND, request);
        // The callback may have stopped or restarted the instance.
        if (IsStopped)
            return false;
        if (request.Sound is SoundBuffer { IsValid: true } buffer)
        {
            _suppliedSound = buffer.Playable;
            return true;
        }

        _engine.AddStopped(this);
        StopSilently();
        return false;
    }

    private void UpdateSpatialisation()
    {
        if (!_loaded!.Data.Is3D || _worldPosition == null)
            return;
        var spatialisation = _engine.Core.Listeners.Spatialise(_worldPosition.Value, _minimumDistance, _maximumDistance);
        _head.Level = spatialisation.Level;
        _head.Pan = spatialisation.Pan;
        var parameters = _loaded.Data.Parameters;
        for (var i = 0; i < _parameters.Length; i++)
        {
            if (parameters[i].Type == SoundParameterType.AUTOMATIC_DISTANCE)
                _parameters[i] = spatialisation.Distance;
        }
    }

    /// <summary>Fades out the instance if it would otherwise play for ever.</summary>
    private void FadeOutIfEndless()
    {
        var part = _loaded!.PartAt(_timelineFrame).Part;
        if (!_isPaused && (_loaded.Data.HasSlot || _loaded.EndsByItself(part, _parameters)))
            return;
        if (!HasBegun || _isPaused)
        {
            StopSilently();
            return;
        }

        var fade = Math.Max((int)(_loaded.Data.Fade * BankFile.Frequency), MinReleaseFadeFrames);
        if (_state == SoundPlaybackState.PLAYING)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Stop, _head, fade));
        _state = SoundPlaybackState.STOPPING;
    }

    private void Call(SoundCallbackType type, SoundCallbackData data)
    {
        if ((_mask & type) == 0 || _callback == null)
            return;
        try
        {
            _callback(type, this, data);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
        }
    }
}
