using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>An animation, which consists of keyframed object properties and events.</summary>
public sealed class AnimationClip(string name, float length = 1, bool loops = false) : EngineObject(name)
{
    /// <summary>The length in seconds, which is always positive.</summary>
    public float Length { get; } =
        length > 0 && float.IsFinite(length) ? length : throw new ArgumentOutOfRangeException(nameof(length), $"The clip {name} has no length.");

    public bool Loops { get; } = loops;

    /// <summary>The animated properties, each listed once.</summary>
    public IReadOnlyList<KeyedValues> Values { get; init; } = [];

    /// <summary>The events, ordered by time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    /// <summary>Converts a playback time in seconds to a time between 0 and <see cref="Length"/>.</summary>
    internal float TimeInClip(double seconds)
    {
        if (!Loops)
            return (float)Math.Clamp(seconds, 0, Length);
        return (float)(seconds - Math.Floor(seconds / Length) * Length);
    }
}
