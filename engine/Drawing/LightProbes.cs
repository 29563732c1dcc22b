using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Interpolates between the light probes.</summary>
internal sealed class LightProbes
{
    private const int NearestCount = 4;

    /// <summary>Added to squared distances, so that the weight of a probe at the position itself stays finite.</summary>
    private const float MinDistanceSquared = 0.01f;

    private readonly OrderedById<LightProbe> _probes = new();

    public void Add(LightProbe probe) => _probes.Add(probe);

    public void Remove(LightProbe probe) => _probes.Remove(probe);

    /// <summary>Returns the blended colour of the probes nearest to a renderer, with 1 in the last channel; 0 if there are no probes.</summary>
    public Vector4 LightAt(Renderer renderer)
    {
        if (_probes.Count == 0)
            return default;
        return LightAt(renderer.ProbeAnchor.Exists() ? renderer.ProbeAnchor.Position : renderer.Bounds.Centre);
    }

    private Vector4 LightAt(Vector3 position)
    {
        Span<(float DistanceSquared, Vector4 Light)> nearest = stackalloc (float, Vector4)[NearestCount];
        nearest.Fill((float.MaxValue, default));
        for (var i = 0; i < _probes.Count; i++)
        {
            // Insert the probe into the list, which is sorted by distance. The last entry drops out.
            (float DistanceSquared, Vector4 Light) entry = (Vector3.DistanceSquared(position, _probes[i].Transform.Position), _probes[i].Color);
            for (var rank = 0; rank < NearestCount; rank++)
            {
                if (entry.DistanceSquared < nearest[rank].DistanceSquared)
                    (nearest[rank], entry) = (entry, nearest[rank]);
            }
        }

        var light = Vector4.Zero;
        var weights = 0f;
        foreach (var (distanceSquared, color) in nearest)
        {
            if (distanceSquared == float.MaxValue)
                break;
            var weight = 1 / (distanceSquared + MinDistanceSquared);
            light += color * weight;
            weights += weight;
        }

        light /= weights;
        light.W = 1;
        return light;
    }
}
