using System.Numerics;

namespace GameEngine;

/// <summary>The transform and the bounds with which a <see cref="UiShape"/> is drawn.</summary>
/// <param name="ToWorld">Transforms the shape's local space to world space.</param>
/// <param name="Bounds">The shape's bounds on the canvas; null if it may overlap anything.</param>
/// <param name="OpaqueArea">The pixels that the shape hides, the outermost of which it may cover only in part; usually empty.</param>
internal readonly record struct UiPlacement(Matrix4x4 ToWorld, Rect? Bounds = null, PixelArea OpaqueArea = default);
