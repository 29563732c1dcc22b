using System.Collections.Generic;

namespace GameEngine;

/// <summary>One state of an animator layer.</summary>
public sealed class AnimatorState(string name, Motion? motion = null)
{
    public string Name { get; } = name;

    /// <summary>The name of the layer, a dot and the name.</summary>
    public string Path { get; private set; } = name;

    /// <summary>The motion to play; null is an empty state that lasts one second.</summary>
    public Motion? Motion { get; } = motion;

    /// <summary>The transitions out of this state, in the order in which they are tested.</summary>
    public IReadOnlyList<AnimatorTransition> Transitions { get; init; } = [];

    /// <summary>The state that follows automatically; null holds the last pose.</summary>
    public string? Next { get; init; }

    /// <summary>A hash of the path that is stable between runs and never 0.</summary>
    internal int Id { get; private set; }

    internal void Join(string layer)
    {
        Path = $"{layer}.{Name}";
        Id = StableHash.Of(Path);
    }
}
