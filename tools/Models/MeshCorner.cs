using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A triangle corner with its unit normal.</summary>
internal readonly record struct MeshCorner(Vector3 Position, Vector3 Normal);
