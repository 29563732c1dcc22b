/*
 * Drives one timeline song through LoadAllContent, PostLoad, RunSongBeat and Cleanup, in that
 * order. Loading fills the board, the scene and the director, which PostLoad hands to the player.
 * From then on, suspending, resuming and stepping are passed to that player.
 */
using System.Collections;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines.Stage;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Timelines;

/// <summary>Loads the baked scene of a timeline song and runs a <see cref="SongPlayer"/> in it.</summary>
public sealed class NewSongActivityBeat : SongActivityBeat
{
    public const string UnformattedBakedScenePath = "Assets/Resources/Activities/Songs_New/{0}/BakedVariants/{1}.engine";

    private SelectionUI _selectionUIMaster = null!;
    private TimelineDirector _director = null!;
    private SceneOperation? _sceneLoad;
    private AsyncOperationWrapper? _sceneLoader;
    private Scene _songScene = null!;

    public NewSongActivityBeat(SongsActivity songsActivity, AllSongVariantData allSongVariantData, SongVariantData variantData) : base(songsActivity)
    {
        AllSongVariantData = allSongVariantData;
        SongVariantData = variantData;
        Current = this;
        // Deletion may come without Cleanup, so the scene is released here too. Current is cleared
        // only if no newer beat has replaced it.
        Deleted += _ =>
        {
            ReleaseScene();
            if (Current == this)
                Current = null;
        };
    }

    /// <summary>The beat that is alive at the moment, if any. Not used at present.</summary>
    public static NewSongActivityBeat? Current { get; private set; }

    /// <summary>The player of the song; null until <see cref="PostLoad"/> begins to load it.</summary>
    public SongPlayer? SongPlayer { get; private set; }

    public AllSongVariantData AllSongVariantData { get; }

    public SongVariantData SongVariantData { get; }

    /// <summary>
    /// The song Numbers with a variant X gives
    /// "Assets/Resources/Activities/Songs_New/Numbers/BakedVariants/X.engine".
    /// </summary>
    public string SceneName => string.Format(UnformattedBakedScenePath, SongVariantData.Song, SongVariantData.Variant);

    public override IEnumerator LoadAllContent()
    {
        _selectionUIMaster = new SelectionUI(Activity);
        // Draws the random items into SongVariantData itself, so the player made in PostLoad reads
        // the same items that the board shows. It must precede PostLoad, where the player clones
        // this board.
        SongPlayer.SetSelectionItems(_selectionUIMaster, SongVariantData, AllSongVariantData.FMODParameterInfo);
        _sceneLoad = Scenes.LoadAsync(SceneName);
        _sceneLoader = new AsyncOperationWrapper(_sceneLoad);
        yield return _sceneLoader;
        _songScene = _sceneLoad.Scene!;
        _director = SongActivitySceneManager.FindDirector(_songScene)!;
    }

    public override IEnumerator PostLoad()
    {
        // The player must not start by itself, because RunSongBeat runs its routine; otherwise the
        // song would be started twice.
        SongPlayer = new SongPlayer(
            _selectionUIMaster, AllSongVariantData.FMODParameterInfo, _director, _songScene, SongVariantData, Activity, runOnFinishLoad: false);
        yield return SongPlayer.Loading;
    }

    public override IEnumerator RunSongBeat()
    {
        // The player starts its music without checking for a pause, so a suspension that comes
        // before the start is waited out here.
        while (IsSuspended)
            yield return null;
        if (SongPlayer != null)
            yield return SongPlayer.RunSongBeat();
    }

    public override void Suspend()
    {
        base.Suspend();
        // Before PostLoad there is no player, and only the base class records the suspension.
        SongPlayer?.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        SongPlayer?.Resume();
    }

    /// <summary>
    /// Needed after Resume, which restarts only the music: the player's Step resumes the timeline
    /// once the music position has changed.
    /// </summary>
    public override void Step() => SongPlayer?.Step();

    public override IEnumerator Cleanup()
    {
        // Abandoned first, so that a scene that is still loading never shows.
        ReleaseScene();
        if (_sceneLoader is { IsDeleted: false })
            yield return _sceneLoader;
        yield return base.Cleanup();
    }

    /// <summary>
    /// Runs from both Cleanup and the Deleted handler; the player ignores a second clean-up. The
    /// player goes first, since it gives the active scene back before the song's scene is
    /// abandoned.
    /// </summary>
    private void ReleaseScene()
    {
        SongPlayer?.Cleanup();
        _sceneLoad?.Abandon();
    }
}
