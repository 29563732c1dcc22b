namespace GameEngine;

/// <summary>How one camera's picture turns into another's.</summary>
public enum BlendStyle
{
    Cut,
    EaseInOut,
    EaseIn,
    EaseOut,
    HardIn,
    HardOut,
    Linear,

    /// <summary>Along <see cref="CameraBlend.Curve"/>.</summary>
    Custom,
}
