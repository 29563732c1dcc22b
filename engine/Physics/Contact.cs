namespace GameEngine;

/// <summary>A collision between two colliders, from the view of one of their objects.</summary>
/// <param name="Own">The collider on the listener's object.</param>
/// <param name="Other">The collider that it touches.</param>
public readonly record struct Contact<TCollider>(TCollider Own, TCollider Other) where TCollider : Component;
