namespace GameEngine;

/// <summary>The ways in which an image fills its rectangle.</summary>
public enum UiImageKind
{
    /// <summary>The whole sprite is stretched.</summary>
    Simple,

    /// <summary>The corners keep their size, while the edges and the centre are stretched.</summary>
    Sliced,

    /// <summary>The corners keep their size, while the edges and the centre are repeated.</summary>
    Tiled,

    /// <summary>Only a fraction of the sprite is shown, as in a progress bar.</summary>
    Filled,
}
