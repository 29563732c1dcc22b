using System.Collections.Generic;

namespace WrenfoldTools.Animators;

/// <summary>The program's needs for one animator controller.</summary>
/// <param name="Path">The controller's path in the pack.</param>
/// <param name="IsActor">Whether it has the states and parameters that all actors share.</param>
public sealed record ControllerNeeds(string Path, bool IsActor)
{
    /// <summary>The states of each layer.</summary>
    public List<List<StateNeeds>> Layers { get; } = [[]];

    /// <summary>The name of each layer.</summary>
    public List<string> LayerNames { get; } = ["Base"];

    /// <summary>The name and kind of each parameter; the kind is null if any will do.</summary>
    public List<(string Name, string? Kind)> Parameters { get; } = [];

    /// <summary>Clips that belong to no state of the same name, with their events.</summary>
    public List<StateNeeds> Clips { get; } = [];

    /// <summary>The clips that the program finds by name.</summary>
    public HashSet<string> ClipNames { get; } = [];

    /// <summary>The events that the default state must raise, whatever its name.</summary>
    public List<string> DefaultEvents { get; } = [];

    /// <summary>The minimum length of the first clip, with which the cross-fade to this controller ends; 0 for any length.</summary>
    public float FirstClipSeconds { get; set; }

    public StateNeeds? Find(string state) => Layers[0].Find(needs => needs.Name == state);
}
