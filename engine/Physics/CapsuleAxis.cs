namespace GameEngine;

/// <summary>The local axis along which a <see cref="CapsuleCollider"/> extends.</summary>
public enum CapsuleAxis
{
    X = 0,
    Y = 1,
    Z = 2,
}
