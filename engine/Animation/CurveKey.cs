namespace GameEngine;

/// <summary>A key of a <see cref="Curve"/>, which keeps the key's value until the next one.</summary>
public readonly record struct CurveKey(float Time, float Value);
