using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A square orthographic view along the sunlight. All views of one sun share a texel grid, so shadow maps can be copied between them.</summary>
/// <param name="Sunlight">The direction in which the light travels.</param>
/// <param name="X">The centre of the view on the texel grid.</param>
/// <param name="Y">The centre of the view on the texel grid.</param>
/// <param name="Depth">The centre of the depth range, in metres along the sunlight.</param>
/// <param name="Size">The width and height in texels.</param>
internal readonly record struct ShadowView(Vector3 Sunlight, int X, int Y, float Depth, int Size)
{
    public const float MetresPerTexel = MapMetres / ShadowRenderer.MapSize;

    /// <summary>Half the depth range, in metres.</summary>
    public const float HalfDepthMetres = 100;

    /// <summary>The width and height that the shadow map of a camera covers.</summary>
    private const float MapMetres = 24;

    /// <summary>The step in which a view moves, so that the merged map can be kept for some frames while the camera moves.</summary>
    /// <remarks>ShadowReach in lit.glsl depends on it.</remarks>
    private const int StepTexels = 32;

    /// <summary>The matrix from world space to the view's clip space.</summary>
    public Matrix4x4 ToClip
    {
        get
        {
            var (right, up) = AxesOf(Sunlight);
            var halfSize = Size / 2f;
            right /= halfSize * MetresPerTexel;
            up /= halfSize * MetresPerTexel;
            var forward = Sunlight / HalfDepthMetres;
            return new Matrix4x4(
                right.X, up.X, forward.X, 0,
                right.Y, up.Y, forward.Y, 0,
                right.Z, up.Z, forward.Z, 0,
                -X / halfSize, -Y / halfSize, -Depth / HalfDepthMetres, 1);
        }
    }

    /// <summary>Creates a view that is centred near a point. It snaps to whole texels, so that shadow edges do not flicker while the camera moves.</summary>
    public static ShadowView Around(Vector3 centre, Vector3 sunlight, int size)
    {
        var (right, up) = AxesOf(sunlight);
        var x = (int)MathF.Round(Vector3.Dot(centre, right) / (MetresPerTexel * StepTexels)) * StepTexels;
        var y = (int)MathF.Round(Vector3.Dot(centre, up) / (MetresPerTexel * StepTexels)) * StepTexels;
        return new ShadowView(sunlight, x, y, Vector3.Dot(centre, sunlight), size);
    }

    /// <summary>Returns the texels of this view that another view of the same sun covers.</summary>
    public PixelArea AreaOf(ShadowView inner)
    {
        var margin = (Size - inner.Size) / 2;
        return new PixelArea(inner.X - X + margin, inner.Y - Y + margin, inner.Size, inner.Size);
    }

    private static (Vector3 Right, Vector3 Up) AxesOf(Vector3 sunlight)
    {
        var rotation = Rotations.Looking(sunlight, Vector3.UnitY);
        return (Vector3.Transform(Vector3.UnitX, rotation), Vector3.Transform(Vector3.UnitY, rotation));
    }
}
