namespace GameEngine;

/// <summary>The ways in which a <see cref="UiScaler"/> fits its reference size to a screen with another aspect ratio.</summary>
public enum UiMatchMode
{
    /// <summary>Width and height are weighted by <see cref="UiScaler.MatchValue"/>.</summary>
    WidthOrHeight,

    /// <summary>The whole reference size fits on the screen.</summary>
    Expand,

    /// <summary>The reference size fills the whole screen.</summary>
    Shrink,
}
