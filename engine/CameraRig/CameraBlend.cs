namespace GameEngine;

/// <summary>The style and duration of a blend between two cameras.</summary>
public readonly record struct CameraBlend(BlendStyle Style, float Seconds)
{
    /// <summary>Returns the weight of the new camera.</summary>
    /// <param name="progress">The fraction of the blend's duration that has passed.</param>
    public float WeightAt(float progress)
    {
        if (Style == BlendStyle.Cut || progress >= 1)
            return 1;
        return Style == BlendStyle.EaseInOut ? Smoothing.EaseInOut(progress) : progress * progress * progress;
    }
}
