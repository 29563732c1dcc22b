using System;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>The part of a tween that determines its start and end values, and applies the values in between.</summary>
internal abstract class TweenKind(Glidex tween)
{
    protected Glidex Tween { get; } = tween;

    protected Transform Transform { get; } = tween.Target.Transform;

    protected TweenArguments Arguments => Tween.Arguments;

    public static TweenKind For(Glidex tween) => (tween.type, tween.method) switch
    {
        ("move", "to") => tween.Arguments.Has("path") ? new PathTween(tween) : new MoveTween(tween),
        ("move", "by" or "add") => new MoveByTween(tween),
        ("scale", _) => new ScaleTween(tween),
        ("rotate", "to") => new RotateTween(tween),
        ("rotate", "by" or "add") => new RotateByTween(tween),
        ("shake", _) => new ShakeTween(tween),
        ("punch", _) => new PunchTween(tween),
        ("look", _) => new LookTween(tween),
        ("value", _) => new ValueTween(tween),
        ("color", _) => new ColorTween(tween),
        ("audio", _) => new SoundTween(tween),
        ("stab", _) => new StabTween(tween),
        _ => throw new ArgumentException($"There is no tween of type \"{tween.type}\" and method \"{tween.method}\"."),
    };

    /// <summary>Determines the start and end values. Ends the tween if its arguments are invalid.</summary>
    public abstract void Begin();

    /// <summary>Applies the value for the tween's current progress.</summary>
    public abstract void Apply();

    /// <summary>Called at the start of each run.</summary>
    public virtual void OnRunStarted()
    {
    }

    protected Vector3 Between(Vector3 start, Vector3 end) =>
        new(Tween.Between(start.X, end.X), Tween.Between(start.Y, end.Y), Tween.Between(start.Z, end.Z));

    /// <summary>Rotates the object about its local axes or the world's.</summary>
    protected void Rotate(Vector3 degrees)
    {
        var rotation = Rotations.FromEuler(degrees);
        Transform.Rotation = Tween.TweenSpace == Glidex.Space.Self ? Transform.Rotation * rotation : rotation * Transform.Rotation;
    }

    /// <summary>Derives the duration from the distance if "speed", in units per second, is set.</summary>
    protected void ApplySpeed(float distance)
    {
        if (Arguments.Number("speed") is { } speed)
            Tween.time = MathF.Abs(distance) / speed;
    }
}
