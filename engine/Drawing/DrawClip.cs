namespace GameEngine;

/// <summary>The scissor and stencil clipping of a draw item. The default value clips nothing.</summary>
/// <param name="Area">The visible area in pixels of the target; empty if everything is visible.</param>
/// <param name="StencilLevel">The number of enclosing masks; the item is drawn only inside all of them.</param>
/// <param name="WritesStencil">Whether this is a mask, which raises the level where it draws.</param>
internal readonly record struct DrawClip(Rect Area, int StencilLevel, bool WritesStencil);
