using System.Numerics;

namespace GameEngine;

/// <summary>A touch on the screen.</summary>
/// <param name="Id">An id that stays the same until the finger is lifted.</param>
/// <param name="Position">The position in pixels from the lower left corner of the window.</param>
/// <param name="HasJustBegun">Whether the touch began in this frame.</param>
public readonly record struct Touch(long Id, Vector2 Position, bool HasJustBegun);
