namespace GameEngine;

/// <summary>A key of a <see cref="Curve"/>, with the interpolation from this key to the next.</summary>
public readonly record struct CurveKey(float Time, float Value, CurveStep Step = CurveStep.Smooth);
