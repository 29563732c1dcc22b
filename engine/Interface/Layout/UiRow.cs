namespace GameEngine;

/// <summary>Lays out its children in a row, from left to right.</summary>
public sealed class UiRow : UiLinearLayout
{
    private protected override int Direction => 0;
}
