namespace GameEngine;

/// <summary>The ways in which a <see cref="UiScaler"/> determines the scale factor of its canvas.</summary>
public enum UiScaleMode
{
    /// <summary>The scale factor is fixed.</summary>
    ConstantPixels,

    /// <summary>The scale factor depends on the size of the window.</summary>
    WithScreenSize,
}
