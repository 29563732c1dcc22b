using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;

namespace Client.CameraControllers;

/// <summary>Calculates the position, rotation and lens of a camera according to a record. It does not move the camera itself.</summary>
public abstract class CameraController(RuntimeObjectCamera cameraData)
{
    private protected readonly GameCamera _camera = GameCamera.Instance!;
    private protected readonly RuntimeObjectCamera _cameraData = cameraData;

    /// <summary>Updates the calculated values; called in each frame.</summary>
    public virtual void Update()
    {
    }

    public abstract Vector3 GetPosition();

    public abstract Quaternion GetRotation();

    /// <summary>Returns the vertical field of view, in degrees.</summary>
    public virtual float GetFOV() => _cameraData.Fov;

    public virtual float GetNearPlane() => _cameraData.ClippingPlanes.X;

    public virtual float GetFarPlane() => _cameraData.ClippingPlanes.Y;
}
