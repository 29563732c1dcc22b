using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Hides what stands between a close-up camera and what it shows, where the edge of the picture would cut it off.</summary>
public sealed class HiddenFigures
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>Hides everything that is nearer to a camera than a distance in metres. Figures go on with what they do.</summary>
    public void Hide(IEnumerable<Physical> figures, Vector3 camera, float distance)
    {
        foreach (var figure in figures)
        {
            if (figure.IsActive && Vector3.Distance(camera, figure.Position) < distance)
                _renderers.AddRange(figure.SceneObject.GetBelow<Renderer>().Where(static renderer => renderer.Enabled));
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
