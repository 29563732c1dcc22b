using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The main thread's handle to an event instance: its settings and the last reported state of its playhead.</summary>
internal sealed class SoundInstance : ISoundInstance
{
    /// <summary>The fade-out length for released loops that define none.</summary>
    private const int FarewellFrames = BankFile.Frequency / 2;

    private const int NoSounds = -1;

    private readonly SoundEngine _engine;
    private readonly SoundEvent _description;
    private readonly LoadedEvent? _loaded;
    private readonly SoundPlayhead _head = null!;
    private readonly float[] _parameters = [];
    private SoundCallback? _callback;
    private SoundCallbackType _mask;
    private SoundCallbackData? _ending;
    private SoundPlaybackState _state = SoundPlaybackState.STOPPED;
    private Vector3? _place;
    private float _minimum;
    private float _maximum;
    private long _startAt;
    private long _position;
    private int _jumps;
    private int _updatesToWait;
    private bool _hasBegun;
    private bool _isPaused;
    private int _held = NoSounds;
    private PlayableSound? _supplied;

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
        _minimum = loaded.Data.MinimumDistance;
        _maximum = loaded.Data.MaximumDistance;
        _head = new SoundPlayhead(loaded, _parameters, this);
    }

    public bool IsValid { get; private set; }

    public nint UserData { get; set; }

    /// <summary>Rises with every start and stop: reports of an earlier run are out of date.</summary>
    internal int Run { get; private set; }

    private SoundResult Alive => IsValid && _engine.IsValid ? SoundResult.OK : SoundResult.ERR_INVALID_HANDLE;

    private bool IsStopped => _state == SoundPlaybackState.STOPPED;

    public SoundResult GetDescription(out ISoundEvent description)
    {
        description = _description;
        return Alive;
    }

    public SoundResult SetCallback(SoundCallback? callback, SoundCallbackType mask)
    {
        _callback = callback;
        _mask = mask;
        return Alive;
    }

    public SoundResult Start()
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var data = _loaded!.Data;
        // An instance that is restarted while playing keeps its supplied sound.
        if (IsStopped)
        {
            _supplied = null;
            // The position usually arrives a frame late, and many callers never set one.
            _updatesToWait = data.Is3D && _place == null ? 2 : 0;
        }

        Run++;
        _state = SoundPlaybackState.PLAYING;
        _position = _startAt;
        HoldSounds(_loaded.SoundsAround(_startAt));
        _engine.AddPlaying(this);
        if (_hasBegun || (_updatesToWait == 0 && !data.HasSlot))
            Begin();
        return SoundResult.OK;
    }

    public SoundResult Stop(SoundStopMode mode)
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        _engine.ReadReports();
        if (IsStopped)
            return SoundResult.OK;
        var fade = (int)(_loaded!.Data.Fade * BankFile.Frequency);
        if (mode == SoundStopMode.ALLOWFADEOUT && fade > 0 && _hasBegun && !_isPaused)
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
        state = _state;
        return Alive;
    }

    public SoundResult SetPaused(bool paused)
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (_isPaused != paused && _hasBegun)
            _engine.Core.Send(new SoundCommand(paused ? SoundCommandKind.Pause : SoundCommandKind.Resume, _head));
        _isPaused = paused;
        return SoundResult.OK;
    }

    public SoundResult GetPaused(out bool paused)
    {
        paused = _isPaused;
        return Alive;
    }

    public SoundResult SetParameterByName(string name, float value, bool ignoreSeekSpeed = false)
    {
        if (Alive != SoundResult.OK)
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
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var index = _loaded!.FindParameter(name);
        if (index < 0)
            return SoundResult.ERR_NOT_FOUND;
        value = _parameters[index];
        return SoundResult.OK;
    }

    public SoundResult SetTimelinePosition(int milliseconds)
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        var frame = Math.Max(0, milliseconds) * (long)BankFile.Frequency / 1000;
        if (IsStopped || !_hasBegun)
        {
            _startAt = frame;
        }
        else
        {
            HoldSounds(_loaded!.SoundsAround(frame));
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Jump, _head, frame));
            _jumps++;
        }

        _position = frame;
        return SoundResult.OK;
    }

    public SoundResult GetTimelinePosition(out int milliseconds)
    {
        milliseconds = (int)(_position * 1000 / BankFile.Frequency);
        return Alive;
    }

    public SoundResult Set3DAttributes(in SoundAttributes attributes)
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!SoundEngine.IsNumber(attributes.Position))
            return SoundResult.ERR_BAD_DATA;
        _place = attributes.Position;
        return SoundResult.OK;
    }

    public SoundResult SetProperty(SoundProperty property, float value)
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!float.IsFinite(value))
            return SoundResult.ERR_BAD_DATA;
        if (property == SoundProperty.MINIMUM_DISTANCE)
            _minimum = value;
        else
            _maximum = value;
        return SoundResult.OK;
    }

    public SoundResult GetProperty(SoundProperty property, out float value)
    {
        value = property == SoundProperty.MINIMUM_DISTANCE ? _minimum : _maximum;
        return Alive;
    }

    public SoundResult Release()
    {
        if (Alive != SoundResult.OK)
            return SoundResult.ERR_INVALID_HANDLE;
        if (!IsStopped)
            EndSometime();
        IsValid = false;
        _callback = null;
        return SoundResult.OK;
    }

    /// <summary>Requests the supplied sound and computes the spatialisation, before the mixer advances.</summary>
    internal void Prepare()
    {
        if (IsStopped)
            return;
        Locate();
        if (_hasBegun)
            return;
        if (_loaded!.Data.HasSlot && _supplied == null && !AskForSound())
            return;
        if (_place == null && --_updatesToWait > 0)
            return;
        Begin();
    }

    internal void ReadPosition()
    {
        if (!_hasBegun || _isPaused || IsStopped || _head.Jumps != _jumps)
            return;
        _position = _head.Position;
        HoldSounds(_loaded!.SoundsAround(_position));
    }

    internal void MarkStopped()
    {
        _state = SoundPlaybackState.STOPPED;
        _hasBegun = false;
    }

    /// <summary>Stops the instance immediately, without callbacks.</summary>
    internal void StopSilently()
    {
        if (_hasBegun)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Stop, _head));
        Run++;
        MarkStopped();
    }

    internal void Notify(in SoundNotification notice)
    {
        if (notice.Marker != null)
        {
            Call(SoundCallbackType.TIMELINE_MARKER, new SoundCallbackData { Marker = notice.Marker, Position = notice.Milliseconds, Frame = notice.Frame });
            return;
        }

        // Reuse one object, because a crowd's footsteps end many instances.
        var data = _ending ??= new SoundCallbackData();
        data.Frame = notice.Frame;
        Call(SoundCallbackType.SOUND_STOPPED, data);
        Call(SoundCallbackType.STOPPED, data);
    }

    /// <summary>Returns whether the instance is still playing after an update, and releases its samples if not.</summary>
    internal bool ReleaseIfStopped()
    {
        if (!IsStopped)
            return true;
        HoldSounds(NoSounds);
        return false;
    }

    /// <summary>Preloads the upcoming sounds and releases those that have finished.</summary>
    private void HoldSounds(int around)
    {
        if (around == _held)
            return;
        if (around != NoSounds)
            _loaded!.AcquireSounds(around, now: _engine.Driver.IsStepped);
        if (_held != NoSounds)
            _loaded!.ReleaseSounds(_held);
        _held = around;
    }

    private void Begin()
    {
        _hasBegun = true;
        _engine.Core.Send(new SoundCommand(SoundCommandKind.Start, _head, _startAt, Run, _supplied));
        _jumps++;
        if (_isPaused)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Pause, _head));
        _startAt = 0;
    }

    private bool AskForSound()
    {
        var request = new SoundCallbackData();
        Call(SoundCallbackType.CREATE_PROGRAMMER_SOUND, request);
        // The callback may have stopped or restarted the instance.
        if (IsStopped)
            return false;
        if (request.Sound is SoundBuffer { IsValid: true } buffer)
        {
            _supplied = buffer.Playable;
            return true;
        }

        _engine.AddStopped(this);
        StopSilently();
        return false;
    }

    private void Locate()
    {
        if (!_loaded!.Data.Is3D || _place == null)
            return;
        var earshot = _engine.Core.Listeners.Spatialise(_place.Value, _minimum, _maximum);
        _head.Level = earshot.Level;
        _head.Pan = earshot.Pan;
        var parameters = _loaded.Data.Parameters;
        for (var i = 0; i < _parameters.Length; i++)
        {
            if (parameters[i].Type == SoundParameterType.AUTOMATIC_DISTANCE)
                _parameters[i] = earshot.Distance;
        }
    }

    /// <summary>Fades out a released instance that would otherwise play for ever.</summary>
    private void EndSometime()
    {
        var part = _loaded!.Find(_position).Part;
        if (!_isPaused && (_loaded.Data.HasSlot || _loaded.EndsByItself(part, _parameters)))
            return;
        if (!_hasBegun || _isPaused)
        {
            StopSilently();
            return;
        }

        if (_state == SoundPlaybackState.PLAYING)
            _engine.Core.Send(new SoundCommand(SoundCommandKind.Stop, _head, Math.Max((int)(_loaded.Data.Fade * BankFile.Frequency), FarewellFrames)));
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
