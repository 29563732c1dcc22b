using System.Collections.Generic;
using GameEngine;

namespace Tech.Engine;

/// <summary>Owns copies of materials for <see cref="EditorScope"/>, and destroys each together with its renderer. Not used at present.</summary>
public sealed class EditorScopeBehaviour : ScriptComponent
{
    public Dictionary<Renderer, Material> Materials { get; } = [];

    /// <summary>Returns the renderer's own copy of its material, or null if it has none.</summary>
    public Material? GetMaterialSafe(Renderer renderer)
    {
        if (Materials.TryGetValue(renderer, out var known) && known.Exists())
            return known;
        if (renderer.SharedMaterial is not { } shared)
            return null;
        var copy = new Material(shared);
        Materials[renderer] = copy;
        renderer.SharedMaterial = copy;
        return copy;
    }

    protected override void EachFrame()
    {
        foreach (var (renderer, material) in Materials)
        {
            if (renderer.Exists())
                continue;
            material.Destroy();
            Materials.Remove(renderer);
        }
    }

    protected override void Removed()
    {
        foreach (var material in Materials.Values)
            material.Destroy();
    }
}
