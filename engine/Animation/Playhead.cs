using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Tracks the playback of one animator state.</summary>
internal sealed class Playhead(Animator animator)
{
    private const float LengthOfNothing = 1;

    private readonly List<WeightedClip> _shares = [];
    private AnimationClip[] _clips = [];

    /// <summary>The state being played; null when idle.</summary>
    public AnimatorState? State { get; private set; }

    /// <summary>The normalised time, which keeps growing past 1.</summary>
    public double Time { get; private set; }

    public float Length { get; private set; }

    public bool Loops { get; private set; }

    public bool HasEnded => !Loops && Time >= 1;

    public StateInfo Info => State == null ? default : new StateInfo(State, Length, Loops, Time);

    /// <summary>The playing clips by descending weight. The list is replaced, never modified.</summary>
    public IReadOnlyList<AnimationClip> Clips
    {
        get
        {
            if (State == null)
                return [];
            Mix();
            if (!IsUpToDate())
                _clips = _shares.ConvertAll(static share => share.Clip).ToArray();
            return _clips;
        }
    }

    /// <summary>How long a state would take with the present parameters.</summary>
    public static float LengthOf(AnimatorState state, Animator animator)
    {
        if (state.Motion?.Clip is { } clip)
            return clip.Length;
        var trial = new Playhead(animator);
        trial.Begin(state, 0);
        return trial.Length;
    }

    public void Begin(AnimatorState state, double time)
    {
        State = state;
        Time = double.IsFinite(time) ? time : 0;
        Mix();
    }

    public void Stop()
    {
        State = null;
        _shares.Clear();
    }

    /// <summary>Advances the time and collects the events that it passes.</summary>
    public void Advance(double seconds, List<ClipEvent> passed)
    {
        Mix();
        var before = Time;
        Time += seconds / Length;
        if (_shares.Count > 0 && _shares[0].Clip.Events.Count > 0)
            ClipEvents.Collect(_shares[0].Clip, before, Time, passed);
    }

    public void Sample(ClipSet set, Pose pose, float weight)
    {
        foreach (var share in _shares)
            set.Sample(share.Clip, share.Clip.Within(Time * share.Clip.Length), pose, share.Weight * weight);
    }

    /// <summary>Recomputes the clips and weights from the current parameters.</summary>
    private void Mix()
    {
        var motion = State!.Motion;
        if (motion?.Clip is { } only && _shares.Count == 1 && _shares[0].Clip == only)
            return;
        _shares.Clear();
        if (motion != null)
            Add(motion, 1);
        Length = 0;
        Loops = false;
        foreach (var share in _shares)
        {
            Length += share.Clip.Length * share.Weight;
            Loops |= share.Clip.Loops;
        }

        if (_shares.Count == 0)
            Length = LengthOfNothing;
        else if (_shares.Count > 1)
            _shares.Sort(static (a, b) => b.Weight.CompareTo(a.Weight));
    }

    private void Add(Motion motion, float weight)
    {
        if (motion.Clip is { } clip)
        {
            _shares.Add(new WeightedClip(clip, weight));
            return;
        }

        var points = motion.Points;
        if (points.Count == 0)
            return;
        var value = animator.GetFloat(motion.Parameter!);
        var above = 0;
        while (above < points.Count && points[above].Threshold <= value)
            above++;
        if (above == 0 || above == points.Count)
        {
            Add(points[Math.Max(above - 1, 0)].Motion, weight);
            return;
        }

        var below = points[above - 1];
        var share = (value - below.Threshold) / (points[above].Threshold - below.Threshold);
        Add(below.Motion, weight * (1 - share));
        if (share > 0)
            Add(points[above].Motion, weight * share);
    }

    private bool IsUpToDate()
    {
        if (_clips.Length != _shares.Count)
            return false;
        for (var i = 0; i < _clips.Length; i++)
        {
            if (_clips[i] != _shares[i].Clip)
                return false;
        }

        return true;
    }
}
