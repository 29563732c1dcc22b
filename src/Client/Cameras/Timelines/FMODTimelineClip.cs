using Client.TimelineExtensions;
using GameEngine;

/// <summary>A clip that plays one sound event.</summary>
public sealed class FMODTimelineClip : ImprovedPlayable
{
    public FMODTimelineBehaviour Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => CreateBehaviour(graph, Template);
}
