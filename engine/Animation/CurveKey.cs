namespace GameEngine;

/// <summary>A point of a <see cref="Curve"/>, and how the curve goes on from there.</summary>
public readonly record struct CurveKey(float Time, float Value, CurveStep Step = CurveStep.Smooth);
