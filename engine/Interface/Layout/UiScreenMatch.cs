namespace GameEngine;

/// <summary>The ways to scale a canvas on a screen whose aspect ratio differs from the reference size.</summary>
public enum UiScreenMatch
{
    /// <summary>The scale is a weighted average of the widths' and the heights' ratios.</summary>
    WidthOrHeight,

    /// <summary>The canvas is never smaller than the reference size. Not used at present.</summary>
    Expand,

    /// <summary>The canvas is never larger than the reference size. Not used at present.</summary>
    Shrink,
}
