using System.Numerics;
using Tech.Engine;

namespace Client.EditorWorldData;

/// <summary>Base of the records that say what stands where in the world.</summary>
public class RuntimeObject
{
    private static int _nextId;

    public GeTransform Transform { get; set; } = new();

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
