using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays one layer of a controller on one animator.</summary>
internal sealed class LayerPlayer
{
    private const float LengthOfNothing = 1;

    private readonly Animator _animator;
    private readonly AnimatorLayer _layer;
    private AnimatorState _state;
    private AnimatorState? _next;
    private double _time;
    private double _nextTime;
    private float _fadeSeconds;
    private float _faded;

    public LayerPlayer(Animator animator, AnimatorLayer layer)
    {
        _animator = animator;
        _layer = layer;
        _state = layer.Default;
    }

    public StateInfo Current => Info(_state, _time);

    public StateInfo Next => _next == null ? default : Info(_next, _nextTime);

    public IReadOnlyList<AnimationClip> CurrentClips => _state.Motion?.Clip is { } clip ? [clip] : [];

    public IReadOnlyList<AnimationClip> NextClips => _next?.Motion?.Clip is { } clip ? [clip] : [];

    public float LengthOf(AnimatorState state) => state.Motion?.Clip?.Length ?? LengthOfNothing;

    public void Cut(AnimatorState state, float start)
    {
        _state = state;
        _time = start;
        _next = null;
    }

    public void Fade(AnimatorState state, float seconds, float start)
    {
        if (!(seconds > 0))
        {
            Cut(state, start);
            return;
        }

        if (_next != null)
            (_state, _time) = (_next, _nextTime);
        _next = state;
        _nextTime = start;
        _fadeSeconds = seconds;
        _faded = 0;
    }

    public void Reset() => Cut(_layer.Default, 0);

    public void Advance(float seconds)
    {
        _time += seconds / LengthOf(_state);
        if (_next != null)
        {
            _nextTime += seconds / LengthOf(_next);
            _faded += seconds;
            if (_faded >= _fadeSeconds)
                Cut(_next, (float)_nextTime);
            return;
        }

        GoOn();
    }

    private void GoOn()
    {
        var ended = !Current.Loops && _time >= 1;
        if (_state != _layer.Default && _animator.GetBool("ReturnToDefault") && (ended || Current.Loops))
            Fade(_layer.Default, AnimatorWay.UsualSeconds, 0);
        else if (ended && _state.Next != null && _layer.Find(_state.Next) is { } next)
            Fade(next, AnimatorWay.UsualSeconds, 0);
    }

    private StateInfo Info(AnimatorState state, double time) =>
        new(state, LengthOf(state), state.Motion?.Clip?.Loops ?? false, time);
}
