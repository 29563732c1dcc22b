using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A clip of the flow-control track: a jump target, or a condition that decides on a jump.</summary>
public sealed class SongFlowControlClip : ClipAsset
{
    public SongFlowControlData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
