using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A timeline clip during which a kid plays the animation that the current verse's item has for the clip's tag.</summary>
public sealed class DynamicAnimationClip : ClipAsset
{
    public DynamicAnimationData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
