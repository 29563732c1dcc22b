using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A corner of a triangle, with the surface's unit normal at that point.</summary>
internal readonly record struct MeshCorner(Vector3 Position, Vector3 Normal);
