namespace GameEngine;

/// <summary>A child of a blend tree, which has its full weight when the parameter equals <paramref name="Threshold"/>.</summary>
public readonly record struct MotionPoint(float Threshold, AnimatorMotion Motion);
