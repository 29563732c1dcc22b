using System.Collections.Generic;

namespace GameEngine;

/// <summary>The motion of an <see cref="AnimatorState"/>: either one clip or a one-dimensional blend tree.</summary>
public sealed class AnimatorMotion
{
    public AnimatorMotion(AnimationClip clip) => Clip = clip;

    /// <summary>Creates a blend tree.</summary>
    /// <param name="parameter">The float parameter that controls the blend.</param>
    /// <param name="points">The child motions, ordered by threshold.</param>
    public AnimatorMotion(string parameter, IReadOnlyList<MotionPoint> points)
    {
        Parameter = parameter;
        Points = points;
    }

    public AnimationClip? Clip { get; }

    public string? Parameter { get; }

    public IReadOnlyList<MotionPoint> Points { get; } = [];

    /// <summary>Adds all clips that the list does not contain yet.</summary>
    public void CollectClips(List<AnimationClip> clips)
    {
        if (Clip != null && !clips.Contains(Clip))
            clips.Add(Clip);
        foreach (var point in Points)
            point.Motion.CollectClips(clips);
    }
}
