namespace GameEngine;

/// <summary>A clip of a <see cref="ClipPlayer"/> with its place in the mix.</summary>
public sealed class PlayedClip(AnimationClip clip)
{
    public AnimationClip Clip { get; } = clip;

    /// <summary>In seconds from the start of the clip.</summary>
    public float Time { get; set; }

    /// <summary>The same as a share of the length.</summary>
    public float TimeShare
    {
        get => Time / Clip.Length;
        set => Time = value * Clip.Length;
    }

    public float Weight { get; set; } = 1;

    /// <summary>Whether the clip takes part.</summary>
    public bool Enabled { get; set; }
}
