using System.Collections.Generic;

namespace GameEngine;

/// <summary>Shows a mix of clips on an animator in place of any state, until it is ended.</summary>
public sealed class PoseBlend
{
    private readonly Animator _animator;

    /// <summary>Takes the animator over; the picture comes with the next frame, or with <see cref="Evaluate"/>.</summary>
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

    /// <summary>Whether the blend still holds the animator.</summary>
    public bool IsValid => _animator.Exists() && _animator.Blend == this;

    /// <summary>Whether it moves on with the game's time; otherwise only with <see cref="Evaluate"/>.</summary>
    public bool Runs { get; set; } = true;

    internal ClipSet Set { get; }

    /// <summary>Moves all clips on by so many seconds, 0 included, and writes the picture at once.</summary>
    public void Evaluate(float seconds)
    {
        if (!IsValid || !float.IsFinite(seconds))
            return;
        Advance(seconds);
        _animator.WritePicture();
    }

    /// <summary>Lets go of the animator, whose picture stays until something else writes. Ending twice is harmless.</summary>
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
