namespace GameEngine;

/// <summary>Consecutive vertices of a <see cref="UiShape"/> that use the same texture and shader variant.</summary>
/// <param name="First">The index of the first vertex.</param>
/// <param name="Count">The number of vertices.</param>
/// <param name="Texture">The texture; null for plain colour.</param>
/// <param name="IsGlyphs">Whether the texture is a distance field of glyphs.</param>
/// <param name="IsSolid">Whether all vertices are untextured and opaque.</param>
internal readonly record struct UiRun(int First, int Count, Texture? Texture, bool IsGlyphs, bool IsSolid);
