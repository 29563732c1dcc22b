using System.Numerics;
using GameEngine;

namespace Client.Areas;

/// <summary>The settings of the cloud shadows that move over one scene.</summary>
public sealed class CloudControllerSettings : AuthoredAsset
{
    /// <summary>The position from which the cloud texture is projected.</summary>
    public Vector3 CameraPosition = new(0, 10, 0);

    /// <summary>The rotation from which the cloud texture is projected, in degrees.</summary>
    public Vector3 CameraRotation = new(90, 0, 0);

    public Vector2 CloudMovementDirection = new(1, 0);
    public float CloudMovementSpeed = 0.3f;
    public float CloudStrength = 1;
    public float CloudSize = 1;
}
