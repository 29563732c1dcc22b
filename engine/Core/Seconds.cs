namespace GameEngine;

/// <summary>Yielded by a <see cref="Routine"/> to resume after a number of seconds of game time.</summary>
public sealed class Seconds(float duration)
{
    public float Duration { get; } = duration;
}
