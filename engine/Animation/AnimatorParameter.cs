namespace GameEngine;

/// <summary>A value by which code steers an animator.</summary>
public readonly record struct AnimatorParameter(string Name, AnimatorParameterKind Kind, float Start = 0);
