namespace GameEngine;

/// <summary>Sets its children side by side, from left to right.</summary>
public sealed class UiRow : UiLine
{
    private protected override int Direction => 0;
}
