namespace GameEngine;

/// <summary>How a canvas finds its scale factor.</summary>
public enum UiScaleMode
{
    /// <summary>It stays as it is set.</summary>
    ConstantPixels,

    /// <summary>It follows the size of the screen.</summary>
    WithScreenSize,
}
