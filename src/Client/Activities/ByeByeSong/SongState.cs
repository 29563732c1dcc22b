namespace Client.Activities.ByeByeSong;

/// <summary>Whether the goodbye song was started or stopped last. Its own end changes nothing.</summary>
public enum SongState
{
    NotPlaying = 0,
    Playing = 1,
}
