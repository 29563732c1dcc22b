using System.Collections;

namespace Client.Activities.Songs;

/// <summary>The base of the two beats that load, play and clean up the chosen song: one for song shows, one for timeline songs.</summary>
public abstract class SongActivityBeat(SongsActivity activity) : ActivityBeat<SongsActivity>(activity)
{
    public bool IsSuspended { get; private set; }

    /// <summary>Loads the song and creates its physicals, which the activity loads next.</summary>
    public abstract IEnumerator LoadAllContent();

    /// <summary>Plays the song to its end.</summary>
    public abstract IEnumerator RunSongBeat();

    /// <summary>Runs once the activity has loaded the physicals.</summary>
    public virtual IEnumerator PostLoad()
    {
        yield break;
    }

    public virtual void Suspend() => IsSuspended = true;

    public virtual void Resume() => IsSuspended = false;

    public virtual void Step()
    {
    }
}
