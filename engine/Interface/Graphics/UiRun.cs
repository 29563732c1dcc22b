namespace GameEngine;

/// <summary>Consecutive vertices of a <see cref="UiShape"/> that use the same texture and shader variant.</summary>
/// <param name="Texture">Null for plain colour.</param>
/// <param name="IsSolid">Whether it is plain colour without any transparency.</param>
internal readonly record struct UiRun(int First, int Count, Texture? Texture, bool IsGlyphs, bool IsSolid);
