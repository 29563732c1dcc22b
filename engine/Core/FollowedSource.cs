namespace GameEngine;

/// <summary>An object that a <see cref="Follower"/> follows, with its weight among several.</summary>
public sealed class FollowedSource
{
    public Transform? Target { get; set; }

    public float Weight { get; set; } = 1;
}
