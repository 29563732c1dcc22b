using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The name of the song part that a <see cref="SongPartLayoutClip"/> spans.</summary>
public sealed class SongPartLayoutData : TimelineBehaviour
{
    public string SongPartName { get; set; } = "";
}
