using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Songs.Legacy.Data;
using Client.Activities.Songs.Shows.Documents;
using Client.Activities.Songs.Shows.Hello;
using Tech.General;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs.Shows;

/// <summary>Loads and runs a song show: the one that the song's document describes, or else the class that is named after the song.</summary>
public sealed class LegacySongActivityBeat(SongsActivity activity, SongActivityData activityData) : SongActivityBeat(activity)
{
    /// <summary>The song show; null until loading has created it.</summary>
    public SongsShow? Show { get; private set; }

    /// <summary>The constructors of the song shows that are written in code, by class name.</summary>
    public static Dictionary<string, Func<SongsActivity, LegacySongSerializableChunk, SongsShow>> Factory() => new()
    {
        [nameof(HelloShow)] = static (activity, chunk) => new HelloShow(activity, chunk),
    };

    public override IEnumerator LoadAllContent()
    {
        Assert.True(activityData.SongID != null, "_activityData.SongID != null");
        var chunk = SongsData.GetSongData(activityData.SongID.Value)
            ?? throw new InvalidOperationException($"SongsData for ActivityData ={activityData} does not exist!");
        var documents = SongsDocuments.LoadAsync();
        yield return documents;
        if (!documents.Value)
        {
            Activity.ActivitySequence.Quit();

            // Quitting stops this routine.
            yield return NewTransient();
        }

        Show = SongsDocuments.Contains(chunk.Song) ? new SongsSequence(Activity, chunk) : Factory()[chunk.Song + "Show"](Activity, chunk);
        yield return Show.LoadContent();
    }

    public override IEnumerator RunSongBeat()
    {
        Show!.Instantiate();
        while (IsSuspended)
            yield return null;
        yield return Show.Run();
    }

    public override void Suspend()
    {
        base.Suspend();
        PauseShow(true);
    }

    public override void Resume()
    {
        base.Resume();
        PauseShow(false);
    }

    public override IEnumerator Cleanup()
    {
        if (Show is { IsDeleted: false })
            yield return Show.Cleanup();
        yield return base.Cleanup();
    }

    private void PauseShow(bool pause)
    {
        if (Show is not { IsDeleted: false })
            return;
        if (!Show.Music.IsDeleted)
            Show.Music.Pause(pause);
        Show.Animator?.Enabled = !pause;
    }
}
