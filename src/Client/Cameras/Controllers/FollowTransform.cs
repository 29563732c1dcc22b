using System;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace Client.CameraControllers;

/// <summary>Follows an object at a constant offset. When the object has been destroyed, the camera stays where it is. Not used at present.</summary>
public sealed class FollowTransform : CameraController
{
    private readonly Transform _lookAtTransform;
    private readonly Vector3 _offset;
    private Vector3 _lookAtPosition;

    public FollowTransform(RuntimeObjectCamera cameraData, Transform? lookAtTransform) : base(cameraData)
    {
        _lookAtTransform = lookAtTransform ?? throw new ArgumentNullException(nameof(lookAtTransform));
        _lookAtPosition = lookAtTransform.Position;
        _offset = cameraData.Position - _lookAtPosition;
    }

    public override Vector3 GetPosition()
    {
        if (_lookAtTransform.Exists())
            _lookAtPosition = _lookAtTransform.Position;
        return _lookAtPosition + _offset;
    }

    public override Quaternion GetRotation() => _cameraData.Rotation;
}
