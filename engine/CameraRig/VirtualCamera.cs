using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A camera position that a <see cref="CameraRig"/> can show. Its pose is that of its object.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>The damping time: the seconds in which about two thirds of a move is completed.</summary>
    private const float DampingSeconds = 0.35f;

    private float? _framedFieldOfView;
    private long _lastUpdateFrame;

    [Copied]
    public Lens Lens { get; } = new();

    /// <summary>The object that the camera turns towards; null keeps its rotation.</summary>
    public Transform? LookAt { get; set; }

    /// <summary>Keeps the <see cref="TargetGroup"/> that the camera looks at in view; null keeps the position and the field of view.</summary>
    public GroupFraming? Framing { get; set; }

    /// <summary>Whether the next update continues smoothly from the current pose; if not, it jumps to its target.</summary>
    /// <remarks>Without a <see cref="Framing"/>, the camera always turns to its target at once.</remarks>
    [NotCopied]
    public bool PreviousStateIsValid { get; set; }

    internal CameraView View => new(
        Transform.Position,
        Transform.Rotation,
        Lens.Orthographic,
        _framedFieldOfView ?? Lens.FieldOfView,
        Lens.OrthographicSize,
        Lens.NearPlane,
        Lens.FarPlane);

    /// <summary>Turns the camera to what it looks at, and moves it as the framing requires. A group first moves to the centre of its targets.</summary>
    /// <param name="up">The view's up direction.</param>
    /// <param name="seconds">The elapsed time; a large value completes the move.</param>
    public void UpdateState(Vector3 up, float seconds)
    {
        _framedFieldOfView = null;
        if (!LookAt.Exists())
            return;
        var fraction = PreviousStateIsValid ? 1 - MathF.Exp(-Math.Max(seconds, 0) / DampingSeconds) : 1;
        if (LookAt.Get<TargetGroup>() is { } group)
        {
            group.Transform.Position = group.Centre;
            if (Framing != null && group.Targets.Count > 0)
                Frame(group, Framing, up, fraction);
        }

        var toTarget = LookAt.Position - Transform.Position;
        if (toTarget.LengthSquared() > 0)
        {
            var rotation = Rotations.Looking(toTarget, up);
            Transform.Rotation = Framing == null || fraction >= 1 ? rotation : Quaternion.Slerp(Transform.Rotation, rotation, fraction);
        }

        PreviousStateIsValid = true;
    }

    /// <summary>Updates the camera, unless that has already happened in this frame.</summary>
    internal void UpdateOncePerFrame(float seconds)
    {
        if (_lastUpdateFrame == Clock.FrameNumber)
            return;
        _lastUpdateFrame = Clock.FrameNumber;
        UpdateState(Vector3.UnitY, seconds);
    }

    internal override void OnActivated() => CameraRigModule.Current.Cameras.Add(this);

    internal override void OnDeactivated() => CameraRigModule.Current.Cameras.Remove(this);

    private void Frame(TargetGroup group, GroupFraming framing, Vector3 up, float fraction)
    {
        var toGroup = group.Centre - Transform.Position;
        var distance = toGroup.Length();
        if (distance == 0)
        {
            toGroup = Transform.Forward;
            distance = 1;
        }

        var forward = toGroup / distance;
        var (framedDistance, fieldOfView) = framing.Compose(group, forward, up, Lens.FieldOfView, CameraRigModule.Current.Aspect);
        _framedFieldOfView = fieldOfView == Lens.FieldOfView ? null : fieldOfView;
        Transform.Position = group.Centre - forward * float.Lerp(distance, framedDistance, fraction);
    }
}
