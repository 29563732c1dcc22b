namespace GameEngine;

/// <summary>The alignment of content within a larger rectangle.</summary>
/// <remarks>The members are numbered row by row from the upper left, and <see cref="UiAlignmentShare"/> calculates with these numbers.</remarks>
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
