namespace GameEngine;

/// <summary>A timeline clip that plays an audio clip on the target of a <see cref="ClipTrack"/>.</summary>
public sealed class SoundClipAsset(AudioClip? clip) : ClipAsset
{
    public SoundClipAsset() : this(null)
    {
    }

    public AudioClip? Clip { get; set; } = clip;

    /// <summary>The time in the audio clip at which the timeline clip starts, in seconds.</summary>
    public double ClipIn { get; set; }

    public override double Length => Clip == null ? 0 : Clip.Length - ClipIn;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new SoundClipBehaviour { Asset = this });
}
