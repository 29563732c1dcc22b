using Client.Activities.Common.UITutorial;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutorial of the songs activity. It picks its step by the activity's beat, so the activity recreates it once the song is chosen.</summary>
public sealed class SongsTutorial : UIActivityTutorialSpots
{
    private readonly SongsActivity _activity;

    public SongsTutorial(SongsActivity activity)
    {
        _activity = activity;
        MonkeyIntroducesSongsActivityHello.TryAdd(this, _activity);
        MonkeyIntroducesSongsActivitySequence.TryAdd(this, _activity);
        MonkeyIntroducesSongsActivityTimeline.TryAdd(this, _activity);
        NextSequence();
    }
}
