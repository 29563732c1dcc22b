using System.Numerics;

namespace GameEngine;

/// <summary>Marks an object as a body and holds its settings. Bodies don't push each other: code moves them.</summary>
public sealed class RigidBody : Component
{
    public float Mass { get; set; } = 1;

    public float Drag { get; set; }

    public bool UseGravity { get; set; } = true;

    /// <summary>Whether only code moves the body.</summary>
    public bool IsKinematic { get; set; }

    [NotCopied]
    public Vector3 Velocity { get; set; }

    internal override void OnActivated() => PhysicsModule.Current.Bodies.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Bodies.Remove(this);
}
