using Client.Activities.Common.UITutorial;

namespace Client.Activities.Songs.Tutorials;

/// <summary>The tutorial of the songs activity. It picks its step by the activity's beat, so the activity recreates it once the song is chosen.</summary>
public sealed class SongsTutorial : UIActivityTutorialSpots
{
    public SongsTutorial(SongsActivity activity)
    {
        MonkeyIntroducesSongsActivityHello.TryAdd(this, activity);
        MonkeyIntroducesSongsActivitySequence.TryAdd(this, activity);
        MonkeyIntroducesSongsActivityTimeline.TryAdd(this, activity);
        NextSequence();
    }
}
