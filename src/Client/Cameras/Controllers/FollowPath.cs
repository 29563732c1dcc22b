/*
 * Projects the game camera's look-at point onto the segment between two camera records; Update
 * stores the result, which the getters merely return, so it must run before they are read.
 */
using System;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;

namespace Client.CameraControllers;

/// <summary>Moves a camera on the line between two others, to the point nearest to the game camera's target.</summary>
public sealed class FollowPath(RuntimeObjectCamera cameraData) : CameraController(cameraData)
{
    private Vector3 _position;
    private Quaternion _rotation;

    public override void Update()
    {
        var a = _cameraData.CameraA!;
        var b = _cameraData.CameraB!;
        var line = b.Position - a.Position;
        var length = line.LengthSquared();
        // With A at x = 0, B at x = 10 and the target at x = 4, this is 40 / 100 = 0.4. Clamping
        // stops the camera at either end, and coinciding records give 0 instead of a division by
        // zero.
        var share = length > 0 ? Math.Clamp(Vector3.Dot(_camera.LookAtPosition - a.Position, line) / length, 0, 1) : 0;
        _position = Vector3.Lerp(a.Position, b.Position, share);
        // Only the forward directions are blended, so the records' roll is not carried over.
        _rotation = Rotations.Looking(Vector3.Lerp(ForwardOf(a), ForwardOf(b), share), Vector3.UnitY);
    }

    public override Vector3 GetPosition() => _position;

    public override Quaternion GetRotation() => _rotation;

    private static Vector3 ForwardOf(RuntimeObjectCamera camera) => Vector3.Transform(Vector3.UnitZ, camera.Rotation);
}
