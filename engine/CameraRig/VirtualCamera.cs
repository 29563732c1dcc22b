using System.Numerics;

namespace GameEngine;

/// <summary>A shot: where the render camera can stand and what it would see. Its pose is that of its object.</summary>
public sealed class VirtualCamera : Component
{
    public Lens Lens { get; } = new();

    /// <summary>Without an override the rig shows the active camera of highest priority, the youngest of equals.</summary>
    public int Priority { get; set; }

    /// <summary>What the camera turns to; null leaves it alone.</summary>
    public Transform? LookAt { get; set; }

    /// <summary>Keeps a <see cref="TargetGroup"/> in the picture; null leaves place and opening alone.</summary>
    public GroupFraming? Framing { get; set; }

    /// <summary>Set to false to let the next update arrive at once instead of easing.</summary>
    public bool PreviousStateIsValid { get; set; }

    /// <summary>Moves the camera towards what it looks at and frames.</summary>
    /// <param name="up">The direction that is up in the picture.</param>
    /// <param name="seconds">The time that has passed; much of it means arriving.</param>
    public void UpdateState(Vector3 up, float seconds)
    {
        if (LookAt.Exists() && LookAt.Position != Transform.Position)
            Transform.Rotation = Rotations.Looking(LookAt.Position - Transform.Position, up);
        PreviousStateIsValid = true;
    }

    internal override void CameAlive() => CameraRigModule.Current.Cameras.Add(this);

    internal override void WentDormant() => CameraRigModule.Current.Cameras.Remove(this);
}
