using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>The values of a triangle's corners in a portrait, packed so that all of them are interpolated at once.</summary>
internal readonly struct PortraitTriangle(in PortraitCorner a, in PortraitCorner b, in PortraitCorner c)
{
    private readonly Vector256<float> _a = Pack(a);
    private readonly Vector256<float> _b = Pack(b);
    private readonly Vector256<float> _c = Pack(c);

    /// <summary>The values at a point with the given barycentric coordinates.</summary>
    public PortraitPoint At(float u, float v, float w) => new(_a * u + _b * v + _c * w);

    private static Vector256<float> Pack(in PortraitCorner corner) => Vector256.Create(
        corner.Normal.X, corner.Normal.Y, corner.Normal.Z, corner.Light, corner.Uv.X, corner.Uv.Y, 0, 0);
}
