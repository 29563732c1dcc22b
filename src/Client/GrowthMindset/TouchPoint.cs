using System;
using System.Numerics;

namespace Client.GrowthMindset;

/// <summary>A press of the pointer, at a screen position in pixels. Not used at present.</summary>
public readonly record struct TouchPoint(Vector3 Coordinate, DateTime Time, bool Multitouch = false, bool Success = true);
