namespace GameEngine;

/// <summary>The space that a layout leaves free along each side, in whole units.</summary>
public readonly record struct UiPadding(int Left, int Right, int Top, int Bottom)
{
    public int Horizontal => Left + Right;

    public int Vertical => Top + Bottom;
}
