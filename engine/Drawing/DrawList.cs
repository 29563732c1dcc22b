using System;
using System.Numerics;

namespace GameEngine;

/// <summary>What a camera is about to draw.</summary>
internal sealed class DrawList
{
    public void AddMesh(Mesh mesh, int submesh, Material material, in Matrix4x4 toWorld, DrawOrder order, in DrawClip clip = default)
    {
        _ = (mesh, submesh, material, toWorld, order, clip);
    }

    /// <summary>Adds triangles whose corners are in the world already; three vertices each.</summary>
    /// <param name="pages">The textures that the vertices choose from, at most eight; empty: the material's own.</param>
    public void AddTriangles(
        ReadOnlySpan<DrawVertex> vertices, Material material, ReadOnlySpan<Texture> pages, DrawOrder order, in DrawClip clip = default)
    {
        _ = (vertices.Length, material, pages.Length, order, clip);
    }
}
