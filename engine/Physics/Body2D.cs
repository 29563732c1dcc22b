using System.Numerics;

namespace GameEngine;

/// <summary>A 2D body that moves under forces and gravity, without collision response.</summary>
public sealed class Body2D : Component
{
    private const float Gravity = -9.81f;

    private Vector2 _force;

    public float Mass { get; set; } = 1;

    /// <summary>The factor by which gravity is scaled.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>The velocity in metres per second.</summary>
    [NotCopied]
    public Vector2 Velocity { get; set; }

    /// <summary>Whether the body ignores forces and gravity, and moves only by its velocity and by code.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>Applies a force during the next physics step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    internal override void OnActivated() => PhysicsModule.Current.Bodies2D.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Bodies2D.Remove(this);

    internal void Step(float seconds)
    {
        if (!IsKinematic)
            Velocity += (_force / Mass + new Vector2(0, Gravity * GravityScale)) * seconds;
        _force = default;
        var movement = new Vector3(Velocity * seconds, 0);
        if (movement == default)
            return;
        if (float.IsFinite(movement.LengthSquared()))
            Transform.Position += movement;
        else
            PhysicsModule.Current.ReportInvalidQuery("A movement of a 2D body");
    }
}
