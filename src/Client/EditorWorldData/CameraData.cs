using System.Numerics;

namespace Client.EditorWorldData;

/// <summary>How a camera looks, without its place.</summary>
public sealed class CameraData
{
    public Quaternion Rotation { get; set; }

    public float FOV { get; set; }

    public float NearPlane { get; set; }

    public float FarPlane { get; set; }
}
