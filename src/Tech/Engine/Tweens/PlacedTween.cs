using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>The base class of tweens that move an object, optionally while it faces a target.</summary>
/// <remarks>"looktarget" is a point or a transform, and "up" is the up vector. Relative moves use the axes of "space".</remarks>
internal abstract class PlacedTween(Glidex tween) : TweenKind(tween)
{
    private readonly Quaternion _rotation = tween.Target.Transform.Rotation;

    /// <summary>The point that the object faces; null leaves its rotation alone.</summary>
    protected Vector3? LookTarget { get; set; }

    protected Vector3 Position
    {
        get => Tween.IsLocal ? Place.LocalPosition : Place.Position;
        set
        {
            if (Tween.IsLocal)
                Place.LocalPosition = value;
            else
                Place.Position = value;
        }
    }

    protected void Translate(Vector3 way)
    {
        // Local axes would curve the path of an object that keeps turning towards its target.
        if (Tween.TweenSpace == Glidex.Space.Self)
            way = Vector3.Transform(way, Arguments.Has("looktarget") ? _rotation : Place.Rotation);
        Place.Position += way;
    }

    protected void Look()
    {
        if ((Arguments.Point("looktarget") ?? LookTarget) is { } target && target != Place.Position)
            Place.Rotation = Rotations.Looking(target - Place.Position, Arguments.Vector("up") ?? Glidex.Defaults.up);
    }
}
