using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The time during which a <see cref="DynamicAnimationTrack"/> plays the item's clip for a tag.</summary>
public sealed class DynamicAnimationClip : ClipAsset
{
    public DynamicAnimationData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
