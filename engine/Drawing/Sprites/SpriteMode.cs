namespace GameEngine;

/// <summary>The way in which a sprite uses the size of its <see cref="SpriteRenderer"/>.</summary>
public enum SpriteMode
{
    /// <summary>The sprite keeps its original size.</summary>
    Simple,

    /// <summary>The corners keep their size, and the edges and the centre are stretched.</summary>
    Sliced,

    /// <summary>The corners keep their size, and the edges and the centre are repeated.</summary>
    Tiled,
}
