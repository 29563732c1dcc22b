using System.Collections.Generic;

namespace GameEngine;

/// <summary>What a state plays: one clip, or a 1D blend tree.</summary>
public sealed class Motion
{
    public Motion(AnimationClip clip) => Clip = clip;

    /// <param name="parameter">The float parameter that controls the blend.</param>
    /// <param name="points">The child motions, ordered by threshold.</param>
    public Motion(string parameter, IReadOnlyList<MotionPoint> points)
    {
        Parameter = parameter;
        Points = points;
    }

    public AnimationClip? Clip { get; }

    public string? Parameter { get; }

    public IReadOnlyList<MotionPoint> Points { get; } = [];

    internal void CollectClips(List<AnimationClip> clips)
    {
        if (Clip != null && !clips.Contains(Clip))
            clips.Add(Clip);
        foreach (var point in Points)
            point.Motion.CollectClips(clips);
    }
}
