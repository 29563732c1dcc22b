using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Rotates to face "looktarget", with "up" as the up vector; "axis" restricts the rotation to one axis.</summary>
internal sealed class LookTween(Glidex tween) : TurningTween(tween)
{
    /// <summary>Returns the angles at which an object faces the target in its arguments, or null.</summary>
    public static Vector3? AnglesFor(Transform transform, TweenArguments arguments, Vector3 start, bool isLocal)
    {
        if (arguments.Point("looktarget") is not { } target)
            return null;
        var originalRotation = transform.LocalRotation;
        transform.Rotation = Rotations.Looking(target - transform.Position, arguments.Vector("up") ?? Glidex.Defaults.up);
        var end = isLocal ? transform.LocalEuler : transform.Euler;
        transform.LocalRotation = originalRotation;
        return arguments.Text("axis") switch
        {
            "x" => start with { X = end.X },
            "y" => start with { Y = end.Y },
            "z" => start with { Z = end.Z },
            _ => end,
        };
    }

    protected override Vector3? FindEnd(Vector3 start)
    {
        var end = AnglesFor(Transform, Arguments, start, Tween.IsLocal);
        if (end == null)
            Tween.Fail("Glidex Error: LookTo needs a 'looktarget' property!");
        return end;
    }
}
