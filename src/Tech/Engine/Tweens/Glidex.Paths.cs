using System.Numerics;
using GameEngine;

public sealed partial class Glidex
{
    /// <summary>How long the curve through some points is.</summary>
    public static float PathLength(params Vector3[] points) => CRSpline.Through(points).Length;

    /// <summary>The point at a share of the curve through some points.</summary>
    public static Vector3 PointOnPath(Vector3[] path, float percent) => CRSpline.Through(path).Interp(percent);

    public static void PutOnPath(SceneObject target, Vector3[] path, float percent) => target.Transform.Position = PointOnPath(path, percent);
}
