using System.Collections.Generic;

namespace GameEngine;

/// <summary>What a state plays: one clip, or neighbours on a scale that are mixed by a parameter.</summary>
public sealed class Motion
{
    public Motion(AnimationClip clip) => Clip = clip;

    /// <param name="parameter">The float parameter that chooses.</param>
    /// <param name="points">The motions in rising order of their place on the scale.</param>
    public Motion(string parameter, IReadOnlyList<MotionPoint> points)
    {
        Parameter = parameter;
        Points = points;
    }

    public AnimationClip? Clip { get; }

    public string? Parameter { get; }

    public IReadOnlyList<MotionPoint> Points { get; } = [];

    internal void Collect(List<AnimationClip> clips)
    {
        if (Clip != null && !clips.Contains(Clip))
            clips.Add(Clip);
        foreach (var point in Points)
            point.Motion.Collect(clips);
    }
}
