using System.Numerics;

namespace GameEngine;

/// <summary>The portal from one navmesh triangle to the next, oriented in the direction of travel.</summary>
internal readonly record struct GroundLink(GroundTriangle To, Vector2 Left, Vector2 Right);
