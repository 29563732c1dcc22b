using System;
using Client.Activities.Songs.Authoring;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A timeline track whose clips make the director of the <see cref="TestSongsActivity"/> jump.</summary>
public sealed class DirectorTimelineTrack : TimelineTrack
{
    public override Type ClipType => typeof(DirectorTimelineClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create<DirectorTimelineMixer>(graph, inputCount);
}
