namespace GameEngine;

/// <summary>A side of a rectangle.</summary>
public enum UiSide
{
    Left,
    Bottom,
    Right,
    Top,
}
