using System.Collections.Generic;

namespace GameEngine;

/// <summary>A piece of movement: values of objects over time, and the events that come with it.</summary>
public sealed class AnimationClip(string name, float length = 1, bool loops = false) : EngineObject(name)
{
    /// <summary>In seconds; never 0.</summary>
    public float Length { get; } = length > 0 && float.IsFinite(length) ? length : 1;

    public bool Loops { get; } = loops;

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];
}
