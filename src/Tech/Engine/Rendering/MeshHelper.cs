using System;
using System.Linq;
using GameEngine;

namespace Tech.Engine;

/// <summary>Finds parts of models, and assigns atlas regions to their meshes. Not used at present.</summary>
public static class MeshHelper
{
    /// <summary>Returns the first active object with a name, depth first and starting with the origin.</summary>
    public static Transform? FindRecursive(SceneObject origin, string name) => FindRecursive(origin.Transform, name);

    /// <inheritdoc cref="FindRecursive(SceneObject, string)"/>
    public static Transform? FindRecursive(Transform origin, string name) =>
        origin.GetBelow<Transform>().FirstOrDefault(transform => transform.Name == name);

    /// <summary>Returns the renderer's own material instance, which can be changed without affecting other renderers.</summary>
    public static Material? GetMaterialSafe(Renderer renderer) => renderer.Material;

    /// <summary>Writes an atlas region into a mesh's vertex colours.</summary>
    public static void DoMeshUvStuff(Mesh mesh, Rect referencedTexturePosition)
    {
        var part = referencedTexturePosition;
        mesh.Colors = new Color[mesh.Positions.Length];
        Array.Fill(mesh.Colors, new Color(part.X, part.Y, part.Width, part.Height));
        mesh.Apply();
    }

    /// <summary>Writes an atlas region into a copy of the renderer's mesh, leaving the shared mesh unchanged.</summary>
    public static void DoMeshUvStuff(SkinnedMeshRenderer renderer, Rect uvRect)
    {
        var mesh = new Mesh(renderer.SharedMesh!);
        DoMeshUvStuff(mesh, uvRect);
        renderer.SharedMesh = mesh;
        // A fine mesh lacks the region, and would show the whole atlas.
        renderer.FineMesh = null;
        renderer.FineMeshBuilder = null;
    }

    /// <inheritdoc cref="DoMeshUvStuff(SkinnedMeshRenderer, Rect)"/>
    public static void DoMeshUvStuff(Renderer renderer, Rect uvRect)
    {
        if (renderer is SkinnedMeshRenderer skin)
            DoMeshUvStuff(skin, uvRect);
        else if (renderer is MeshRenderer { Mesh: { } mesh })
            DoMeshUvStuff(mesh, uvRect);
        else
            throw new InvalidOperationException("no mesh filter attached to: " + renderer.SceneObject);
    }
}
