using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Hands the clips of an <see cref="AnimationTrack"/> to its animator, with their times and weights.</summary>
internal sealed class AnimationTrackMixer : TimelineBehaviour
{
    /// <summary>Keeps a clip that ends with the timeline on its last pose until the graph ends.</summary>
    private const double JustBefore = 1e-6;

    private readonly IReadOnlyList<TimelineClip> _clips;
    private readonly PoseInput[] _inputs;
    private readonly TrackPose _pose;
    private Animator? _animator;
    private double _end;

    public AnimationTrackMixer(IReadOnlyList<TimelineClip> clips)
    {
        _clips = clips;
        _inputs = new PoseInput[clips.Count];
        var moves = new List<AnimationClip>();
        for (var i = 0; i < _inputs.Length; i++)
        {
            _inputs[i] = new PoseInput(clips[i].AnimationClip);
            if (clips[i].AnimationClip is { } clip && !moves.Contains(clip))
                moves.Add(clip);
        }

        _pose = new TrackPose(moves);
    }

    public override void GraphStarted(Playable playable) => _end = playable.Graph.Director.Timeline!.Duration - JustBefore;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        Take(playerData as Animator ?? (playerData as SceneObject)?.Get<Animator>() ?? (playerData as Component)?.Get<Animator>());
        if (_animator == null)
            return;
        var time = Math.Min(playable.Graph.Root.Time, _end);
        for (var i = 0; i < _inputs.Length; i++)
            Place(i, time, info.Seconds);
        _pose.Show(_inputs);
    }

    public override void Removed(Playable playable) => Take(null);

    private void Take(Animator? animator)
    {
        if (_animator == animator)
            return;
        if (_animator != null && _animator.Track == _pose)
            _animator.Track = null;
        _animator = animator;
        if (animator != null)
            animator.Track = _pose;
    }

    private void Place(int index, double time, float seconds)
    {
        var clip = _clips[index];
        var input = _inputs[index];
        var next = index + 1 < _clips.Count ? _clips[index + 1] : null;
        var isOver = time >= clip.End;
        input.Weight = 0;
        if (input.Clip == null || time < clip.Start || (isOver && (clip.AfterEnd == ClipAfterEnd.Nothing || (next != null && time >= next.Start))))
            return;
        input.Weight = isOver ? 1 : clip.WeightAt(time, index > 0 ? _clips[index - 1] : null, next);
        var shown = isOver && clip.AfterEnd == ClipAfterEnd.Hold ? clip.Duration - JustBefore : time - clip.Start;
        if (isOver && clip.AfterEnd == ClipAfterEnd.Loop && clip.Duration > 0)
            shown %= clip.Duration;
        input.Time = shown + ((AnimationClipAsset)clip.Asset!).ClipIn;
        if (!isOver && seconds > 0)
            ClipEvents.Collect(input.Clip, Math.Max(input.Time - seconds, 0) / input.Clip.Length, input.Time / input.Clip.Length, _pose.Passed);
    }
}
