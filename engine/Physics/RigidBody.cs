using System.Numerics;

namespace GameEngine;

/// <summary>Marks an object as a 3D body, whose colliders report collisions. The engine leaves its movement to code.</summary>
public sealed class RigidBody : Component
{
    /// <summary>Not used by the engine; stored for code that reads it.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>Not used by the engine; stored for code that reads it.</summary>
    [NotCopied]
    public Vector3 Velocity { get; set; }

    internal override void OnActivated() => PhysicsModule.Current.Bodies.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Bodies.Remove(this);
}
