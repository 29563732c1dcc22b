namespace GameEngine;

/// <summary>A clip of sound on a <see cref="ClipTrack"/>.</summary>
public sealed class SoundClipAsset(AudioClip? clip) : ClipAsset
{
    public SoundClipAsset() : this(null)
    {
    }

    public AudioClip? Clip { get; set; } = clip;

    /// <summary>Seconds of the sound that are left out at its beginning.</summary>
    public double ClipIn { get; set; }

    public override double Length => Clip == null ? 0 : Clip.Length - ClipIn;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new SoundClipBehaviour { Asset = this });
}
