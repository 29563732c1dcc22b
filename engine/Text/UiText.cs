namespace GameEngine;

/// <summary>A text on a canvas. Its font size is in units of the canvas.</summary>
public class UiText : RichText
{
    private protected override float Unit => 1;
}
