namespace GameEngine;

/// <summary>Two solid colliders that have begun to touch, as one of them sees it.</summary>
/// <param name="Own">The collider on the listener's object.</param>
public readonly record struct Contact<TCollider>(TCollider Own, TCollider Other) where TCollider : Component;
