using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>The base class of tweens that move an object, optionally while it faces a target.</summary>
/// <remarks>"looktarget" is a point or a transform, and "up" is the up vector. Relative moves use the axes of "space".</remarks>
internal abstract class PositionTween(Glidex tween) : TweenKind(tween)
{
    /// <summary>The distance in metres below which rounding errors would decide where the object faces.</summary>
    private const float MinFacingDistance = 0.001f;

    private readonly Quaternion _startRotation = tween.Target.Transform.Rotation;

    /// <summary>The point that the object faces if there is no "looktarget"; null leaves its rotation alone.</summary>
    protected Vector3? LookTarget { get; set; }

    protected Vector3 Position
    {
        get => Tween.IsLocal ? Transform.LocalPosition : Transform.Position;
        set
        {
            if (Tween.IsLocal)
                Transform.LocalPosition = value;
            else
                Transform.Position = value;
        }
    }

    private Vector3? FacedPoint => Arguments.Point("looktarget") ?? LookTarget;

    protected void Translate(Vector3 offset) => Transform.Position += ToWorld(offset);

    /// <summary>Converts an offset along the axes of "space" to world axes.</summary>
    protected Vector3 ToWorld(Vector3 offset)
    {
        if (Tween.TweenSpace != Glidex.Space.Self)
            return offset;
        // The current local axes would curve the path of an object that keeps turning towards its target.
        return Vector3.Transform(offset, FacedPoint == null ? Transform.Rotation : _startRotation);
    }

    /// <summary>Turns the object towards its target, if it has one.</summary>
    protected void FaceTarget()
    {
        if (FacedPoint is { } target && Vector3.Distance(target, Transform.Position) > MinFacingDistance)
            Transform.Rotation = Rotations.Looking(target - Transform.Position, Arguments.Vector("up") ?? Glidex.Defaults.up);
    }
}
