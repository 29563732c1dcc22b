using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>A value at a point in time, with the easing by which the value gets there.</summary>
public readonly record struct Keyframe(float Time, Vector4 Value, KeyEasing Easing = KeyEasing.Smooth);
