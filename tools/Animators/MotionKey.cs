using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>A value that a movement comes to, and the manner in which it gets there.</summary>
public readonly record struct MotionKey(float Time, Vector4 Value, MotionEase Ease = MotionEase.Smooth);
