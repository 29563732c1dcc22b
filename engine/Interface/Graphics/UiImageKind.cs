namespace GameEngine;

/// <summary>How an image fills its rectangle.</summary>
public enum UiImageKind
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>The corners keep their size, edges and middle stretch.</summary>
    Sliced,

    /// <summary>The corners keep their size, edges and middle repeat.</summary>
    Tiled,

    /// <summary>Shown up to a share of it.</summary>
    Filled,
}
