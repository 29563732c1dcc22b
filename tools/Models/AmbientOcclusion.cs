using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>Calculates the ambient occlusion that is baked into a model's colours.</summary>
internal sealed class AmbientOcclusion
{
    /// <summary>The reach of the occlusion, as a share of the radius of a sphere around the model's largest shape.</summary>
    private const float ReachShare = 0.25f;

    // The limits of the reach, in metres.
    private const float MinReach = 0.05f;
    private const float MaxReach = 0.3f;

    private readonly Model _model;
    private readonly IReadOnlyList<Part> _parts;

    /// <summary>The greatest height above the surface at which occlusion is measured, in metres. Parts up to twice as far away have an effect.</summary>
    private readonly float _reach;

    public AmbientOcclusion(Model model)
    {
        _model = model;
        _parts = [.. model.Parts, .. model.WornWith];
        var solids = _parts.SelectMany(static part => part.Shapes).Where(static shape => !shape.Cuts);
        var size = solids.Select(static shape => shape.Reach).DefaultIfEmpty(1).Max();
        _reach = Math.Clamp(size * ReachShare, MinReach, MaxReach);
    }

    /// <summary>
    /// The light that reaches a point on the surface: 1 in the open, and less in a fold, down to 0 if the model has the full shadow strength.
    /// </summary>
    /// <remarks>
    /// Compares the heights of a few points above the surface with their distances from the nearest part, or from the ground if the model stands on it.
    /// </remarks>
    public float LightAt(Vector3 position, Vector3 normal)
    {
        const int Steps = 5;
        const float WeightFactor = 0.75f;
        var heights = _reach * Vector256.CreateSequence(1f, 1) / Steps;
        var points = new Vectors8(heights * normal.X, heights * normal.Y, heights * normal.Z) + position;
        var distances = _model.StandsOnGround ? Vector256.Max(points.Y, Vector256<float>.Zero) : heights;
        foreach (var part in _parts)
            distances = Vector256.Min(distances, part.Distances(points));
        var occlusion = 0f;
        var weight = 1f;
        var weightSum = 0f;
        for (var step = 0; step < Steps; step++)
        {
            occlusion += weight * Math.Clamp((heights[step] - distances[step]) / heights[step], 0, 1);
            weightSum += weight;
            weight *= WeightFactor;
        }

        return 1 - occlusion / weightSum * _model.ShadowStrength;
    }
}
