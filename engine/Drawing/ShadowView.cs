using System;
using System.Numerics;

namespace GameEngine;

/// <summary>What the sun sees of the place that a camera looks at.</summary>
internal static class ShadowView
{
    /// <summary>How many pixels the picture has along each side.</summary>
    public const int Size = 1024;

    /// <summary>From the middle to the edge, in metres. Farther away nobody misses a shade.</summary>
    private const float Reach = 12;

    /// <summary>How far before and behind the middle things are seen.</summary>
    private const float Depth = 40;

    /// <summary>From the world into the picture, each way from -1 to 1.</summary>
    public static Matrix4x4 Of(Camera camera, Vector3 sunlight)
    {
        var turn = Rotations.Looking(sunlight, Vector3.UnitY);
        var right = Vector3.Transform(Vector3.UnitX, turn);
        var up = Vector3.Transform(Vector3.UnitY, turn);
        var eye = camera.Transform;
        var middle = eye.Position + eye.Forward * (Reach * 0.85f);
        // In steps of whole pixels, or the edges of all shadows would crawl while the camera moves.
        const float Pixel = Reach * 2 / Size;
        var x = MathF.Round(Vector3.Dot(middle, right) / Pixel) * Pixel;
        var y = MathF.Round(Vector3.Dot(middle, up) / Pixel) * Pixel;
        var z = Vector3.Dot(middle, sunlight);
        return new Matrix4x4(
            right.X / Reach, up.X / Reach, sunlight.X / Depth, 0,
            right.Y / Reach, up.Y / Reach, sunlight.Y / Depth, 0,
            right.Z / Reach, up.Z / Reach, sunlight.Z / Depth, 0,
            -x / Reach, -y / Reach, -z / Depth, 1);
    }
}
