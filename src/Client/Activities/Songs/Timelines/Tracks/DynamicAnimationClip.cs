using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A timeline clip that makes a kid play an animation of the current verse's item. The clip's tag selects the animation.</summary>
public sealed class DynamicAnimationClip : ClipAsset
{
    public DynamicAnimationData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
