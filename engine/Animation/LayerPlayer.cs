using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays one layer of an animator's controller.</summary>
internal sealed class LayerPlayer
{
    /// <summary>The boolean parameter that makes looping states return to the state "Default" at once, and all others when they end.</summary>
    private const string ReturnParameter = "ReturnToDefault";

    private readonly Animator _animator;
    private readonly AnimatorLayer _layer;

    /// <summary>The state named "Default", to which <see cref="ReturnParameter"/> leads; null if the layer has none.</summary>
    private readonly AnimatorState? _returnState;

    private Playhead _current;
    private Playhead _next;

    /// <summary>The pose from which the current fade starts if it interrupted another fade; otherwise null.</summary>
    private Pose? _frozenPose;

    /// <summary>The properties in <see cref="_frozenPose"/>; null if the fade starts from the current state.</summary>
    private ClipSet? _frozenSet;

    private float _fadeSeconds;
    private double _fadedSeconds;

    public LayerPlayer(Animator animator, AnimatorLayer layer)
    {
        _animator = animator;
        _layer = layer;
        _returnState = layer.Find(AnimatorState.DefaultName);
        _current = new Playhead(animator);
        _next = new Playhead(animator);
        _current.Begin(layer.Default, 0);
    }

    public Playhead Current => _current;

    public Playhead Next => _next;

    /// <summary>Whether the layer's pose stays the same until something else is played.</summary>
    public bool IsAtRest => _next.State == null && _current.HasEnded;

    /// <summary>Whether the layer animates nothing.</summary>
    public bool IsEmpty => _next.State == null && _current.State!.Motion == null;

    private Playhead Target => _next.State != null ? _next : _current;

    /// <summary>Switches to a state instantly.</summary>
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
            FreezePose();
            (_current, _next) = (_next, _current);
        }

        _next.Begin(state, start);
        _fadeSeconds = seconds;
        _fadedSeconds = 0;
    }

    public void Reset() => Play(_layer.Default, 0);

    public void Advance(double seconds, List<ClipEvent> passedEvents)
    {
        _current.Advance(seconds, passedEvents);
        if (_next.State == null)
            return;
        _next.Advance(seconds, passedEvents);
        _fadedSeconds += seconds;
        if (_fadedSeconds < _fadeSeconds)
            return;
        (_current, _next) = (_next, _current);
        EndFade();
    }

    /// <summary>Starts the transition that is due, if any: an explicit one, or else the return to the state "Default", or else the next state.</summary>
    public void TakeTransition()
    {
        var target = Target;
        if (TryTakeTransition(target.State!.Transitions, target) || TryTakeTransition(_layer.Transitions, target))
            return;
        var state = target.State;
        if (_returnState != null && state != _returnState && (target.Loops || target.HasEnded) && _animator.GetBool(ReturnParameter))
            Fade(_returnState, AnimatorTransition.DefaultSeconds, 0);
        else if (target.HasEnded && state.Next != null && _layer.Find(state.Next) is { } next)
            Fade(next, AnimatorTransition.DefaultSeconds, 0);
    }

    /// <summary>Adds the layer's pose. During a fade, properties that only one of the two states animates have a total weight below 1.</summary>
    public void Sample(ClipSet set, Pose pose)
    {
        if (_next.State == null)
        {
            _current.Sample(set, pose, 1);
            return;
        }

        // A timeline that takes or leaves the animator changes the set, and with it the slots of the frozen pose.
        if (_frozenSet != null && _frozenSet != set)
        {
            _frozenPose = _frozenPose!.Convert(_frozenSet, set);
            _frozenSet = set;
        }

        var fraction = Smoothing.EaseInOut((float)Math.Clamp(_fadedSeconds / _fadeSeconds, 0, 1));
        if (_frozenSet != null)
            pose.Add(_frozenPose!, 1 - fraction, set);
        else
            _current.Sample(set, pose, 1 - fraction);
        _next.Sample(set, pose, fraction);
    }

    private bool TryTakeTransition(IReadOnlyList<AnimatorTransition> transitions, Playhead from)
    {
        for (var i = 0; i < transitions.Count; i++)
        {
            var transition = transitions[i];
            if (!IsDue(transition, from) || _layer.Find(transition.To) is not { } to)
                continue;
            var hasTrigger = ConsumeTriggers(transition);
            // Only a trigger may restart the current state, because any other condition would restart it in every frame.
            if (to == from.State && !hasTrigger)
                continue;
            Fade(to, transition.Seconds, 0);
            return true;
        }

        return false;
    }

    private bool IsDue(AnimatorTransition transition, Playhead from)
    {
        if (transition.Conditions.Count == 0)
            return from.HasEnded;
        for (var i = 0; i < transition.Conditions.Count; i++)
        {
            if (!transition.Conditions[i].IsMet(_animator))
                return false;
        }

        return true;
    }

    /// <summary>Clears the triggers among a transition's conditions, and returns whether there is one.</summary>
    private bool ConsumeTriggers(AnimatorTransition transition)
    {
        var hasTrigger = false;
        for (var i = 0; i < transition.Conditions.Count; i++)
            hasTrigger |= _animator.ConsumeTrigger(transition.Conditions[i].Parameter);
        return hasTrigger;
    }

    /// <summary>Keeps the current pose as the start of the next fade.</summary>
    private void FreezePose()
    {
        if (_animator.ClipSet is not { } set)
            return;
        var pose = new Pose();
        pose.Clear(set.Values.Length);
        Sample(set, pose);
        _frozenPose = pose;
        _frozenSet = set;
    }

    private void EndFade()
    {
        _next.Stop();
        _frozenPose = null;
        _frozenSet = null;
    }
}
