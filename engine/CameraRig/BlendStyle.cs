namespace GameEngine;

/// <summary>The easing of a blend between two cameras.</summary>
public enum BlendStyle
{
    Cut,

    /// <summary>Leaves gently and arrives gently.</summary>
    EaseInOut,

    /// <summary>Arrives gently.</summary>
    EaseIn,

    /// <summary>Leaves gently.</summary>
    EaseOut,

    /// <summary>Accelerates throughout.</summary>
    HardIn,

    /// <summary>Starts at full speed and decelerates throughout.</summary>
    HardOut,
    Linear,

    /// <summary>Along <see cref="CameraBlend.Curve"/>.</summary>
    Custom,
}
