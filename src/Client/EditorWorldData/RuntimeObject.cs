using System.Numerics;
using Tech.Engine;

namespace Client.EditorWorldData;

/// <summary>Base of the records that say what stands where in the world; by itself it is just a place.</summary>
public class RuntimeObject
{
    private static int _nextId;

    public RuntimeObject()
    {
    }

    /// <summary>Shares the place of the other one: if one moves, both do.</summary>
    public RuntimeObject(RuntimeObject otherObject) => Transform = otherObject.Transform;

    public GeTransform Transform { get; set; } = new();

    /// <summary>Counts all records that were ever made.</summary>
    public int ID { get; set; } = _nextId++;

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Quaternion Rotation
    {
        get => Transform.Rotation;
        set => Transform.Rotation = value;
    }

    public Vector3 LocalScale
    {
        get => Transform.Scale;
        set => Transform.Scale = value;
    }
}
