namespace GameEngine;

/// <summary>A timeline clip that plays an animation on the target of an <see cref="AnimationTrack"/>.</summary>
public sealed class AnimationClipAsset(AnimationClip? clip) : ClipAsset
{
    public AnimationClipAsset() : this(null)
    {
    }

    public AnimationClip? Clip { get; set; } = clip;

    /// <summary>The time in the animation at which the timeline clip starts, in seconds.</summary>
    public double ClipIn { get; set; }

    public override double Length => Clip == null ? 0 : Clip.Length - ClipIn;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new TimelineBehaviour());
}
