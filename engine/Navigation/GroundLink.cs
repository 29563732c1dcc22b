using System.Numerics;

namespace GameEngine;

/// <summary>The gap through which one leaves a triangle of the ground for the next, as seen when going out.</summary>
internal readonly record struct GroundLink(GroundTriangle To, Vector2 Left, Vector2 Right);
