using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A corner of a triangle in a portrait.</summary>
/// <param name="Light">The light that the baked ambient occlusion leaves, from 0 (the depth of a fold) to 1.</param>
internal readonly record struct PortraitCorner(Vector3 Position, Vector3 Normal, Vector2 Uv, float Light);
