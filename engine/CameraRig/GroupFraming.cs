namespace GameEngine;

/// <summary>How a virtual camera keeps a <see cref="TargetGroup"/> in the picture: it moves nearer or farther, and zooms only when it must not move on.</summary>
public sealed class GroupFraming
{
    /// <summary>The share of the picture's tighter side that the group shall fill.</summary>
    public float Size { get; set; } = 0.58f;

    public float LeastDistance { get; set; } = 1;

    public float GreatestDistance { get; set; } = 5000;

    public float LeastFieldOfView { get; set; } = 3;

    public float GreatestFieldOfView { get; set; } = 60;
}
