using System.Numerics;
using GameEngine;

public sealed partial class Glidex
{
    /// <summary>Returns the length of the spline through the points. Not used at present.</summary>
    public static float PathLength(params Vector3[] points) => CRSpline.Through(points).Length;

    /// <summary>Returns the position on the spline through the points at a time from 0 to 1, with equal time for each segment. Not used at present.</summary>
    public static Vector3 PointOnPath(Vector3[] path, float percent) => CRSpline.Through(path).Interp(percent);

    /// <summary>Moves an object to the position on the spline through the points at a time from 0 to 1. Not used at present.</summary>
    public static void PutOnPath(SceneObject target, Vector3[] path, float percent) => target.Transform.Position = PointOnPath(path, percent);
}
