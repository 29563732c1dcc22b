using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace Tech.Engine;

/// <summary>A position, rotation and scale independent of any scene object. It is a reference type, so changes are shared.</summary>
public sealed class GeTransform
{
    /// <summary>Creates a transform at the origin, with an all-zero rotation.</summary>
    public GeTransform()
    {
    }

    public GeTransform(Vector3 position) : this(position, Quaternion.Identity)
    {
    }

    public GeTransform(Vector3 position, Quaternion rotation) : this(position, rotation, Vector3.One)
    {
    }

    /// <summary>Not used at present.</summary>
    public GeTransform(Vector3 position, Vector3 eulerAngles) : this(position, Rotations.FromEuler(eulerAngles))
    {
    }

    public GeTransform(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        Scale = scale;
    }

    /// <summary>Not used at present.</summary>
    public GeTransform(RuntimeObject data) : this(data.Position, data.Rotation, data.LocalScale)
    {
    }

    /// <summary>Copies a scene object's local transform. Not used at present.</summary>
    public GeTransform(Transform transform) : this(transform.LocalPosition, transform.LocalRotation, transform.LocalScale)
    {
    }

    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; }

    public Vector3 Scale { get; set; } = Vector3.One;

    public override string ToString() => $"Position: {Position} Rotation: {Rotation} Scale: {Scale}";
}
