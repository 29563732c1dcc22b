/*
 * Turns play and stop commands into calls on one FMOD event, picked from the song type at
 * construction, and announces each command so that the buttons can follow.
 */
using System;
using GameEngine;
using Tech.FMOD;
using Velmont.Curriculum.Data.Documents;
using GoodbyeSongs = Client.FMOD.Banks.GoodbyeSong.bgm.Songs;

namespace Client.Activities.ByeByeSong;

/// <summary>Starts and stops the goodbye song, which always starts from the beginning.</summary>
public sealed class ByeByeSongRunner(ByeByeSongType songType, ActivityMainLoop activity) : ActivityBeat(activity)
{
    public event Action<SongState>? SongStateChanged;

    /// <summary>
    /// Since stopping fades out, the song can still be STOPPING when PlaySong is called, which then
    /// forces a new start.
    /// </summary>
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
    }

    public void StopSong()
    {
        Song.StopEvent();
        // Raised without waiting for the fade, so the play button can return while the song is
        // still heard.
        SongStateChanged?.Invoke(SongState.NotPlaying);
    }
}
