using System.Numerics;

namespace Client.EditorWorldData;

/// <summary>A camera's rotation and lens settings. Not used at present.</summary>
public sealed class CameraData
{
    public Quaternion Rotation { get; set; }

    public float FOV { get; set; }

    public float NearPlane { get; set; }

    public float FarPlane { get; set; }
}
