using System.Collections.Generic;

namespace WrenfoldTools.Animators;

/// <summary>What the program asks of one state, gathered from all places that play it.</summary>
public sealed class StateNeeds(string name)
{
    public string Name { get; } = name;

    /// <summary>Whether it must go on until something else is played, must end, or may do either.</summary>
    public bool? Loops { get; set; }

    /// <summary>How long the program gives it, or 0.</summary>
    public float Seconds { get; set; }

    /// <summary>Whether it must last exactly so long, since a timer stands for its end.</summary>
    public bool IsExact { get; set; }

    /// <summary>Whether it must last at least so long.</summary>
    public bool IsLeast { get; set; }

    /// <summary>The state to which the controller must go on by itself.</summary>
    public string? Next { get; set; }

    /// <summary>The texts of events, in the order in which they come.</summary>
    public List<string> Events { get; } = [];
}
