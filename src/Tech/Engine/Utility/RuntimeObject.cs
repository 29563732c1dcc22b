using System.Numerics;
using Tech.Engine;

namespace Client.EditorWorldData;

/// <summary>A place in the world at which a physical can be instantiated. It is the base class of all placement records.</summary>
public class RuntimeObject
{
    private static int _nextId;

    public RuntimeObject()
    {
    }

    /// <summary>Creates a record that shares another one's transform, so moving one moves both.</summary>
    public RuntimeObject(RuntimeObject otherObject) => Transform = otherObject.Transform;

    public GeTransform Transform { get; set; } = new();

    /// <summary>A sequential number that is unique within the process. Not used at present.</summary>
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
