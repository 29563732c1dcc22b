using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Base of tweens that carry their object about, which may look at something all the while.</summary>
/// <remarks>"looktarget": a point or a transform; "up": where its head points. Relative ways follow the axes that "space" names.</remarks>
internal abstract class PlacedTween(Glidex tween) : TweenKind(tween)
{
    private readonly Quaternion _rotation = tween.Target.Transform.Rotation;

    /// <summary>What the object looks at; null leaves it as it is turned.</summary>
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
        // An object that keeps turning to its target would run in a curve.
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
