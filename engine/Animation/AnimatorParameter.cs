namespace GameEngine;

/// <summary>A value through which code controls an animator.</summary>
public readonly record struct AnimatorParameter(string Name, AnimatorParameterKind Kind, float Start = 0);
