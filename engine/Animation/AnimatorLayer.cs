using System.Collections.Generic;

namespace GameEngine;

/// <summary>A state machine of an animator controller. Layers above the first override the properties that their clips animate.</summary>
public sealed class AnimatorLayer
{
    private readonly Dictionary<string, AnimatorState> _byName = [];

    public AnimatorLayer(string name, IReadOnlyList<AnimatorState> states, string defaultState = AnimatorState.DefaultName)
    {
        Name = name;
        States = states;
        foreach (var state in states)
        {
            state.AttachTo(name);
            _byName.TryAdd(state.Name, state);
            _byName.TryAdd(state.Path, state);
        }

        Default = Find(defaultState) ?? states[0];
    }

    public string Name { get; }

    public IReadOnlyList<AnimatorState> States { get; }

    public AnimatorState Default { get; }

    /// <summary>The transitions that can start in any state of the layer.</summary>
    public IReadOnlyList<AnimatorTransition> Transitions { get; init; } = [];

    /// <summary>Returns the state with a name or path ("Layer.State"), or null.</summary>
    public AnimatorState? Find(string nameOrPath) => _byName.GetValueOrDefault(nameOrPath);
}
