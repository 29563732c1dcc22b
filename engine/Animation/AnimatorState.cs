using System.Collections.Generic;

namespace GameEngine;

/// <summary>A state of an <see cref="AnimatorLayer"/>.</summary>
public sealed class AnimatorState(string name, AnimatorMotion? motion = null)
{
    /// <summary>The name of the state in which a layer starts unless it names another.</summary>
    public const string DefaultName = "Default";

    public string Name { get; } = name;

    /// <summary>The names of the layer and the state, separated by a dot.</summary>
    public string Path { get; private set; } = name;

    /// <summary>The motion to play; null is an empty state that lasts one second.</summary>
    public AnimatorMotion? Motion { get; } = motion;

    /// <summary>The transitions from this state, in the order in which they are tested.</summary>
    public IReadOnlyList<AnimatorTransition> Transitions { get; init; } = [];

    /// <summary>The name of the state that follows when this one ends; null to hold the last pose. Looping states never end.</summary>
    public string? Next { get; init; }

    /// <summary>A hash of the path that is stable between runs and never 0.</summary>
    internal int Id { get; private set; }

    internal void AttachTo(string layer)
    {
        Path = $"{layer}.{Name}";
        Id = StableHash.Of(Path);
    }
}
