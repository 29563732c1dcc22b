namespace Tech.Engine;

/// <summary>How a world camera follows the player.</summary>
public enum CameraMode
{
    Fixed,
    FollowPlayer,

    /// <summary>Stays in place and turns to face the player.</summary>
    Pivot,

    /// <summary>Moves along the line between two other cameras.</summary>
    Path,
    FollowTransform,

    /// <summary>Moves along an authored spline.</summary>
    Spline,
}
