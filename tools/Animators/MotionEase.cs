using System;

namespace WrenfoldTools.Animators;

/// <summary>How a movement gets to a key.</summary>
[Flags]
public enum MotionEase
{
    /// <summary>Gently, and without a kink where it only passes through.</summary>
    Smooth = 0,

    /// <summary>First a little the other way, as one draws back before a throw.</summary>
    Anticipate = 1,

    /// <summary>A little too far and back.</summary>
    Overshoot = 2,

    /// <summary>At an even speed.</summary>
    Straight = 4,

    /// <summary>All at once, when the time of the key has come.</summary>
    Step = 8,
}
