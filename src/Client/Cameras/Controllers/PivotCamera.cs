using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace Client.CameraControllers;

/// <summary>Keeps a camera at its position and turns it towards the game camera's target. Not used at present.</summary>
public sealed class PivotCamera(RuntimeObjectCamera cameraData) : CameraController(cameraData)
{
    public override Vector3 GetPosition() => _cameraData.Position;

    public override Quaternion GetRotation() => Rotations.Looking(_camera.LookAtPosition - GetPosition(), Vector3.UnitY);
}
