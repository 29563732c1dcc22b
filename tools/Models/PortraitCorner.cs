using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A corner of a triangle in a portrait.</summary>
/// <param name="Light">The light that the ambient occlusion leaves, up to 1. Only prints have less than 1: plain colours are darkened in their texture.</param>
internal readonly record struct PortraitCorner(Vector3 Position, Vector3 Normal, Vector2 Uv, float Light);
