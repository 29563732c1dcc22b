using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace Tech.Engine;

/// <summary>A position, rotation and scale apart from any scene object. Whoever holds it shares it.</summary>
public sealed class GeTransform
{
    /// <summary>At the origin; the rotation stays unset, all zeros.</summary>
    public GeTransform()
    {
    }

    public GeTransform(Vector3 position) : this(position, Quaternion.Identity)
    {
    }

    public GeTransform(Vector3 position, Quaternion rotation) : this(position, rotation, Vector3.One)
    {
    }

    public GeTransform(Vector3 position, Vector3 eulerAngles) : this(position, Rotations.FromEuler(eulerAngles))
    {
    }

    public GeTransform(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        Scale = scale;
    }

    public GeTransform(RuntimeObject data) : this(data.Position, data.Rotation, data.LocalScale)
    {
    }

    /// <summary>The place of a scene object below its parent.</summary>
    public GeTransform(Transform transform) : this(transform.LocalPosition, transform.LocalRotation, transform.LocalScale)
    {
    }

    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; }

    public Vector3 Scale { get; set; } = Vector3.One;

    public override string ToString() => $"Position: {Position} Rotation: {Rotation} Scale: {Scale}";
}
