namespace Tech.Engine;

/// <summary>The ways in which a world camera moves.</summary>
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
