using Client.TimelineExtensions;
using GameEngine;

/// <summary>One sound event on a timeline.</summary>
public sealed class FMODTimelineClip : ImprovedPlayable
{
    public FMODTimelineBehaviour Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => CreateBehaviour(graph, Template);
}
