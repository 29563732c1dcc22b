namespace Client.Activities.ByeByeSong;

public enum SongState
{
    NotPlaying = 0,
    Playing = 1,
}
