namespace GameEngine;

/// <summary>The way in which a sprite fills a given size.</summary>
public enum SpriteMode
{
    /// <summary>The sprite keeps its original size.</summary>
    Simple,

    /// <summary>The corners keep their size, and the edges and the centre are stretched.</summary>
    Sliced,

    /// <summary>The corners keep their size, and the edges and the centre are repeated.</summary>
    Tiled,
}
