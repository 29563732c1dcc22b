namespace GameEngine;

/// <summary>How a <see cref="Curve"/> gets from one key to the next.</summary>
public enum CurveStep : byte
{
    /// <summary>Without a kink, and never beyond the two values.</summary>
    Smooth,
    Straight,

    /// <summary>The value stays until the next key.</summary>
    Stepped,
}
