using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Hides what is in a camera's way.</summary>
public sealed class HiddenObstacles
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>The renderers of one obstacle. Reused, because the intro hides the classmates again in every frame.</summary>
    private readonly List<Renderer> _found = [];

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
