using System.Collections.Generic;

namespace GameEngine;

/// <summary>A blend of clips that overrides an animator's states until <see cref="End"/> is called.</summary>
public sealed class PoseBlend
{
    private readonly Animator _animator;

    /// <summary>Takes control of an animator. Its pose changes in the next animation pass.</summary>
    public PoseBlend(Animator animator, params IReadOnlyList<PoseInput> inputs)
    {
        _animator = animator;
        Inputs = inputs;
        var clips = new List<AnimationClip>();
        foreach (var input in inputs)
        {
            if (input.Clip != null)
                clips.Add(input.Clip);
        }

        Set = new ClipSet(clips);
        animator.Blend = this;
    }

    public IReadOnlyList<PoseInput> Inputs { get; }

    internal ClipSet Set { get; }

    /// <summary>Releases the animator, which returns to its states, or keeps its pose if it has none. Calling this twice is harmless.</summary>
    public void End()
    {
        if (_animator.Blend == this)
            _animator.Blend = null;
    }

    internal void Advance(float seconds)
    {
        for (var i = 0; i < Inputs.Count; i++)
            Inputs[i].Time += seconds;
    }

    internal void Sample(Pose pose)
    {
        for (var i = 0; i < Inputs.Count; i++)
        {
            if (Inputs[i] is { Clip: { } clip, Weight: > 0 } input)
                Set.Sample(clip, clip.TimeInClip(input.Time), pose, input.Weight);
        }
    }
}
