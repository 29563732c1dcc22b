namespace GameEngine;

/// <summary>The easing of a blend between two cameras.</summary>
public enum BlendStyle
{
    /// <summary>Shows the new camera at once.</summary>
    Cut,

    /// <summary>Starts slowly and ends slowly.</summary>
    EaseInOut,

    /// <summary>Accelerates throughout.</summary>
    HardIn,
}
