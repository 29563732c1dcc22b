using System;
using System.Numerics;

namespace Client.GrowthMindset;

/// <summary>One press of the pointer, in pixels.</summary>
public readonly record struct TouchPoint(Vector3 Coordinate, DateTime Time, bool Multitouch = false, bool Success = true);
