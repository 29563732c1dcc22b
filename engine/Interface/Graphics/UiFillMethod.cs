namespace GameEngine;

/// <summary>The ways in which a filled image grows with its fill amount.</summary>
public enum UiFillMethod
{
    /// <summary>The image grows from one side to the other.</summary>
    Linear,

    /// <summary>The image grows around its centre, like a pie chart.</summary>
    Radial,
}
