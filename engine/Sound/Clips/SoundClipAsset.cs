namespace GameEngine;

/// <summary>A timeline clip that plays an audio clip on the target of a <see cref="ClipTrack"/>.</summary>
public sealed class SoundClipAsset : ClipAsset
{
    public AudioClip? Clip { get; set; }

    public override double Length => Clip?.Length ?? 0;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new SoundClipBehaviour { Asset = this });
}
