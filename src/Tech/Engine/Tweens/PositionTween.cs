using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>The base class of tweens that move an object, optionally while it faces a target.</summary>
/// <remarks>"looktarget" is a point or a transform, and "up" is the up vector. Relative moves use the axes of "space".</remarks>
internal abstract class PositionTween(Glidex tween) : TweenKind(tween)
{
    private readonly Quaternion _startRotation = tween.Target.Transform.Rotation;

    /// <summary>The point that the object faces; null leaves its rotation alone.</summary>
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

    protected void Translate(Vector3 offset)
    {
        // The current local axes would curve the path of an object that keeps turning towards its target.
        if (Tween.TweenSpace == Glidex.Space.Self)
            offset = Vector3.Transform(offset, Arguments.Has("looktarget") ? _startRotation : Transform.Rotation);
        Transform.Position += offset;
    }

    /// <summary>Turns the object towards its target, if it has one.</summary>
    protected void FaceTarget()
    {
        if ((Arguments.Point("looktarget") ?? LookTarget) is { } target && target != Transform.Position)
            Transform.Rotation = Rotations.Looking(target - Transform.Position, Arguments.Vector("up") ?? Glidex.Defaults.up);
    }
}
