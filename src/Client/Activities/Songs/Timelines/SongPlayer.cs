using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines.Stage;
using Client.Activities.Songs.Timelines.Tracks;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Songs.Timelines;

/// <summary>Plays a timeline song: the markers of the music decide when the child chooses and when each verse starts, and the scene follows.</summary>
public partial class SongPlayer
{
    public const string ChosenParam = "ChosenBool";
    public const string IsOverParam = "IsOver";
    public const string UnformattedSongMarkersTypeName = "Client.FMOD.Generated.BankEvents.FMODBanks+{0}_Bank+{0}+Markers";
    public const string UnformattedSongTypeName = "Client.FMOD.Banks.{0}.bgm.Songs";
    public const string UnformattedSongName = "{0}";
    public const string InteractionMarker = "Marker_Interaction";
    public const string RunThroughMarker = "Marker_RunThrough";
    public const string LearningLevelParam = "LearningLevel";

    /// <summary>The greatest difference between timeline and music that is left uncorrected at a marker.</summary>
    private const double MaximumDriftSeconds = 0.15;

    private readonly List<string> _songMarkerNames;
    private readonly TimelineDirector _director;
    private readonly Timeline? _timelineAsset;
    private readonly Scene _previousActiveScene = Scenes.Active;
    private string _lastHitMarkerSafe = "";
    private bool _hasChosen;
    private bool _isOver;
    private bool _isPaused;
    private bool _isCleanedUp;
    private int _fmodTimelinePausedPosition;

    /// <param name="selectionUIMaster">A loaded board, of which the player shows a clone.</param>
    /// <param name="scope">Owns the music, the routines and the scene manager.</param>
    /// <param name="runOnFinishLoad">Whether the song starts by itself once it has loaded.</param>
    public SongPlayer(
        SelectionUI selectionUIMaster,
        List<FMODParameterInfo> fmodParameterInfo,
        TimelineDirector director,
        Scene songScene,
        SongVariantData variantData,
        Scope scope,
        bool runOnFinishLoad)
    {
        SongVariantData = variantData;
        Scope = scope;
        NumVerses = variantData.NumVerses;
        SongScene = songScene;
        _songMarkerNames = [.. Enum.GetNames(FindGeneratedType(UnformattedSongMarkersTypeName))];
        FMODParameterInfo = fmodParameterInfo.ToDictionary(static info => info.FMODParameterName);
        _director = director;
        _director.Stop();
        _timelineAsset = director.Timeline;
        Instance = this;
        SongsLogger.Log("Num Verses = " + NumVerses);

        var frameLoop = EngineMessagesProxy.Instance;
        frameLoop.OnLateUpdate += LateUpdate;
        scope.Deleted += _ =>
        {
            frameLoop.OnLateUpdate -= LateUpdate;
            Cleanup();
        };

        SelectionUI = selectionUIMaster.Clone();
        SelectionUI.SceneObject.Active = false;
        CacheGameCamera();
        _isPaused = true;
        Loading = scope.NewCoroutine(LoadAllContent);
        if (runOnFinishLoad)
            Loading.Deleted += _ => RunUnlessAbandoned();
    }

    /// <summary>Raised with the number of a verse, from 0, when it starts.</summary>
    public static event Action<int>? OnNewVerse;

    /// <summary>Raised with the new song time after <see cref="SetSongTime"/> has moved the timeline.</summary>
    public static event Action<double>? OnNewTimeSet;

    /// <summary>Raised just before the board appears.</summary>
    public static event Action? OnSelectionUIShowedUp;

    /// <summary>The current player, whose state the static members return.</summary>
    public static SongPlayer? Instance { get; private set; }

    /// <summary>The time of the timeline in seconds; 0 without a song.</summary>
    public static double CurrentSongTime => Instance?._director.Time ?? 0;

    public static bool IsPaused => Instance?._isPaused ?? false;

    /// <summary>The audio parameter "ChosenBool" as it was at the last marker of that name.</summary>
    public static bool HasChosen => Instance?._hasChosen ?? false;

    /// <summary>The audio parameter "IsOver" as it was at the last marker of that name.</summary>
    public static bool IsOver => Instance?._isOver ?? false;

    /// <summary>The type of the current song. Not used at present.</summary>
    public static SongType SongType => Instance?.Song ?? SongType.Numbers;

    public Transient Loading { get; }

    public SelectionUI SelectionUI { get; }

    public SongVariantData SongVariantData { get; }

    public Scope Scope { get; }

    public int NumVerses { get; }

    public Scene SongScene { get; }

    public Dictionary<string, FMODParameterInfo> FMODParameterInfo { get; }

    public SongType Song => SongVariantData.Song;

    /// <summary>The index of the current verse, from 0; -1 until the first verse starts.</summary>
    internal int CurrentVerse { get; private set; } = -1;

    /// <summary>The raw name of the last marker that the song's marker enumeration lists.</summary>
    internal string LastHitMarker { get; private set; } = "";

    internal FMODEvent SongEvent { get; private set; } = null!;

    internal bool IsRunningSong { get; private set; }

    /// <summary>The manager of the song's scene; null until loading has created it.</summary>
    internal SongActivitySceneManager? SongSceneManager { get; private set; }

    /// <summary>The song time after which a choice waits for the next round of the waiting loop.</summary>
    /// <remarks>Close to the end of the loop, the music could leave it while the timeline has already decided to repeat it.</remarks>
    public static double GetLoopLimitSeconds(SongType song) => song switch
    {
        SongType.Numbers => 8.65,
        SongType.Question => 12,
        SongType.YesNo => 13,
        _ => 1000,
    };

    public static void SetSongTime(double time)
    {
        if (Instance == null)
            return;
        Instance._director.Time = time;
        OnNewTimeSet?.Invoke(time);
    }

    /// <summary>Whether the last marker has exactly this raw name.</summary>
    public static bool IsMarkerSet(string markerName)
    {
        if (Instance == null)
        {
            SongsLogger.Log("Instance = null");
            return false;
        }

        SongsLogger.Log("Check For Marker: " + markerName);
        SongsLogger.Log("Last Hit Marker: " + Instance.LastHitMarker);
        return Instance.LastHitMarker == markerName;
    }

    /// <summary>Whether an audio parameter of the song holds exactly this value.</summary>
    public static bool IsConditionSet(string key, float expectedValue)
    {
        if (Instance == null)
            return false;
        var value = Instance.SongEvent.GetFloat(key);
        SongsLogger.Log("IsConditionSet => CurValue = " + value);
        SongsLogger.Log("IsConditionSet => ExpetedValue = " + expectedValue);
        return value == expectedValue;
    }

    /// <summary>The clip of the verse's item for a tag. Before the first verse it is that of the first chosen item.</summary>
    public static AnimationClip? GetAnimationClipForTag(string tag)
    {
        if (Instance is not { } player)
            return null;
        var item = player.CurrentVerse >= 0
            ? player.GetItemIndexForVerse()
            : player.SelectionUI.ChosenItems.FirstOrDefault(static item => item != SelectionUI.NoItem, SelectionUI.NoItem);
        return item == SelectionUI.NoItem ? null : player.SongSceneManager?.GetAnimationClip(item, tag);
    }

    /// <summary>The objects of the verse's item. Call it from the first verse on.</summary>
    public static List<SceneObject> GetDynamicObjectsForCurrentVerse() => Instance?.SongSceneManager?.GetDynamicItems(Instance.GetItemIndexForVerse()) ?? [];

    /// <summary>The item slot that the child chose for the current verse.</summary>
    public int GetItemIndexForVerse() => SelectionUI.ChosenItems[CurrentVerse];

    public void Run() => Scope.NewCoroutine(RunSongBeat);

    /// <summary>A routine that plays the song until its music has stopped.</summary>
    public IEnumerator RunSongBeat()
    {
        yield return null;
        SongEvent.Play();
        _director.Play();
        IsRunningSong = true;
        _isPaused = false;
        SongSceneManager!.ToggleAllObjectsActive(true);
        yield return null;
        OpenStage();
        SetUpCameraForSong();
        yield return WaitForSelection();

        while (CurrentVerse < NumVerses - 1)
        {
            SongsLogger.Log("Wait for start of verse");
            yield return WaitForStartOfVerse();
            SetUpVerse();

            // Otherwise the same marker would start the next verse too.
            SongsLogger.Log("Wait for song to move on");
            while (_lastHitMarkerSafe == RunThroughMarker)
                yield return null;
        }

        SongsLogger.Log("Set Is Over");
        SongEvent.SetBool(IsOverParam, true);
        while (SongEvent.IsPlaying)
            yield return null;
    }

    public void Suspend()
    {
        CacheGameCamera();
        SongEvent.Pause(true);
        _fmodTimelinePausedPosition = SongEvent.TimelinePositionInMilliSeconds;
        _director.Pause();
        _isPaused = true;
    }

    /// <summary>Resumes the music; <see cref="Step"/> resumes the timeline.</summary>
    public void Resume()
    {
        SongEvent.Pause(false);
        _isPaused = false;
    }

    /// <summary>Resumes a paused timeline once the music has really moved: forwards, or back to the start of a loop.</summary>
    public void Step()
    {
        if (!_isPaused && _director.State == DirectorState.Paused && SongEvent.TimelinePositionInMilliSeconds != _fmodTimelinePausedPosition)
            _director.Resume();
    }

    /// <summary>Stops loading, removes the board, and restores the camera, the curtain and the active scene. Further calls do nothing.</summary>
    public void Cleanup()
    {
        if (_isCleanedUp)
            return;
        _isCleanedUp = true;
        SongEvent.OnNewTimelineMarker -= OnFMODMarkerHit;
        SongSceneManager?.Cleanup();
        Loading.Delete();
        SelectionUI.Delete();
        RestoreStage();
        _isPaused = true;
        if (Instance == this)
            Instance = null;
    }

    /// <summary>The audio value of an item: its position among the parameter's options counted from 1, or 1 when it is not among them.</summary>
    public float ConvertFMODStringToFloat(string parameterName, string fmodValue) =>
        Math.Max(FMODParameterInfo[parameterName].FMODOptions.FindIndex(option => option.A == fmodValue), 0) + 1;

    /// <summary>The loading routine. Its first step runs inside the constructor.</summary>
    protected virtual IEnumerator LoadAllContent()
    {
        var loads = Scope.SetDependant(new Barrier("Song Player Load Barrier"));
        SongEvent = new FMODEvent(FindSongEventKey(), Scope, fadeOutOnStop: true);
        SongEvent.OnNewTimelineMarker += OnFMODMarkerHit;
        loads.Add(SongEvent.Loading);

        var itemNames = SongVariantData.GetObjectItemsForParameters();
        foreach (var (slot, names) in itemNames.Index())
        {
            SongsLogger.Log("Items for option: " + slot);
            names.ForEach(static name => SongsLogger.Log(name));
        }

        SongSceneManager = new SongActivitySceneManager(Scope, SongScene, Song, itemNames, doLoad: true);
        loads.Add(SongSceneManager.Loading);
        yield return loads;

        SongSceneManager.SetAllDynamicItemsActive(false);
        SongSceneManager.ToggleChunkObjects(SongVariantData.ChunkGuid);
        SongEvent.SetFloat(LearningLevelParam, SongVariantData.LearningLevel);
        yield return SongSceneManager.SetKidOutfitsAndMouthAnims(itemNames.ConvertAll(static names => names[0]));
    }

    // Loading also ends when the player is cleaned up or its scope is deleted.
    private void RunUnlessAbandoned()
    {
        if (!_isCleanedUp && !Scope.IsDeleted)
            Run();
    }

    private Type FindGeneratedType(string unformattedName) => typeof(SongPlayer).Assembly.GetType(string.Format(unformattedName, Song), throwOnError: true)!;

    private object FindSongEventKey()
    {
        SongsLogger.Log("SongTypeName = " + string.Format(UnformattedSongTypeName, Song));
        var keyType = FindGeneratedType(UnformattedSongTypeName);
        SongsLogger.Log("SongType = " + keyType);
        var songName = string.Format(UnformattedSongName, Song);
        SongsLogger.Log("Song name = " + songName);
        var key = Enum.Parse(keyType, songName);
        SongsLogger.Log("songAssetKey = " + key);
        return key;
    }

    private IEnumerator WaitForSelection()
    {
        while (_lastHitMarkerSafe != InteractionMarker)
            yield return null;
        SongsLogger.Log("Has Hit Interaction Marker 1");
        OnSelectionUIShowedUp?.Invoke();
        SongsLogger.Log("Hit Interaction Marker!");
        SelectionUI.SceneObject.Active = true;
        yield return SelectionUI.WaitForSelection(doDelayAfterSelection: false);

        while (CurrentSongTime >= GetLoopLimitSeconds(Song))
            yield return null;
        SongEvent.SetBool(ChosenParam, true);
    }

    private IEnumerator WaitForStartOfVerse()
    {
        while (_lastHitMarkerSafe != RunThroughMarker)
            yield return null;
        SongsLogger.Log("Next verse!");
        CurrentVerse++;
        OnNewVerse?.Invoke(CurrentVerse);
        SongsLogger.Log("Increment Current Verse = " + CurrentVerse);
    }

    private void SetUpVerse()
    {
        SongsLogger.Log("Current Verse = " + CurrentVerse);
        var item = GetItemIndexForVerse();
        SongsLogger.Log("Item ID = " + item);
        SongSceneManager!.SetDynamicItemsActive(item);
        SongSceneManager.SetDynamicPerVerseOutfits(item);
        SongSceneManager.SetDynamicTracks(item);
        SongSceneManager.UpdateDynamicObjectTrackBindings(item);
        SetFMODParametersForItem(item);
    }

    private void SetFMODParametersForItem(int itemIndex)
    {
        foreach (var parameter in SongVariantData.Parameters)
        {
            SongsLogger.Log($"Set Param: {parameter.Name} to: {itemIndex}");
            var value = ConvertFMODStringToFloat(parameter.Name, parameter.Items[itemIndex]);
            SongsLogger.Log("Set FMOD Param: " + value);
            SongEvent.SetFloat(parameter.Name, value);
        }
    }

    private void OnFMODMarkerHit(string marker)
    {
        SongsLogger.Log("Hit Marker = " + marker);
        var safeName = FMODEvent.RawMarkerNameToSafe(marker);
        if (marker == ChosenParam)
        {
            _hasChosen = SongEvent.GetBool(ChosenParam);
            SongsLogger.Log("Has Chosen: " + _hasChosen);
        }
        else if (marker == IsOverParam)
        {
            _isOver = SongEvent.GetBool(IsOverParam);
            SongsLogger.Log("Is Over: " + _isOver);
        }
        else if (_songMarkerNames.Contains(safeName))
        {
            LastHitMarker = marker;
            _lastHitMarkerSafe = safeName;
            CatchUpWithMusic();
        }
    }

    // The timeline advances by frame time and drops its overshoot at every jump, so it drifts from the music.
    private void CatchUpWithMusic()
    {
        var musicSeconds = SongEvent.TimelinePositionInMilliSeconds / 1000.0;
        if (Math.Abs(musicSeconds - CurrentSongTime) > MaximumDriftSeconds)
            SetSongTime(musicSeconds);
    }

    private void LateUpdate()
    {
        // The timeline is shared, so after the clean-up its tracks may belong to the next player.
        if (_isCleanedUp || _timelineAsset == null)
            return;
        for (var i = 0; i < _timelineAsset.Tracks.Count; i++)
            (_timelineAsset.Tracks[i] as DynamicAnimationTrack)?.UpdateTrack();
        if (IsPaused)
            HoldCamera();
    }
}
