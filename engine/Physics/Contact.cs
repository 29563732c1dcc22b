namespace GameEngine;

/// <summary>A collision of the listener's object with another collider.</summary>
public readonly record struct Contact<TCollider>(TCollider Other) where TCollider : Component;
