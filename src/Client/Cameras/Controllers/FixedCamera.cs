using System.Numerics;
using Client.EditorWorldData;

namespace Client.CameraControllers;

/// <summary>Stays where its record is.</summary>
public sealed class FixedCamera(RuntimeObjectCamera cameraData) : CameraController(cameraData)
{
    public override Vector3 GetPosition() => _cameraData.Position;

    public override Quaternion GetRotation() => _cameraData.Rotation;
}
