namespace GameEngine;

/// <summary>Shows a piece of movement on the target of an <see cref="AnimationTrack"/>.</summary>
public sealed class AnimationClipAsset(AnimationClip? clip) : ClipAsset
{
    public AnimationClipAsset() : this(null)
    {
    }

    public AnimationClip? Clip { get; set; } = clip;

    /// <summary>Seconds of the movement that are left out at its beginning.</summary>
    public double ClipIn { get; set; }

    public override double Length => Clip == null ? 0 : Clip.Length - ClipIn;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new TimelineBehaviour());
}
