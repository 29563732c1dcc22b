using System.Numerics;
using Client.EditorWorldData;

namespace Client.CameraControllers;

/// <summary>Keeps a camera at the position of its record.</summary>
public sealed class FixedCamera(RuntimeObjectCamera cameraData) : CameraController(cameraData)
{
    public override Vector3 GetPosition() => _cameraData.Position;

    public override Quaternion GetRotation() => _cameraData.Rotation;
}
