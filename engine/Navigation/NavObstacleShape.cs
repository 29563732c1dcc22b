namespace GameEngine;

/// <summary>The outline of a <see cref="NavObstacle"/>.</summary>
public enum NavObstacleShape
{
    Capsule = 0,
    Box = 1,
}
