using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>An animation: keyframed object properties and their events.</summary>
public sealed class AnimationClip(string name, float length = 1, bool loops = false) : EngineObject(name)
{
    /// <summary>The length in seconds; never 0.</summary>
    public float Length { get; } = length > 0 && float.IsFinite(length) ? length : 1;

    public bool Loops { get; } = loops;

    /// <summary>The animated properties, each listed once.</summary>
    public IReadOnlyList<KeyedValues> Values { get; init; } = [];

    /// <summary>The events, ordered by time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Converts elapsed seconds to a time within the clip.</summary>
    internal float Within(double seconds)
    {
        if (!Loops)
            return (float)Math.Clamp(seconds, 0, Length);
        return (float)(seconds - Math.Floor(seconds / Length) * Length);
    }
}
