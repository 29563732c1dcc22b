namespace GameEngine;

/// <summary>Which point is the middle of a <see cref="TargetGroup"/>.</summary>
public enum GroupCentre
{
    /// <summary>The middle of the box around all targets.</summary>
    Box,

    /// <summary>The average of the targets by weight.</summary>
    Average,
}
