namespace GameEngine;

/// <summary>A text on a canvas; a unit of font size is a unit of the canvas.</summary>
public class UiText : RichText
{
    private protected override float Unit => 1;
}
