namespace GameEngine;

/// <summary>The alignment of content within a larger rectangle.</summary>
public enum UiAlignment
{
    UpperLeft,
    UpperCentre,
    UpperRight,
    MiddleLeft,
    MiddleCentre,
    MiddleRight,
    LowerLeft,
    LowerCentre,
    LowerRight,
}
