using System.Numerics;
using Client.EditorWorldData;

namespace Client.CameraControllers;

/// <summary>Follows the game camera's target at a fixed distance and rotation.</summary>
public sealed class FollowPlayer : CameraController
{
    private readonly Quaternion _fixedRotation;
    private readonly Vector3 _rotationDirection;

    public FollowPlayer(RuntimeObjectCamera cameraData) : base(cameraData)
    {
        FollowDistance = cameraData.FollowDistance;
        _fixedRotation = cameraData.Rotation;
        _rotationDirection = Vector3.Transform(Vector3.UnitZ, _fixedRotation);
    }

    /// <summary>The distance from the target, in metres.</summary>
    public float FollowDistance { get; }

    /// <summary>Returns the camera's position for another distance.</summary>
    public Vector3 GetPositionByDistance(float dist) => _camera.LookAtPosition - _rotationDirection * dist;

    public override Vector3 GetPosition() => GetPositionByDistance(FollowDistance);

    public override Quaternion GetRotation() => _fixedRotation;
}
