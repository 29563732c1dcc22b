/*
 * Takes one sing-along song from choice to clean-up. RunActivityInternal drives the order: an
 * optional choice on the selection screen, then loading, then the beat's own playback, then the
 * outro camera. The chosen song travels through ActivityData.SongID, which is looked up in the
 * variant table to decide which kind of beat is created. Pausing, stepping and cleaning up are
 * passed on to that beat, which is null until the lookup has succeeded. The music mute state and
 * the player's visibility outlive the activity, so they are put back on clean-up or deletion,
 * whichever comes first.
 */
using System.Collections;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Timelines;
using Client.Areas.Generated;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using GameWorld.Learning.Core;
using Tech.Engine.Easing;
using Tech.FMOD;
using Tech.General;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs;

/// <summary>Plays one sing-along song in the music room; without a song in its data, the child chooses one first.</summary>
public sealed class SongsActivity : ActivityMainLoopCustomArea<DummyAssetLoader<SongActivityData>, SongActivityData>
{
    private readonly bool _wasMusicMuted;
    private readonly Player? _player;

    /// <summary>The selection screen; null when the activity data names the song.</summary>
    private readonly SongSelection? _songSelection;

    /// <summary>
    /// Set only by the last statement of LoadSelectedSong, so any earlier exit leaves it false and
    /// RunActivityInternal quits instead of playing.
    /// </summary>
    private bool _isSongLoaded;
    private bool _hasRestoredGlobalState;

    public SongsActivity(
        SongActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor activityVariationExecutor,
        ILearningElementTracker? learningElementTracker)
        : base(activityData, activitySequence, activityVariationExecutor, learningElementTracker)
    {
        // The screen is created in the global scope rather than in this activity, so it is deleted
        // explicitly: after the choice, or in RestoreGlobalState if the activity ends before that.
        if (ActivityData.SongID == null)
            _songSelection = new SongSelection(GlobalScope.Instance!);
        _player = GameWorldRuntime.PlayerOrNull;
        // Must be read before the next line unmutes the music, or the earlier state would be lost.
        _wasMusicMuted = FMODController.Instance!.IsMusicMuted;
        FMODController.Instance.SetMusicMute(false);

        // The clean-up also does this, but it does not run if the activity's sequence could not be created.
        Deleted += _ => RestoreGlobalState();
    }

    /// <summary>The beat that plays the song; null until the song is chosen.</summary>
    public SongActivityBeat? ActivityBeat { get; private set; }

    public SongsActivityAreaCollection.AreaDetail? AreaDetail => SelectedAreaDetail as SongsActivityAreaCollection.AreaDetail;

    public override bool DisplayGMSequenceOnExit => false;

    public override void Suspend()
    {
        base.Suspend();
        ActivityBeat?.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        ActivityBeat?.Resume();
    }

    public override IEnumerator Cleanup()
    {
        ShowPlayer();
        if (ActivityBeat != null)
            yield return ActivityBeat.Cleanup();
        // Comes after the beat's clean-up, so the music's mute state does not change while the
        // song is still being cleaned up.
        RestoreGlobalState();
        yield return base.Cleanup();
    }

    protected override void Step()
    {
        base.Step();
        ActivityBeat?.Step();
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var songData = SongsData.LoadAsync();
        yield return songData;

        // Quitting waits until loading has ended, so this routine must not wait for it.
        if (!songData.Value)
            ActivitySequence.Quit();
        else if (_songSelection is { IsDeleted: false })
            yield return _songSelection.Load();
    }

    protected override IEnumerator RunActivityInternal()
    {
        // Stays in place through choice and loading, and is deleted just before the song plays.
        var commonUIBlocker = NewTransient("Song loading");
        ActivitySequence.CommonUIBlockers.Add(commonUIBlocker);
        yield return base.RunActivityInternal();
        yield return UserSongSelection();
        yield return LoadSelectedSong();
        if (!_isSongLoaded)
        {
            // The failed step has logged its error. Quitting stops this routine.
            ActivitySequence.Quit();
            // Nothing deletes this transient, so the routine is held here and cannot reach the
            // beat below, which may still be null.
            yield return NewTransient();
        }

        _player?.SetActive(false);
        commonUIBlocker.Delete();
        yield return ActivityBeat!.RunSongBeat();
        ShowOutroCamera();
        Completed = true;
    }

    private IEnumerator UserSongSelection()
    {
        if (_songSelection == null)
            yield break;
        _songSelection.Instantiate();
        yield return _songSelection.WaitForSelection();
        // From here on, a chosen song and one named by the activity data take the same path.
        ActivityData.SongID = _songSelection.SelectedSongTopic;
        _songSelection.Delete();
    }

    private IEnumerator LoadSelectedSong()
    {
        var songs = SongVariantData.LoadDataAsync(this);
        yield return songs;
        if (!songs.Available)
            yield break;
        var variant = songs.Value.AllSongVariants.Find(row => row.ChunkGuid == ActivityData.SongID);
        Assert.NotNull(
            variant, "Songs: Failed to find song variant data for Song ID: {0}. Has it been defined in the Songs Spreadsheet?", ActivityData.SongID);

        ActivityBeat = CreateBeat(songs.Value, variant);

        // Loading goes on during a pause, so the pause may have begun before the beat existed.
        if (State == EServiceState.Suspended)
            ActivityBeat.Suspend();
        // The order matters: the beat creates its physicals, the activity loads them, and only
        // then may PostLoad use them.
        yield return ActivityBeat.LoadAllContent();
        yield return LoadAllPhysicals();
        yield return ActivityBeat.PostLoad();
        yield return LoadAndInstantiateTutorial();
        _isSongLoaded = true;
    }

    private SongActivityBeat CreateBeat(AllSongVariantData songs, SongVariantData variant)
    {
        // For example, Hello gets the legacy beat, which looks up its song from the activity data,
        // while Numbers gets the new beat, which is handed the variant row.
        if (variant.Song is SongType.Hello or SongType.OldMacdonald)
            return new LegacySongActivityBeat(this, ActivityData);

        return new NewSongActivityBeat(this, songs, variant);
    }

    private IEnumerator LoadAndInstantiateTutorial()
    {
        yield return ActivitySequence.ReCreateTutorial();
        if (ActivitySequence.Tutorial is { IsLoaded: true, IsDeleted: false } tutorial)
            tutorial.Instantiate();
    }

    private void ShowOutroCamera()
    {
        var outro = MusicRoomAreaData.Global.OutroCamera;
        ActivityCamera?.SetCamera(outro, LerpMode.Snap, null, Easings.Functions.Linear, Easings.Functions.Linear);
        GameCamera.Cinecamera?.SetCamera(outro, LerpMode.Snap, null, Easings.Functions.Linear, Easings.Functions.Linear);
    }

    private void ShowPlayer()
    {
        // Skips a player that is deleted or already active, so Cleanup can call this both directly
        // and through RestoreGlobalState.
        if (_player is { IsDeleted: false, IsActive: false })
            _player.SetActive(true);
    }

    // Runs once only: a restart deletes this activity after the next one has unmuted the music.
    private void RestoreGlobalState()
    {
        if (_hasRestoredGlobalState)
            return;
        _hasRestoredGlobalState = true;
        ShowPlayer();
        _songSelection?.Delete();
        if (FMODController.Instance is { IsDeleted: false } audio)
            audio.SetMusicMute(_wasMusicMuted);
    }
}
