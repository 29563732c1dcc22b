namespace GameEngine;

/// <summary>An object that others follow, and how much it counts among several.</summary>
public sealed class FollowedSource
{
    public Transform? Target { get; set; }

    public float Weight { get; set; } = 1;
}
