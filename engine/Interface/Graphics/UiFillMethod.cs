namespace GameEngine;

/// <summary>The ways in which a filled image grows with its fill amount.</summary>
public enum UiFillMethod
{
    /// <summary>From one side to the other.</summary>
    Linear,

    /// <summary>Around the centre, like the hand of a clock.</summary>
    Radial,
}
