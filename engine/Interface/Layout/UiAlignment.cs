namespace GameEngine;

/// <summary>Where something smaller stands in something larger.</summary>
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
