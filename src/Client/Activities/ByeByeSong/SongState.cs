namespace Client.Activities.ByeByeSong;

/// <summary>Whether the goodbye song is playing.</summary>
public enum SongState
{
    NotPlaying = 0,
    Playing = 1,
}
