namespace Tech.Engine;

/// <summary>How a camera of the world moves.</summary>
public enum CameraMode
{
    Fixed,
    FollowPlayer,

    /// <summary>Stands still and turns to the child.</summary>
    Pivot,

    /// <summary>Moves on the line between two others.</summary>
    Path,
    FollowTransform,

    /// <summary>Travels on a path that an author has drawn.</summary>
    Spline,
}
