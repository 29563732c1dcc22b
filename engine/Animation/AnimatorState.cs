using System.Collections.Generic;

namespace GameEngine;

/// <summary>One thing that an animator can be doing.</summary>
public sealed class AnimatorState(string name, Motion? motion = null)
{
    public string Name { get; } = name;

    /// <summary>The name of the layer, a dot and the name.</summary>
    public string Path { get; private set; } = name;

    /// <summary>Null: nothing moves, for one second.</summary>
    public Motion? Motion { get; } = motion;

    /// <summary>The ways out of this state, in the order in which they are tried.</summary>
    public IReadOnlyList<AnimatorTransition> Ways { get; init; } = [];

    /// <summary>The state that follows by itself at the end; null: the last picture is held.</summary>
    public string? Next { get; init; }

    /// <summary>The same for the same path in every run; never 0.</summary>
    internal int Id { get; private set; }

    internal void Join(string layer)
    {
        Path = $"{layer}.{Name}";
        Id = StableHash.Of(Path);
    }
}
