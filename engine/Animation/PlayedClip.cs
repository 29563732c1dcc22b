namespace GameEngine;

/// <summary>A clip of a <see cref="ClipPlayer"/>, with its time and weight.</summary>
public sealed class PlayedClip(AnimationClip clip)
{
    public AnimationClip Clip { get; } = clip;

    /// <summary>The time in seconds from the start of the clip.</summary>
    public float Time { get; set; }

    public float Weight { get; set; } = 1;

    /// <summary>Whether the clip is part of the pose.</summary>
    public bool Enabled { get; set; }
}
