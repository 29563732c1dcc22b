using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>A posed mesh with its material, ready to be painted in a portrait.</summary>
/// <param name="Mesh">The mesh in its rest pose. Its triangles, texture coordinates and baked ambient occlusion are valid in every pose.</param>
/// <param name="Positions">The positions of the vertices after the joints have moved them.</param>
/// <param name="Normals">The normals of the vertices after the joints have turned them.</param>
internal sealed record PortraitPiece(Mesh Mesh, Vector3[] Positions, Vector3[] Normals, PortraitMaterial Material)
{
    /// <summary>The number of triangle corners that belong to patches on solid parts. They are the last ones of the mesh.</summary>
    public int PatchCorners { get; init; }
}
