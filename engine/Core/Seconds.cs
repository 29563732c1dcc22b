namespace GameEngine;

/// <summary>Yielded by a <see cref="Routine"/>: go on after so many seconds of game time.</summary>
public sealed class Seconds(float duration)
{
    public float Duration { get; } = duration;
}
