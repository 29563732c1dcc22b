using System.Numerics;
using GameEngine;

public sealed partial class Glidex
{
    /// <summary>Returns the length of the spline through the points.</summary>
    public static float PathLength(params Vector3[] points) => CRSpline.Through(points).Length;

    /// <summary>Returns the position at a fraction of the spline through the points.</summary>
    public static Vector3 PointOnPath(Vector3[] path, float percent) => CRSpline.Through(path).Interp(percent);

    public static void PutOnPath(SceneObject target, Vector3[] path, float percent) => target.Transform.Position = PointOnPath(path, percent);
}
