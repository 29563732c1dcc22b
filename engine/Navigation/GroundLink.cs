using System.Numerics;

namespace GameEngine;

/// <summary>The portal from one navmesh triangle to a neighbour.</summary>
/// <param name="To">The neighbouring triangle.</param>
/// <param name="Left">The left end of the portal, seen in the direction of travel.</param>
/// <param name="Right">The right end of the portal.</param>
internal readonly record struct GroundLink(GroundTriangle To, Vector2 Left, Vector2 Right);
