using System.Numerics;
using Client.EditorWorldData;

namespace Client.CameraControllers;

/// <summary>Keeps its direction and its distance.</summary>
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

    /// <summary>In metres.</summary>
    public float FollowDistance { get; }

    /// <summary>Where the camera would be at another distance.</summary>
    public Vector3 GetPositionByDistance(float dist) => _camera.LookAtPosition - _rotationDirection * dist;

    public override Vector3 GetPosition() => GetPositionByDistance(FollowDistance);

    public override Quaternion GetRotation() => _fixedRotation;
}
