namespace GameEngine;

/// <summary>Compares a parameter of an animator with a value. Switches and triggers count as 0 and 1.</summary>
public readonly record struct AnimatorCondition(string Parameter, Comparison Comparison = Comparison.NotEqual, float Value = 0);
