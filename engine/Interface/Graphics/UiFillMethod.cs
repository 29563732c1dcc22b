namespace GameEngine;

/// <summary>How a filled image grows.</summary>
public enum UiFillMethod
{
    /// <summary>From one side to the other.</summary>
    Linear,

    /// <summary>Around the middle, like the hand of a clock.</summary>
    Radial,
}
