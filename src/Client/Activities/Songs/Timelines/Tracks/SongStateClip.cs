using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Spans one state of a song on a <see cref="SongStateTrack"/>. Not used at present.</summary>
public sealed class SongStateClip : ClipAsset
{
    public SongStateData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
