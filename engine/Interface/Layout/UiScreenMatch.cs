namespace GameEngine;

/// <summary>Which side of the screen decides the scale of a canvas.</summary>
public enum UiScreenMatch
{
    /// <summary>Width and height, weighed by the match value.</summary>
    WidthOrHeight,

    /// <summary>The canvas is never smaller than the reference size.</summary>
    Expand,

    /// <summary>The canvas is never larger than the reference size.</summary>
    Shrink,
}
