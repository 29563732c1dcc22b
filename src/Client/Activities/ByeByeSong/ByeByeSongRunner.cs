using System;
using System.Collections;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Curriculum.Data.Documents;
using GoodbyeSongs = Client.FMOD.Banks.GoodbyeSong.bgm.Songs;

namespace Client.Activities.ByeByeSong;

/// <summary>Starts and stops the goodbye song, which always starts from the beginning.</summary>
public sealed class ByeByeSongRunner(ByeByeSongType songType, ActivityMainLoop activity) : ActivityBeat(activity)
{
    private Coroutine? _playing;

    /// <summary>Raised when the song starts, and when it is stopped or has come to its end.</summary>
    public event Action<SongState>? SongStateChanged;

    public FMODEvent Song { get; } = new(GetSongFmodEvent(songType), activity, fadeOutOnStop: true);

    public static GoodbyeSongs GetSongFmodEvent(ByeByeSongType songType) => songType switch
    {
        ByeByeSongType.Long => GoodbyeSongs.bgm_GoodbyeSong,
        ByeByeSongType.Short => GoodbyeSongs.bgm_GoodbyeSongShort,
        _ => throw new ArgumentOutOfRangeException(nameof(songType)),
    };

    public void PlaySong()
    {
        // A song that is still fading away counts as playing.
        Song.Play(force: Song.GetPlaybackState() == SoundPlaybackState.STOPPING);
        SongStateChanged?.Invoke(SongState.Playing);
        _playing?.Delete();
        _playing = NewCoroutine(ReportEnd);
    }

    public void StopSong()
    {
        _playing?.Delete();
        Song.StopEvent();
        SongStateChanged?.Invoke(SongState.NotPlaying);
    }

    private IEnumerator ReportEnd()
    {
        do
            yield return null;
        while (Song.IsPlaying);
        SongStateChanged?.Invoke(SongState.NotPlaying);
    }
}
