using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A camera pose and lens that the render camera can adopt. The pose is that of its object.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>The damping time: the seconds in which about two thirds of a move is completed.</summary>
    private const float Calm = 0.35f;

    private float? _zoom;
    private long _movedIn;

    [Copied]
    public Lens Lens { get; } = new();

    /// <summary>The camera's priority. Without an override the rig uses the highest active one, the newest in a tie.</summary>
    public int Priority { get; set; }

    /// <summary>What the camera turns to; null leaves it alone.</summary>
    public Transform? LookAt { get; set; }

    /// <summary>Keeps the <see cref="TargetGroup"/> that the camera looks at in view; null leaves the position and field of view alone.</summary>
    public GroupFraming? Framing { get; set; }

    /// <summary>Set to false to let the next update arrive at once instead of easing.</summary>
    [NotCopied]
    public bool PreviousStateIsValid { get; set; }

    internal CameraView View => new(
        Transform.Position,
        Transform.Rotation,
        Lens.Orthographic,
        _zoom ?? Lens.FieldOfView,
        Lens.OrthographicSize,
        Lens.NearPlane,
        Lens.FarPlane);

    /// <summary>Moves the camera towards what it looks at and frames.</summary>
    /// <param name="up">The view's up direction.</param>
    /// <param name="seconds">The elapsed time; a large value completes the move.</param>
    public void UpdateState(Vector3 up, float seconds)
    {
        _zoom = null;
        if (!LookAt.Exists())
            return;
        var share = PreviousStateIsValid ? 1 - MathF.Exp(-Math.Max(seconds, 0) / Calm) : 1;
        if (LookAt.Get<TargetGroup>() is { } group)
        {
            group.Transform.Position = group.Centre;
            if (Framing != null && group.Targets.Count > 0)
                Frame(group, Framing, up, share);
        }

        var line = LookAt.Position - Transform.Position;
        if (line.LengthSquared() > 0)
        {
            var turned = Rotations.Looking(line, up);
            Transform.Rotation = Framing == null || share >= 1 ? turned : Quaternion.Slerp(Transform.Rotation, turned, share);
        }

        PreviousStateIsValid = true;
    }

    /// <summary>The update of this frame, if there is anything to follow.</summary>
    internal void MoveWith(float seconds)
    {
        if (_movedIn == Clock.FrameNumber)
            return;
        _movedIn = Clock.FrameNumber;
        if (LookAt != null)
            UpdateState(Vector3.UnitY, seconds);
    }

    internal override void OnActivated() => CameraRigModule.Current.Cameras.Add(this);

    internal override void OnDeactivated() => CameraRigModule.Current.Cameras.Remove(this);

    private void Frame(TargetGroup group, GroupFraming framing, Vector3 up, float share)
    {
        var line = group.Centre - Transform.Position;
        var distance = line.Length();
        if (distance == 0)
        {
            line = Transform.Forward;
            distance = 1;
        }
        var shot = framing.Compose(group, line / distance, up, Lens.FieldOfView, CameraRigModule.Current.Aspect);
        _zoom = shot.FieldOfView == Lens.FieldOfView ? null : shot.FieldOfView;
        Transform.Position = group.Centre - line / distance * float.Lerp(distance, shot.Distance, share);
    }
}
