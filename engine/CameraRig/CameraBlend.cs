using System;

namespace GameEngine;

/// <summary>The style and duration of a blend between two cameras.</summary>
public readonly record struct CameraBlend(BlendStyle Style, float Seconds, Curve? Curve = null)
{
    /// <summary>Returns the new camera's weight. Every style goes from 0 to 1 in one second, regardless of <see cref="Seconds"/>.</summary>
    public float WeightAt(float time)
    {
        if (!(time > 0))
            return Style == BlendStyle.Cut ? 1 : 0;
        if (time >= 1)
            return 1;
        var left = 1 - time;
        return Style switch
        {
            BlendStyle.Cut => 1,
            BlendStyle.EaseInOut => time * time * (3 - 2 * time),
            BlendStyle.EaseIn => time * (1 + time * left),
            BlendStyle.EaseOut => time * time * (2 - time),
            BlendStyle.HardIn => time * time * time,
            BlendStyle.HardOut => 1 - left * left * left,
            BlendStyle.Custom => Math.Clamp(Curve?.At(time) ?? time, 0, 1),
            _ => time,
        };
    }
}
