/*
 * Begin fits a spline through the path's points, and Apply places the object at the eased fraction
 * along it. Apply needs the spline that Begin stores. The base class turns the object, preferring
 * a "looktarget" to the point set here.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>
/// Moves along a "path" of points or transforms. "movetopath" starts from the current position, and "orienttopath" faces the direction of travel.
/// </summary>
internal sealed class PathTween(Glidex tween) : PositionTween(tween)
{
    private Glidex.CRSpline? _path;

    public override void Begin()
    {
        var points = Arguments.Value("path") switch
        {
            Transform[] transforms => [.. transforms.Select(static transform => transform.Position)],
            var given => (Vector3[])given!,
        };
        if (points.Length < 2)
        {
            Tween.Fail("Glidex Error: Attempting a path movement with MoveTo requires an array of more than 1 entry!");
            return;
        }

        // An object already at the first point would otherwise add it twice.
        if (Arguments.Flag("movetopath", false) && Position != points[0])
            points = [Position, .. points];
        _path = Glidex.CRSpline.Through(points);
        ApplySpeed(_path.Length);
    }

    public override void Apply()
    {
        var progress = Math.Clamp(Tween.Between(0, 1), 0, 1);
        Position = _path!.Interp(progress);
        if (Arguments.Flag("orienttopath", Glidex.Defaults.orientToPath))
        {
            // Capped at 1, the point ahead finally meets the object, and FaceTarget then keeps the
            // last rotation.
            var ahead = _path.Interp(MathF.Min(1, progress + Glidex.Defaults.lookAhead));
            LookTarget = Tween.IsLocal && Transform.Parent is { } parent ? parent.PointToWorld(ahead) : ahead;
        }

        FaceTarget();
    }
}
