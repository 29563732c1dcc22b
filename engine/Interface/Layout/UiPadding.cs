namespace GameEngine;

/// <summary>Room kept free along the sides, in whole units.</summary>
public readonly record struct UiPadding(int Left, int Right, int Top, int Bottom)
{
    public int Horizontal => Left + Right;

    public int Vertical => Top + Bottom;
}
