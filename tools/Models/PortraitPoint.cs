using System.Numerics;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>The interpolated values at a point of a <see cref="PortraitTriangle"/>.</summary>
internal readonly struct PortraitPoint(Vector256<float> values)
{
    /// <summary>The normal, which is not normalised.</summary>
    public Vector3 Normal => values.GetLower().AsVector3();

    public float Light => values.GetLower().GetElement(3);

    public Vector2 Uv => values.GetUpper().AsVector2();
}
