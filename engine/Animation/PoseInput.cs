namespace GameEngine;

/// <summary>A clip of a <see cref="PoseBlend"/> or a timeline, with its time and weight. Without a clip, it has no effect.</summary>
public sealed class PoseInput(AnimationClip? clip, float time = 0, float weight = 1)
{
    public AnimationClip? Clip { get; } = clip;

    /// <summary>The time in seconds from the start of the clip.</summary>
    public double Time { get; set; } = time;

    public float Weight { get; set; } = weight;
}
