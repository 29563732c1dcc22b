using System.Numerics;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>The point of the scene under the pointer, and the front-most collider there, if any.</summary>
public readonly record struct PointerHit2D(Vector2 Point, Collider2D? Collider);
