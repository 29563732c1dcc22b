using System;

namespace GameEngine;

/// <summary>A condition of a <see cref="BankJump"/>, which compares a parameter with a value.</summary>
/// <param name="Parameter">The index of the parameter.</param>
/// <param name="Not">Whether the parameter must not have this value.</param>
public readonly record struct BankCondition(int Parameter, float Value, bool Not = false)
{
    internal bool IsMet(float[] parameters)
    {
        // The values are whole numbers.
        var isEqual = MathF.Abs(parameters[Parameter] - Value) < 0.5f;
        return isEqual != Not;
    }
}
