namespace GameEngine;

/// <summary>The easing of a blend between two cameras.</summary>
public enum BlendStyle
{
    /// <summary>Shows the new camera at once.</summary>
    Cut,

    /// <summary>Starts slowly and ends slowly.</summary>
    EaseInOut,

    /// <summary>Starts at full speed and ends slowly.</summary>
    EaseIn,

    /// <summary>Starts slowly and ends at full speed.</summary>
    EaseOut,

    /// <summary>Accelerates throughout.</summary>
    HardIn,

    /// <summary>Decelerates throughout.</summary>
    HardOut,

    /// <summary>Moves at a constant speed.</summary>
    Linear,

    /// <summary>Follows <see cref="CameraBlend.Curve"/>.</summary>
    Custom,
}
