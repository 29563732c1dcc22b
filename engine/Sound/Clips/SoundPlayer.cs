using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Plays audio clips, such as recordings and the songs of timelines. Most authored sounds are events of the <see cref="ISoundSystem"/>.</summary>
public sealed class SoundPlayer : Component
{
    private readonly SoundPlayhead _head = SoundPlayers.NewHead();
    private AudioClip? _clip;
    private PlayableSound? _sound;

    /// <summary>The version of the clip from which the sound was made.</summary>
    private int _soundVersion;

    /// <summary>The number of the current run, which rises with every start. Until the mixer has begun it, the playhead describes an earlier run.</summary>
    private int _run;

    /// <summary>The number of starts and seeks that were sent to the mixer.</summary>
    private int _sentJumps;

    private bool _isPlaying;

    /// <summary>The requested position in seconds, which counts until the mixer has processed the request.</summary>
    private float _time;

    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;
            Stop();
            _clip = value;
            _sound = null;
        }
    }

    public float Volume
    {
        get => _head.Volume;
        set => _head.Volume = float.IsFinite(value) ? Math.Clamp(value, 0, 1) : _head.Volume;
    }

    /// <summary>The playback rate, which also changes the pitch.</summary>
    public float Pitch
    {
        get => _head.Pitch;
        set => _head.Pitch = float.IsFinite(value) ? Math.Clamp(value, 0.1f, 4) : _head.Pitch;
    }

    public bool PlayOnStart { get; set; }

    public bool IsPlaying => _isPlaying && !HasEnded;

    /// <summary>The playback position in seconds. If it is set while the player is stopped, the next playback starts there.</summary>
    [NotCopied]
    public float Time
    {
        get
        {
            if (HasEnded)
                return 0;
            return _isPlaying && _head.Jumps == _sentJumps ? (float)_head.Position / BankFile.Frequency : _time;
        }
        set
        {
            if (!float.IsFinite(value))
                return;
            if (HasEnded)
                _isPlaying = false;
            _time = Math.Max(0, value);
            if (_isPlaying)
                Send(SoundCommandKind.Jump, (long)(_time * BankFile.Frequency));
        }
    }

    /// <summary>Whether the mixer, which works on another thread, has begun the current run.</summary>
    private bool HasBegun => _head.Run == _run;

    /// <summary>Whether the clip has played to its end.</summary>
    private bool HasEnded => _isPlaying && HasBegun && !_head.IsRunning;

    /// <summary>Plays a clip once at a position in the world, without a component.</summary>
    public static void PlayAt(AudioClip clip, Vector3 position) =>
        SoundModule.Players.PlayAt(clip.ToPlayable(SoundModule.Driver.IsStepped), position);

    /// <summary>Starts the clip.</summary>
    public void Play()
    {
        if (_clip == null || !IsLive)
            return;
        if (_sound == null || _soundVersion != _clip.Version)
        {
            _sound = _clip.ToPlayable(SoundModule.Driver.IsStepped);
            _soundVersion = _clip.Version;
        }

        // A position that was set during the last run counts only for that run.
        var start = _isPlaying ? 0 : _time;
        _isPlaying = true;
        _run++;
        Send(SoundCommandKind.Start, (long)(start * BankFile.Frequency), _sound);
        _time = start;
    }

    public void Stop()
    {
        if (_isPlaying)
            Send(SoundCommandKind.Stop);
        _isPlaying = false;
        _time = 0;
    }

    /// <summary>Plays a clip once, without interrupting what is already playing.</summary>
    public void PlayOnce(AudioClip clip)
    {
        if (!IsLive)
            return;
        var head = SoundPlayers.NewHead();
        head.Volume = Volume;
        head.Pitch = Pitch;
        var sound = clip.ToPlayable(SoundModule.Driver.IsStepped);
        SoundModule.Core.Send(new SoundCommand(SoundCommandKind.Start, head, Run: 1, Supplied: sound));
    }

    internal override void OnActivated()
    {
        if (PlayOnStart)
            Play();
    }

    internal override void OnDeactivated() => Stop();

    private void Send(SoundCommandKind kind, long value = 0, PlayableSound? sound = null)
    {
        if (kind is SoundCommandKind.Start or SoundCommandKind.Jump)
            _sentJumps++;
        SoundModule.Core.Send(new SoundCommand(kind, _head, value, _run, sound));
    }
}
