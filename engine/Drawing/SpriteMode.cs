namespace GameEngine;

/// <summary>How a sprite fills a size other than its own.</summary>
public enum SpriteMode
{
    /// <summary>Always in its own size.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and middle stretch.</summary>
    Sliced,

    /// <summary>Corners keep their size, edges and middle repeat.</summary>
    Tiled,
}
