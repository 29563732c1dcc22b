using System.Numerics;
using GameEngine;

namespace Client.Areas;

/// <summary>The settings of the cloud shadows that move over one scene.</summary>
public sealed class CloudControllerSettings : AuthoredAsset
{
    /// <summary>The position from which the cloud texture is projected.</summary>
    public Vector3 CameraPosition = new(0, 10, 0);

    /// <summary>The rotation of the camera that projects the cloud texture, in degrees. By default, it looks straight down.</summary>
    public Vector3 CameraRotation = new(90, 0, 0);

    /// <summary>
    /// The direction in which the texture coordinates are moved; the shadows move in the opposite one. Its length multiplies the speed.
    /// </summary>
    public Vector2 CloudMovementDirection = new(1, 0);

    /// <summary>At speed 1, the texture scrolls past in 20 seconds.</summary>
    public float CloudMovementSpeed = 0.3f;

    /// <summary>At strength 1, the densest cloud takes half of the sunlight.</summary>
    public float CloudStrength = 1;

    /// <summary>The width of the texture on the ground, in units of 10 m.</summary>
    public float CloudSize = 1;
}
