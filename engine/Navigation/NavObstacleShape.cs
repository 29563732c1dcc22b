namespace GameEngine;

/// <summary>The shapes that a <see cref="NavObstacle"/> can have.</summary>
public enum NavObstacleShape
{
    Capsule = 0,
    Box = 1,
}
