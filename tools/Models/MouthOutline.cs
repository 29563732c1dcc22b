using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>The outlines of the pieces of a mouth, with coordinates from -1 to 1.</summary>
internal static class MouthOutline
{
    // The numbers of segments of a mouth in fine and in coarse meshes.
    public const int FineSegments = 16;
    public const int CoarseSegments = 8;

    /// <summary>The height of the lowest point of the smile.</summary>
    public const float SmileMiddle = 0.25f;

    private const float LipThickness = 0.1f;
    private const float BoldLipThickness = 0.17f;

    /// <summary>The share by which the lips are thinner at the ends of the smile than in its middle.</summary>
    private const float LipTaper = 0.45f;

    /// <summary>The distance from the middle at which the rounded ends of the smile begin.</summary>
    private const float StartOfEnd = 0.92f;

    private const float TongueHalfWidth = 0.62f;
    private const float TongueTop = -0.25f;

    /// <summary>The distance by which the sides of the tongue lie lower than its middle.</summary>
    private const float TongueArch = 0.4f;

    /// <summary>Pairs of a lower and an upper point from one side to the other, which form a strip of triangles.</summary>
    /// <param name="aspect">The mouth's width divided by its height.</param>
    /// <param name="segments">The number of steps from side to side.</param>
    public static IEnumerable<(Vector2 Lower, Vector2 Upper)> Of(PatchForm form, float aspect, int segments)
    {
        for (var i = 0; i <= segments; i++)
        {
            // Equal steps of the angle make the corners as round as the middle.
            var x = -MathF.Cos(MathF.PI * i / segments);
            yield return form switch
            {
                PatchForm.Smile => Smile(x, aspect, LipThickness),
                PatchForm.BoldSmile => Smile(x, aspect, BoldLipThickness),
                PatchForm.Tongue => Tongue(x),
                _ => (new Vector2(x, LowerLip(x)), new Vector2(x, UpperLip(x))),
            };
        }
    }

    private static (Vector2 Lower, Vector2 Upper) Smile(float x, float aspect, float lipThickness)
    {
        var slope = 2 * (1 - SmileMiddle) * x / aspect;
        var intoEnd = MathF.Max(MathF.Abs(x) - StartOfEnd, 0) / (1 - StartOfEnd);
        var thickness = lipThickness * (1 - LipTaper * x * x * x * x) * MathF.Sqrt(MathF.Max(1 - intoEnd * intoEnd, 0));
        var across = Vector2.Normalize(new Vector2(-slope, 1)) * thickness * new Vector2(1, aspect);
        var centre = new Vector2(x, UpperLip(x));
        return (centre - across, centre + across);
    }

    private static (Vector2 Lower, Vector2 Upper) Tongue(float x)
    {
        var tongueX = x * TongueHalfWidth;
        return (new Vector2(tongueX, LowerLip(tongueX)), new Vector2(tongueX, TongueTop - TongueArch * x * x));
    }

    private static float UpperLip(float x) => SmileMiddle + (1 - SmileMiddle) * x * x;

    private static float LowerLip(float x) => 1 - 2 * MathF.Sqrt(MathF.Max(1 - x * x, 0));
}
