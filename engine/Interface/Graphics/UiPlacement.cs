using System.Numerics;

namespace GameEngine;

/// <summary>Where a UI shape is drawn.</summary>
/// <param name="ToWorld">From the shape's own space to the world.</param>
/// <param name="Bounds">The shape's bounds on the canvas; null if it may overlap anything.</param>
/// <param name="OpaqueArea">The pixels of the target that the shape hides completely; usually empty.</param>
internal readonly record struct UiPlacement(Matrix4x4 ToWorld, Rect? Bounds = null, PixelArea OpaqueArea = default);
