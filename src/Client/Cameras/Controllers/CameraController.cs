using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;

namespace Client.CameraControllers;

/// <summary>Says where a camera should be and how it should look, as a record wants it. It moves nothing itself.</summary>
public abstract class CameraController(RuntimeObjectCamera cameraData)
{
    private protected readonly GameCamera _camera = GameCamera.Instance!;
    private protected readonly RuntimeObjectCamera _cameraData = cameraData;

    /// <summary>The work of each frame.</summary>
    public virtual void Update()
    {
    }

    public abstract Vector3 GetPosition();

    public abstract Quaternion GetRotation();

    /// <summary>In degrees.</summary>
    public virtual float GetFOV() => _cameraData.Fov;

    public virtual float GetNearPlane() => _cameraData.ClippingPlanes.X;

    public virtual float GetFarPlane() => _cameraData.ClippingPlanes.Y;
}
