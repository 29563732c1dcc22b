using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A corner of a triangle in a portrait.</summary>
/// <param name="Place">Where it is.</param>
/// <param name="Normal">The normal of the surface.</param>
/// <param name="Uv">Its place in the texture.</param>
/// <param name="Openness">The baked ambient occlusion: 1 is free, 0 the depth of a fold.</param>
internal readonly record struct PortraitCorner(Vector3 Place, Vector3 Normal, Vector2 Uv, float Openness);
