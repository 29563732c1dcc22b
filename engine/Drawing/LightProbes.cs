using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Interpolates the light probes at a position.</summary>
internal sealed class LightProbes
{
    private const int Nearest = 4;

    private readonly OrderedById<LightProbe> _probes = new();

    public void Add(LightProbe probe) => _probes.Add(probe);

    public void Remove(LightProbe probe) => _probes.Remove(probe);

    /// <summary>The blended colour of the nearest probes, with 1 in the last channel; all 0 where there are none.</summary>
    public Vector4 LightAt(Renderer renderer) =>
        _probes.Count == 0 ? default : LightAt(renderer.ProbeAnchor.Exists() ? renderer.ProbeAnchor.Position : renderer.Bounds.Centre);

    private Vector4 LightAt(Vector3 place)
    {
        Span<(float Distance, Vector4 Light)> near = stackalloc (float, Vector4)[Nearest];
        near.Fill((float.MaxValue, default));
        for (var i = 0; i < _probes.Count; i++)
        {
            var entry = (Vector3.DistanceSquared(place, _probes[i].Transform.Position), (Vector4)_probes[i].Color);
            for (var rank = 0; rank < Nearest; rank++)
            {
                if (entry.Item1 < near[rank].Distance)
                    (near[rank], entry) = (entry, near[rank]);
            }
        }

        var light = Vector4.Zero;
        var weights = 0f;
        foreach (var (distance, color) in near)
        {
            if (distance == float.MaxValue)
                break;
            var weight = 1 / (distance + 0.01f);
            light += color * weight;
            weights += weight;
        }

        light /= weights;
        light.W = 1;
        return light;
    }
}
