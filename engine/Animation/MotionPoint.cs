namespace GameEngine;

/// <summary>A motion that plays alone where the parameter of its <see cref="Motion"/> has the value <paramref name="At"/>.</summary>
public readonly record struct MotionPoint(float At, Motion Motion);
