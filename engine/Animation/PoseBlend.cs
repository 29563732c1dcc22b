using System.Collections.Generic;

namespace GameEngine;

/// <summary>Shows a mix of clips on an animator that has no controller, until it is ended.</summary>
public sealed class PoseBlend
{
    private readonly Animator _animator;

    public PoseBlend(Animator animator, params IReadOnlyList<PoseInput> inputs)
    {
        _animator = animator;
        Inputs = inputs;
        animator.Blend = this;
    }

    public IReadOnlyList<PoseInput> Inputs { get; }

    /// <summary>Whether the blend still holds the animator.</summary>
    public bool IsValid => _animator.Exists() && _animator.Blend == this;

    /// <summary>Whether it moves on with the game's time; otherwise only with <see cref="Evaluate"/>.</summary>
    public bool Runs { get; set; } = true;

    /// <summary>Moves all clips on by so many seconds, 0 included, and writes the picture at once.</summary>
    public void Evaluate(float seconds)
    {
        if (IsValid)
            Advance(seconds);
    }

    /// <summary>Lets go of the animator. Ending twice is harmless.</summary>
    public void End()
    {
        if (_animator.Blend == this)
            _animator.Blend = null;
    }

    internal void Advance(float seconds)
    {
        foreach (var input in Inputs)
            input.Time += seconds;
    }
}
