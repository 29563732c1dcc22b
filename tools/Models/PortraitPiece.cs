using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>A mesh as it stands before the painter of portraits.</summary>
/// <param name="Mesh">Gives the triangles and the places in the texture.</param>
/// <param name="Positions">The corners after all joints have moved them.</param>
/// <param name="Normals">One for each corner.</param>
/// <param name="Material">What it is painted with.</param>
internal sealed record PortraitPiece(Mesh Mesh, Vector3[] Positions, Vector3[] Normals, PortraitMaterial Material);
