using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Plays one state of an animator.</summary>
internal sealed class Playhead(Animator animator)
{
    private const float EmptyStateSeconds = 1;

    private readonly List<WeightedClip> _weightedClips = [];
    private AnimationClip[] _clips = [];

    /// <summary>The state that is playing, or null.</summary>
    public AnimatorState? State { get; private set; }

    /// <summary>The time as a fraction of <see cref="Length"/>. It keeps growing after the end of the state.</summary>
    public double NormalizedTime { get; private set; }

    public float Length { get; private set; }

    public bool Loops { get; private set; }

    public bool HasEnded => !Loops && NormalizedTime >= 1;

    public StateInfo Info => State == null ? default : new StateInfo(State, Length, Loops, NormalizedTime);

    /// <summary>The current clips by descending weight. The returned list never changes.</summary>
    public IReadOnlyList<AnimationClip> Clips
    {
        get
        {
            if (State == null)
                return [];
            UpdateWeights();
            _clips = ClipArray.Update(_clips, _weightedClips, static weightedClip => weightedClip.Clip);
            return _clips;
        }
    }

    /// <summary>Returns the length that a state has with the animator's current parameters.</summary>
    public static float LengthOf(AnimatorState state, Animator animator)
    {
        if (state.Motion?.Clip is { } clip)
            return clip.Length;
        var playhead = new Playhead(animator);
        playhead.Begin(state, 0);
        return playhead.Length;
    }

    public void Begin(AnimatorState state, double time)
    {
        State = state;
        NormalizedTime = double.IsFinite(time) ? time : 0;
        UpdateWeights();
    }

    public void Stop()
    {
        State = null;
        _weightedClips.Clear();
    }

    /// <summary>Advances the time, and collects the events of the clip with the highest weight that are passed.</summary>
    public void Advance(double seconds, List<ClipEvent> passedEvents)
    {
        UpdateWeights();
        var before = NormalizedTime;
        NormalizedTime += seconds / Length;
        if (_weightedClips.Count > 0 && _weightedClips[0].Clip.Events.Count > 0)
            ClipEvents.Collect(_weightedClips[0].Clip, before, NormalizedTime, passedEvents);
    }

    public void Sample(ClipSet set, Pose pose, float weight)
    {
        foreach (var (clip, clipWeight) in _weightedClips)
            set.Sample(clip, clip.TimeInClip(NormalizedTime * clip.Length), pose, clipWeight * weight);
    }

    /// <summary>Updates the clips, their weights and the length from the animator's current parameters.</summary>
    private void UpdateWeights()
    {
        var motion = State!.Motion;
        if (motion?.Clip is { } only && _weightedClips.Count == 1 && _weightedClips[0].Clip == only)
            return;
        _weightedClips.Clear();
        if (motion != null)
            AddMotion(motion, 1);
        Length = 0;
        Loops = false;
        foreach (var (clip, weight) in _weightedClips)
        {
            Length += clip.Length * weight;
            Loops |= clip.Loops;
        }

        if (_weightedClips.Count == 0)
            Length = EmptyStateSeconds;
        else if (_weightedClips.Count > 1)
            _weightedClips.Sort(static (a, b) => b.Weight.CompareTo(a.Weight));
    }

    private void AddMotion(AnimatorMotion motion, float weight)
    {
        if (motion.Clip is { } clip)
        {
            _weightedClips.Add(new WeightedClip(clip, weight));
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
            AddMotion(points[Math.Max(above - 1, 0)].Motion, weight);
            return;
        }

        var below = points[above - 1];
        var fraction = (value - below.Threshold) / (points[above].Threshold - below.Threshold);
        AddMotion(below.Motion, weight * (1 - fraction));
        if (fraction > 0)
            AddMotion(points[above].Motion, weight * fraction);
    }
}
