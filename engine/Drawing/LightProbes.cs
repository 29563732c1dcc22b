using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Interpolates the light probes at a position.</summary>
internal sealed class LightProbes
{
    private const int NearestCount = 4;

    private readonly OrderedById<LightProbe> _probes = new();

    public void Add(LightProbe probe) => _probes.Add(probe);

    public void Remove(LightProbe probe) => _probes.Remove(probe);

    /// <summary>The blended colour of the nearest probes, with 1 in the last channel; all 0 where there are none.</summary>
    public Vector4 LightAt(Renderer renderer) =>
        _probes.Count == 0 ? default : LightAt(renderer.ProbeAnchor.Exists() ? renderer.ProbeAnchor.Position : renderer.Bounds.Centre);

    private Vector4 LightAt(Vector3 position)
    {
        Span<(float Distance, Vector4 Light)> nearest = stackalloc (float, Vector4)[NearestCount];
        nearest.Fill((float.MaxValue, default));
        for (var i = 0; i < _probes.Count; i++)
        {
            var entry = (Vector3.DistanceSquared(position, _probes[i].Transform.Position), (Vector4)_probes[i].Color);
            for (var rank = 0; rank < NearestCount; rank++)
            {
                if (entry.Item1 < nearest[rank].Distance)
                    (nearest[rank], entry) = (entry, nearest[rank]);
            }
        }

        var light = Vector4.Zero;
        var weights = 0f;
        foreach (var (distance, color) in nearest)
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
