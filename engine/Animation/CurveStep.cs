namespace GameEngine;

/// <summary>How a <see cref="Curve"/> interpolates between two keys.</summary>
public enum CurveStep : byte
{
    /// <summary>Smoothly, without overshooting.</summary>
    Smooth,
    Straight,

    /// <summary>The value stays until the next key.</summary>
    Stepped,
}
