using System;
using System.Linq;
using GameEngine;

namespace Tech.Engine;

/// <summary>Finds parts of models and tells their meshes which piece of an atlas they show.</summary>
public static class MeshHelper
{
    /// <summary>The first active object of that name, the origin included, depth first.</summary>
    public static Transform? FindRecursive(SceneObject origin, string name) => FindRecursive(origin.Transform, name);

    /// <inheritdoc cref="FindRecursive(SceneObject, string)"/>
    public static Transform? FindRecursive(Transform origin, string name) =>
        origin.GetBelow<Transform>().FirstOrDefault(place => place.Name == name);

    /// <summary>The renderer's own material, which can be changed without harm to others.</summary>
    public static Material? GetMaterialSafe(Renderer renderer) => renderer.Material;

    /// <summary>Writes a part of an atlas into the colours of a mesh.</summary>
    public static void DoMeshUvStuff(Mesh mesh, Rect referencedTexturePosition)
    {
        var part = referencedTexturePosition;
        mesh.Colors = new Color[mesh.Positions.Length];
        Array.Fill(mesh.Colors, new Color(part.X, part.Y, part.Width, part.Height));
        mesh.Apply();
    }

    /// <summary>Does so with a copy, so that other users of the mesh stay as they are.</summary>
    public static void DoMeshUvStuff(SkinnedMeshRenderer renderer, Rect uvRect)
    {
        var mesh = new Mesh(renderer.SharedMesh!);
        DoMeshUvStuff(mesh, uvRect);
        renderer.SharedMesh = mesh;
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
