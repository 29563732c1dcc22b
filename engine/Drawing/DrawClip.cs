namespace GameEngine;

/// <summary>What is cut away: the default value cuts nothing.</summary>
/// <param name="Area">The visible part in pixels of the target; empty: all.</param>
/// <param name="StencilLevel">How many masks lie around; drawn only where all of them have drawn.</param>
/// <param name="WritesStencil">Whether this is a mask, which raises the level where it draws.</param>
internal readonly record struct DrawClip(Rect Area, int StencilLevel, bool WritesStencil);
