using System.Collections.Generic;

namespace WrenfoldTools.Animators;

/// <summary>The program's needs for one animator state, collected from all places that play it.</summary>
public sealed class StateNeeds(string name)
{
    public string Name { get; } = name;

    /// <summary>True if the state must loop, false if it must end, null if it may do either.</summary>
    public bool? Loops { get; set; }

    /// <summary>The length that the program expects, or 0 for any length.</summary>
    public float Seconds { get; set; }

    /// <summary>Whether the state must last exactly <see cref="Seconds"/>, because the program uses a timer instead of waiting for its end.</summary>
    public bool IsExact { get; set; }

    /// <summary>Whether the state may last longer than <see cref="Seconds"/>, but not shorter.</summary>
    public bool IsMinimum { get; set; }

    /// <summary>The state that must follow automatically, or null.</summary>
    public string? Next { get; set; }

    /// <summary>The texts of the events that the state must raise, in order.</summary>
    public List<string> Events { get; } = [];
}
