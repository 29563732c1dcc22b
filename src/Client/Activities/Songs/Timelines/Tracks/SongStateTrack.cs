using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Labels the states of a song on its timeline; it has no effect at run time. Not used at present.</summary>
public sealed class SongStateTrack : TimelineTrack
{
    public override Type ClipType => typeof(SongStateClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) => Playable.Create<SongStateMixer>(graph, inputCount);
}
