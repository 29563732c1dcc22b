namespace GameEngine;

/// <summary>A key of a <see cref="Curve"/>: the value from a time on, until the next key.</summary>
public readonly record struct CurveKey(float Time, float Value);
