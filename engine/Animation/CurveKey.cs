namespace GameEngine;

/// <summary>A key of a <see cref="Curve"/>, with the interpolation that follows it.</summary>
public readonly record struct CurveKey(float Time, float Value, CurveStep Step = CurveStep.Smooth);
