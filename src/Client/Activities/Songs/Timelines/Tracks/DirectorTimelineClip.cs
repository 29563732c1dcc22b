/*
 * Gives the graph a playable made from Template, whose condition and target time govern the jump
 * on entry.
 */
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A conditional jump on a <see cref="DirectorTimelineTrack"/>.</summary>
public sealed class DirectorTimelineClip : ClipAsset
{
    public DirectorTimelineBehaviour Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
