using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A corner of a triangle in a portrait.</summary>
internal readonly record struct PortraitCorner(Vector3 Place, Vector3 Normal, Vector2 Uv);
