using System.Numerics;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>The particle systems of a 2D game: sparks for a right answer and confetti for the end of the game.</summary>
public sealed class Cheer : ScriptComponent
{
    private const int SparkCount = 22;

    // Set by the template.
    private ParticleSystem _sparks = null!;
    private ParticleSystem _confetti = null!;

    public void Sparkle(Vector3 place)
    {
        _sparks.Transform.Position = place;
        _sparks.Play();
        _sparks.Emit(SparkCount);
    }

    public void ThrowConfetti() => _confetti.Play();
}
