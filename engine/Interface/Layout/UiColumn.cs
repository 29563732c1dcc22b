namespace GameEngine;

/// <summary>Sets its children below each other, from top to bottom.</summary>
public sealed class UiColumn : UiLine
{
    private protected override int Direction => 1;
}
