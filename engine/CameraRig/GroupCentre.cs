namespace GameEngine;

/// <summary>The way in which the centre of a <see cref="TargetGroup"/> is calculated.</summary>
public enum GroupCentre
{
    /// <summary>The centre of the box around all targets.</summary>
    Box,

    /// <summary>The weighted average of the targets' positions.</summary>
    Average,
}
