using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Turns to face "looktarget", with "up" as the way that the head points; "axis" leaves the turns about the other two.</summary>
internal sealed class LookTween(Glidex tween) : TurningTween(tween)
{
    /// <summary>The angles with which an object faces what its arguments say, or null.</summary>
    public static Vector3? AnglesFor(Transform place, TweenArguments arguments, Vector3 start, bool isLocal)
    {
        if (arguments.Point("looktarget") is not { } target)
            return null;
        var kept = place.LocalRotation;
        place.Rotation = Rotations.Looking(target - place.Position, arguments.Vector("up") ?? Glidex.Defaults.up);
        var end = isLocal ? place.LocalEuler : place.Euler;
        place.LocalRotation = kept;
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
        var end = AnglesFor(Place, Arguments, start, Tween.IsLocal);
        if (end == null)
            Tween.Fail("Glidex Error: LookTo needs a 'looktarget' property!");
        return end;
    }
}
