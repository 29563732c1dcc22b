using System.Collections.Generic;

namespace WrenfoldTools.Animators;

/// <summary>What the program asks of one controller.</summary>
/// <param name="Path">Where it lies in the pack.</param>
/// <param name="IsActor">Whether it has the states and parameters that all actors share.</param>
public sealed record ControllerNeeds(string Path, bool IsActor)
{
    /// <summary>The states of each layer.</summary>
    public List<List<StateNeeds>> Layers { get; } = [[]];

    /// <summary>The names of the upper layers.</summary>
    public List<string> LayerNames { get; } = ["Base"];

    /// <summary>The name of each parameter with its kind, or null if anything will do.</summary>
    public List<(string Name, string? Kind)> Parameters { get; } = [];

    /// <summary>Clips that stand behind no state of their own, with their events.</summary>
    public List<StateNeeds> Clips { get; } = [];

    /// <summary>Clips that the program asks for by name.</summary>
    public HashSet<string> ClipNames { get; } = [];

    /// <summary>Events that must come from the default state, whatever its name.</summary>
    public List<string> DefaultEvents { get; } = [];

    /// <summary>How long the first clip must last at least, since a change of controllers ends with it.</summary>
    public float FirstClipSeconds { get; set; }

    public StateNeeds? Find(string state) => Layers[0].Find(needs => needs.Name == state);
}
