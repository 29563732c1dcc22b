using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Hides what stands between a close-up camera and what it shows, where the edge of the picture would cut it off.</summary>
public sealed class HiddenObstacles
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>Hides the obstacles that are nearer to a camera than a distance in metres. They go on with what they do.</summary>
    public void Hide(IEnumerable<Physical> obstacles, Vector3 camera, float distance)
    {
        foreach (var obstacle in obstacles)
        {
            if (obstacle.IsActive && Vector3.Distance(camera, obstacle.Position) < distance)
                _renderers.AddRange(obstacle.SceneObject.GetBelow<Renderer>().Where(static renderer => renderer.Enabled));
        }

        foreach (var renderer in _renderers)
            renderer.Enabled = false;
    }

    public void Show()
    {
        foreach (var renderer in _renderers)
            renderer.Enabled = true;
        _renderers.Clear();
    }
}
