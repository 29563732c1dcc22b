using System;

namespace GameEngine;

/// <summary>Whether a parameter, by place, has a value, or has not.</summary>
public readonly record struct BankCondition(int Parameter, float Value, bool Not = false)
{
    internal bool Holds(float[] parameters) => MathF.Abs(parameters[Parameter] - Value) < 0.5f != Not;
}
