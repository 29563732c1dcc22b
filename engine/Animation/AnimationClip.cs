using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A piece of movement: values of objects over time, and the events that come with it.</summary>
public sealed class AnimationClip(string name, float length = 1, bool loops = false) : EngineObject(name)
{
    /// <summary>In seconds; never 0.</summary>
    public float Length { get; } = length > 0 && float.IsFinite(length) ? length : 1;

    public bool Loops { get; } = loops;

    /// <summary>What moves. No value stands here twice.</summary>
    public IReadOnlyList<KeyedValues> Values { get; init; } = [];

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>The time within the clip that is seen after so many seconds.</summary>
    internal float Within(double seconds)
    {
        if (!Loops)
            return (float)Math.Clamp(seconds, 0, Length);
        return (float)(seconds - Math.Floor(seconds / Length) * Length);
    }
}
