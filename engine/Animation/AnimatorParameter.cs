namespace GameEngine;

/// <summary>A parameter of an animator controller, which code sets to control the transitions and blends.</summary>
public readonly record struct AnimatorParameter(string Name, AnimatorParameterKind Kind);
