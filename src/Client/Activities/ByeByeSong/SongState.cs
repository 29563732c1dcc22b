namespace Client.Activities.ByeByeSong;

/// <summary>Whether the last command to the goodbye song was to play or to stop. The state stays <c>Playing</c> when the song ends by itself.</summary>
public enum SongState
{
    NotPlaying = 0,
    Playing = 1,
}
