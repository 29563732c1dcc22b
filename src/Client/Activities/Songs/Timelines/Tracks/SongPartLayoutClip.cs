using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Spans one part of a song on a <see cref="SongPartLayoutTrack"/>.</summary>
public sealed class SongPartLayoutClip : ClipAsset
{
    public SongPartLayoutData Template = new();

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => Playable.Create(graph, Template);
}
