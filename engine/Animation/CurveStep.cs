namespace GameEngine;

/// <summary>The ways in which a <see cref="Curve"/> interpolates between two keys.</summary>
public enum CurveStep : byte
{
    /// <summary>The value follows a smooth curve that does not overshoot.</summary>
    Smooth,

    /// <summary>The value is interpolated linearly.</summary>
    Straight,

    /// <summary>The value stays the same until the next key.</summary>
    Stepped,
}
