using System.Collections.Generic;

namespace GameEngine;

/// <summary>Overrides an animator's states with a blend of clips until it is ended.</summary>
public sealed class PoseBlend
{
    private readonly Animator _animator;

    /// <summary>Takes control of the animator. The pose is applied in the next frame, or by <see cref="Evaluate"/>.</summary>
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

    /// <summary>Whether the blend still controls the animator.</summary>
    public bool IsValid => _animator.Exists() && _animator.Blend == this;

    /// <summary>Whether the blend advances with game time; otherwise only <see cref="Evaluate"/> advances it.</summary>
    public bool Runs { get; set; } = true;

    internal ClipSet Set { get; }

    /// <summary>Advances all clips by a time, which may be 0, and applies the pose immediately.</summary>
    public void Evaluate(float seconds)
    {
        if (!IsValid || !float.IsFinite(seconds))
            return;
        Advance(seconds);
        _animator.ApplyPose();
    }

    /// <summary>Releases the animator, which keeps its pose until something else changes it. Safe to call twice.</summary>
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
                Set.Sample(clip, clip.Within(input.Time), pose, input.Weight);
        }
    }
}
