using System.Collections.Generic;

namespace WrenfoldTools.Animators;

/// <summary>The program's needs for one animator state or clip, collected from all places that play it.</summary>
public sealed class StateNeeds(string name)
{
    public string Name { get; } = name;

    /// <summary>True if the state must loop or lead to another state, false if it must end, null if it may do either.</summary>
    public bool? Loops { get; set; }

    public RequiredLength Length { get; set; }

    /// <summary>The state that must follow automatically, or null.</summary>
    public string? Next { get; set; }

    /// <summary>The texts of the events that the state must raise.</summary>
    public List<string> Events { get; } = [];
}
