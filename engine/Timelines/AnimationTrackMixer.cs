using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Passes the clips of an <see cref="AnimationTrack"/> to the animator, with their current times and weights.</summary>
internal sealed class AnimationTrackMixer : TimelineBehaviour
{
    /// <summary>The last pose of a clip is taken this long before its end, because a looping animation would start again there.</summary>
    private const double EndMarginSeconds = 1e-6;

    private readonly IReadOnlyList<TimelineClip> _clips;
    private readonly PoseInput[] _inputs;
    private readonly TrackPose _pose;
    private Animator? _animator;
    private double _end;

    public AnimationTrackMixer(IReadOnlyList<TimelineClip> clips)
    {
        _clips = clips;
        _inputs = new PoseInput[clips.Count];
        var animations = new List<AnimationClip>();
        for (var i = 0; i < _inputs.Length; i++)
        {
            _inputs[i] = new PoseInput(clips[i].AnimationClip);
            if (clips[i].AnimationClip is { } clip && !animations.Contains(clip))
                animations.Add(clip);
        }

        _pose = new TrackPose(animations);
    }

    public override void GraphStarted(Playable playable) => _end = playable.Graph.Director.Timeline!.Duration - EndMarginSeconds;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        SetAnimator(TimelineOutput.ComponentOf<Animator>(playerData));
        if (_animator == null)
            return;
        var time = Math.Min(playable.Graph.Root.Time, _end);
        for (var i = 0; i < _inputs.Length; i++)
        {
            UpdateInput(i, time);
            // An inactive animator would keep these events, and raise all of them at once when it becomes active again.
            if (_animator.IsLive)
                CollectEvents(_clips[i], playable.Graph.Root.Time, info.Seconds);
        }

        _pose.SetInputs(_inputs);
    }

    public override void Removed(Playable playable) => SetAnimator(null);

    private void SetAnimator(Animator? animator)
    {
        if (_animator == animator)
            return;
        if (_animator != null && _animator.Track == _pose)
            _animator.Track = null;
        _animator = animator;
        if (animator != null)
            animator.Track = _pose;
    }

    private void UpdateInput(int index, double time)
    {
        var clip = _clips[index];
        var input = _inputs[index];
        var next = index + 1 < _clips.Count ? _clips[index + 1] : null;
        var isOver = time >= clip.End;
        var isReplaced = isOver && (clip.AfterEnd == ClipAfterEnd.Nothing || (next != null && time >= next.Start));
        input.Weight = 0;
        if (input.Clip == null || time < clip.Start || isReplaced)
            return;
        input.Weight = isOver ? 1 : clip.WeightAt(time, index > 0 ? _clips[index - 1] : null, next);
        var timeInClip = isOver && clip.AfterEnd == ClipAfterEnd.Hold ? clip.Duration - EndMarginSeconds : time - clip.Start;
        if (isOver && clip.AfterEnd == ClipAfterEnd.Loop && clip.Duration > 0)
            timeInClip %= clip.Duration;
        input.Time = timeInClip + ((AnimationClipAsset)clip.Asset!).ClipIn;
    }

    /// <summary>Collects the events that a clip has passed since the last frame. A clip that is held or repeated after its end raises none.</summary>
    private void CollectEvents(TimelineClip clip, double time, float seconds)
    {
        var timeInClip = time - clip.Start;
        var from = Math.Max(timeInClip - seconds, 0);
        var to = Math.Min(timeInClip, clip.Duration);
        if (clip.Asset is AnimationClipAsset { Clip: { } animation } asset && from < to)
            ClipEvents.Collect(animation, (asset.ClipIn + from) / animation.Length, (asset.ClipIn + to) / animation.Length, _pose.PassedEvents);
    }
}
