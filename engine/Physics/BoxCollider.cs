using System.Numerics;

namespace GameEngine;

/// <summary>A box collider, which rotates and scales with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Centre { get; set => Set(ref field, value); }

    public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;

    private protected override RoundedBox ComputeShape(Transform transform) => RoundedBox.Box(transform.ToWorld, Centre, Size);
}
