using System.Numerics;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>The sparks of a right answer and the confetti of a game that is won.</summary>
public sealed class Cheer : ScriptComponent
{
    // The template fills these.
    private ParticleSystem _sparks = null!;
    private ParticleSystem _confetti = null!;

    public void Sparkle(Vector3 place)
    {
        _sparks.Transform.Position = place;
        _sparks.Play();
        _sparks.Emit(22);
    }

    public void ThrowConfetti() => _confetti.Play();
}
