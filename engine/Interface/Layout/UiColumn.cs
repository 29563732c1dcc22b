namespace GameEngine;

/// <summary>Lays out its children in a column, from top to bottom.</summary>
public sealed class UiColumn : UiLinearLayout
{
    private protected override int Direction => 1;
}
