using System.Numerics;

namespace GameEngine;

/// <summary>A finger on the screen.</summary>
/// <param name="Id">An id that is constant while the finger stays down.</param>
/// <param name="Position">In pixels from the lower left.</param>
/// <param name="HasJustBegun">Whether it came down in this frame.</param>
public readonly record struct Touch(long Id, Vector2 Position, bool HasJustBegun);
