using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays one layer of a controller on one animator.</summary>
internal sealed class LayerPlayer
{
    private const string WayBack = "ReturnToDefault";

    private readonly Animator _animator;
    private readonly AnimatorLayer _layer;
    private readonly AnimatorState? _home;
    private Playhead _current;
    private Playhead _next;
    private Pose? _picture;
    private bool _fadesFromPicture;
    private float _fadeSeconds;
    private double _faded;

    public LayerPlayer(Animator animator, AnimatorLayer layer)
    {
        _animator = animator;
        _layer = layer;
        _home = layer.Find("Default");
        _current = new Playhead(animator);
        _next = new Playhead(animator);
        _current.Begin(layer.Default, 0);
    }

    public Playhead Current => _current;

    public Playhead Next => _next;

    /// <summary>Whether the layer's pose will no longer change by itself.</summary>
    public bool IsAtRest => _next.State == null && _current.HasEnded;

    /// <summary>Whether the layer animates nothing.</summary>
    public bool IsEmpty => _next.State == null && _current.State!.Motion == null;

    private Playhead Target => _next.State != null ? _next : _current;

    public void Play(AnimatorState state, double start)
    {
        _current.Begin(state, start);
        EndFade();
    }

    /// <summary>Cross-fades to a state. If a fade is already running, the new one starts from the current pose.</summary>
    public void Fade(AnimatorState state, float seconds, double start)
    {
        if (!(seconds > 0))
        {
            Play(state, start);
            return;
        }

        if (_next.State != null)
        {
            KeepPicture();
            (_current, _next) = (_next, _current);
        }

        _next.Begin(state, start);
        _fadeSeconds = seconds;
        _faded = 0;
    }

    public void Reset() => Play(_layer.Default, 0);

    public void Advance(double seconds, List<ClipEvent> passed)
    {
        _current.Advance(seconds, passed);
        if (_next.State == null)
            return;
        _next.Advance(seconds, passed);
        _faded += seconds;
        if (_faded < _fadeSeconds)
            return;
        (_current, _next) = (_next, _current);
        EndFade();
    }

    /// <summary>Takes a transition if one is due: explicit transitions first, then the return to the default state, then the automatic next state.</summary>
    public void TakeTransition()
    {
        var target = Target;
        if (TakeWay(target.State!.Transitions, target) || TakeWay(_layer.Transitions, target))
            return;
        var state = target.State;
        if (_home != null && state != _home && (target.Loops || target.HasEnded) && _animator.GetBool(WayBack))
            Fade(_home, AnimatorTransition.DefaultSeconds, 0);
        else if (target.HasEnded && state.Next != null && _layer.Find(state.Next) is { } next)
            Fade(next, AnimatorTransition.DefaultSeconds, 0);
    }

    /// <summary>Adds the layer's pose, with a weight of 1 for each property that its clips animate.</summary>
    public void Sample(ClipSet set, Pose pose)
    {
        if (_next.State == null)
        {
            _current.Sample(set, pose, 1);
            return;
        }

        var share = (float)Math.Clamp(_faded / _fadeSeconds, 0, 1);
        share = share * share * (3 - 2 * share);
        if (_fadesFromPicture)
            pose.Add(_picture!, 1 - share, set);
        else
            _current.Sample(set, pose, 1 - share);
        _next.Sample(set, pose, share);
    }

    private bool TakeWay(IReadOnlyList<AnimatorTransition> ways, Playhead from)
    {
        for (var i = 0; i < ways.Count; i++)
        {
            var way = ways[i];
            if (!IsOpen(way, from) || _layer.Find(way.To) is not { } to)
                continue;
            // Only a trigger may restart the current state; a lasting condition would restart it in every frame.
            if (!UseTriggers(way) && to == from.State)
                continue;
            Fade(to, way.Seconds, 0);
            return true;
        }

        return false;
    }

    private bool IsOpen(AnimatorTransition way, Playhead from)
    {
        if (way.Conditions.Count == 0)
            return from.HasEnded;
        for (var i = 0; i < way.Conditions.Count; i++)
        {
            if (!way.Conditions[i].Holds(_animator))
                return false;
        }

        return true;
    }

    private bool UseTriggers(AnimatorTransition way)
    {
        var used = false;
        for (var i = 0; i < way.Conditions.Count; i++)
            used |= _animator.ConsumeTrigger(way.Conditions[i].Parameter);
        return used;
    }

    private void KeepPicture()
    {
        if (_animator.ClipSet is not { } set)
            return;
        var picture = new Pose();
        picture.Clear(set.Values.Length);
        Sample(set, picture);
        _picture = picture;
        _fadesFromPicture = true;
    }

    private void EndFade()
    {
        _next.Stop();
        _fadesFromPicture = false;
    }
}
