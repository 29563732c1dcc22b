using System;

namespace WrenfoldTools.Animators;

/// <summary>The course of an animated value on its way to a keyframe. Animation sources use these names.</summary>
[Flags]
public enum KeyEasing
{
    /// <summary>A smooth curve through the keys.</summary>
    Smooth = 0,

    /// <summary>The value first goes a little in the opposite direction, as one draws back before a throw.</summary>
    Anticipate = 1,

    /// <summary>The value goes a little too far and comes back.</summary>
    Overshoot = 2,

    /// <summary>Linear interpolation.</summary>
    Straight = 4,

    /// <summary>The value jumps at the time of the key.</summary>
    Step = 8,
}
