using System;
using System.Numerics;

namespace Tech.Engine;

/// <summary>Computes camera frustums. Not used at present.</summary>
public static class CameraHelper
{
    /// <summary>Fills in the six planes around the view: left, right, bottom, top, near, far. Their normals point inwards.</summary>
    /// <param name="matrix">The world-to-clip matrix, for row vectors.</param>
    public static void CalculateFrustumPlanes(in Matrix4x4 matrix, Span<Plane> planes)
    {
        var x = new Vector4(matrix.M11, matrix.M21, matrix.M31, matrix.M41);
        var y = new Vector4(matrix.M12, matrix.M22, matrix.M32, matrix.M42);
        var z = new Vector4(matrix.M13, matrix.M23, matrix.M33, matrix.M43);
        var w = new Vector4(matrix.M14, matrix.M24, matrix.M34, matrix.M44);
        planes[0] = Plane.Normalize(new Plane(w + x));
        planes[1] = Plane.Normalize(new Plane(w - x));
        planes[2] = Plane.Normalize(new Plane(w + y));
        planes[3] = Plane.Normalize(new Plane(w - y));
        planes[4] = Plane.Normalize(new Plane(w + z));
        planes[5] = Plane.Normalize(new Plane(w - z));
    }
}
