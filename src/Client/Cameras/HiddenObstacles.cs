using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Hides what is in a camera's way.</summary>
public sealed class HiddenObstacles
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>The renderers of one obstacle. Reused, because the intro hides the classmates again in every frame.</summary>
    private readonly List<Renderer> _found = [];

    /// <summary>Hides the obstacles within a distance of a camera, in metres. Only their renderers are disabled, so their actions continue.</summary>
    public void Hide(IEnumerable<Physical> obstacles, Vector3 camera, float distance)
    {
        foreach (var obstacle in obstacles)
        {
            if (obstacle.IsActive && Vector3.Distance(camera, obstacle.Position) < distance)
                Hide(obstacle);
        }
    }

    /// <summary>Hides an obstacle, including parts that are inactive now and may appear later, such as a name tag.</summary>
    public void Hide(Physical obstacle)
    {
        _found.Clear();
        obstacle.SceneObject.CollectBelow(_found, inactiveToo: true);
        foreach (var renderer in _found)
        {
            if (!renderer.Enabled)
                continue;
            renderer.Enabled = false;
            _renderers.Add(renderer);
        }
    }

    public void Show()
    {
        foreach (var renderer in _renderers)
            renderer.Enabled = true;
        _renderers.Clear();
    }
}
