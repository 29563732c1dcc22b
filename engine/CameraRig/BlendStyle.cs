namespace GameEngine;

/// <summary>How one camera's picture turns into another's.</summary>
public enum BlendStyle
{
    Cut,

    /// <summary>Leaves gently and arrives gently.</summary>
    EaseInOut,

    /// <summary>Arrives gently.</summary>
    EaseIn,

    /// <summary>Leaves gently.</summary>
    EaseOut,

    /// <summary>Gathers speed all the way.</summary>
    HardIn,

    /// <summary>Sets off at once and slows down all the way.</summary>
    HardOut,
    Linear,

    /// <summary>Along <see cref="CameraBlend.Curve"/>.</summary>
    Custom,
}
