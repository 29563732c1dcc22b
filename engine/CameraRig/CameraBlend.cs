using System;

namespace GameEngine;

/// <summary>The style and duration of a blend between two cameras.</summary>
public readonly record struct CameraBlend(BlendStyle Style, float Seconds, Curve? Curve = null)
{
    /// <summary>Returns the weight of the new camera.</summary>
    /// <param name="progress">The fraction of the blend's duration that has passed.</param>
    public float WeightAt(float progress)
    {
        if (!(progress > 0))
            return Style == BlendStyle.Cut ? 1 : 0;
        if (progress >= 1)
            return 1;
        var remaining = 1 - progress;
        return Style switch
        {
            BlendStyle.Cut => 1,
            BlendStyle.EaseInOut => Smoothing.EaseInOut(progress),
            BlendStyle.EaseIn => progress * (1 + progress * remaining),
            BlendStyle.EaseOut => progress * progress * (2 - progress),
            BlendStyle.HardIn => progress * progress * progress,
            BlendStyle.HardOut => 1 - remaining * remaining * remaining,
            BlendStyle.Custom => Math.Clamp(Curve?.At(progress) ?? progress, 0, 1),
            _ => progress,
        };
    }
}
