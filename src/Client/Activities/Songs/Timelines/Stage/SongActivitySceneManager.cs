using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Timelines.Tracks;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>Controls the baked scene of a timeline song for the song player: its director, the objects and clips of the six options, and the kids.</summary>
public sealed partial class SongActivitySceneManager
{
    public const string RootGOName = "Songs_Root";
    public const string KidsGOName = "Kids";
    public const string SongDirectorName = "Song Director";
    public const string CameraContainerName = "CameraContainer";

    private const string NoRootMessage = "You must Call Setup Hierarchy first before calling this method!";

    private List<List<string>> _songItemNames;
    private SceneObject? _root;
    private TimelineDirector _director = null!;
    private SongVariantDataContainer _dataContainer = null!;
    private SongPartCombineData? _combineData;

    /// <param name="songItemNames">The item names of each of the six options.</param>
    /// <param name="doLoad">Whether loading starts at once.</param>
    public SongActivitySceneManager(Scope scope, Scene songScene, SongType song, List<List<string>> songItemNames, bool doLoad)
    {
        Scope = scope;
        SongScene = songScene;
        Song = song;
        _songItemNames = songItemNames;
        Loading = doLoad ? scope.NewCoroutine(LoadAllContent) : Transient.DeletedTransient();
    }

    public Transient Loading { get; }

    /// <summary>The start of the interaction condition clip in milliseconds, as last read. Not used at present.</summary>
    public int InteractionClipTime { get; private set; }

    public Scope Scope { get; }

    public Scene SongScene { get; }

    public SongType Song { get; private set; }

    private IEnumerable<SongPartCombineData.TrackData> TrackData => _combineData?.ItemTrackData ?? [];

    /// <summary>Finds the timeline director of one song scene. For a moment after a restart, two such scenes are loaded.</summary>
    public static TimelineDirector? FindDirector(Scene songScene) => FindRoot(songScene)?.Find(SongDirectorName)?.Get<TimelineDirector>();

    /// <summary>Clears the controllers of all animators that root tracks are bound to, so that only the timeline drives them.</summary>
    public static void StripRuntimeAnimatorControllersFromBoundAnimators(TimelineDirector director)
    {
        for (var i = 0; i < (director.Timeline?.Tracks.Count ?? 0); i++)
            TimelineOutput.ComponentOf<Animator>(director.Outputs[i].Target)?.Controller = null;
    }

    /// <summary>Does nothing: the engine reads a timeline's tracks anew whenever a director starts playing it.</summary>
    public static void RefreshTimelineWindow(Timeline? timeline)
    {
    }

    /// <summary>Replaces the named clips of a track with an animation clip. Not used at present.</summary>
    /// <param name="adjustLengths">For each name, whether its clip takes the length of the animation clip.</param>
    public static void SwapTrackClipsForAnimation(TimelineTrack track, List<string> clipNames, List<bool> adjustLengths, AnimationClip animationClip)
    {
        foreach (var old in track.Clips.ToArray())
        {
            var index = clipNames.IndexOf(old.DisplayName);
            if (index < 0)
                continue;
            track.RemoveClip(old);
            var asset = new AnimationClipAsset(animationClip) { ClipIn = (old.Asset as AnimationClipAsset)?.ClipIn ?? 0 };
            var clip = track.AddClip(asset, old.Start, adjustLengths[index] ? animationClip.Length : old.Duration, old.DisplayName);
            clip.EaseIn = old.EaseIn;
            clip.EaseOut = old.EaseOut;
        }
    }

    public void Cleanup() => Loading.Delete();

    /// <summary>Loads everything synchronously, for authoring tools. Not used at present.</summary>
    public void Load(List<List<string>> songItemNames, SongType song, SceneObject? songDirector)
    {
        _songItemNames = songItemNames;
        Song = song;
        if (SongVocabItemMappings.LoadedMappings?.SongType != song)
            SongVocabItemMappings.LoadOrCreate(song);
        DestroyAllDynamicItems();
        _dynamicItems.Clear();
        _dynamicAnimationClips.Clear();
        RunToEnd(SetUpHierarchy(loadAsync: false, songDirector));
    }

    /// <summary>A routine that finds the scene's root and director, hides the scene and creates the items.</summary>
    /// <param name="songDirector">Null takes the root's child "Song Director".</param>
    public IEnumerator SetUpHierarchy(bool loadAsync, SceneObject? songDirector)
    {
        _root = FindRoot(SongScene);
        if (_root == null)
            yield break;

        var previousScene = Scenes.Active;
        Scenes.Active = SongScene;
        songDirector ??= _root.Require(SongDirectorName);
        ToggleAllObjectsActive(false);
        _director = songDirector.Get<TimelineDirector>()!;
        _dataContainer = songDirector.Get<SongVariantDataContainer>()!;
        _combineData = songDirector.Get<SongPartCombineData>();
        yield return CreateDynamicItemsAsync(loadAsync);
        Scenes.Active = previousScene;
        RefreshTimelineWindow(_director.Timeline);
    }

    /// <summary>Shows or hides everything below the root but the director and the camera.</summary>
    public void ToggleAllObjectsActive(bool active)
    {
        Assert.NotNull(_root, NoRootMessage);
        foreach (var child in _root.Transform.Children)
        {
            if (child.Name is not (SongDirectorName or CameraContainerName))
                child.SceneObject.Active = active;
        }
    }

    /// <summary>Not used at present.</summary>
    public SceneObject? GetKidsGO()
    {
        Assert.NotNull(_root, NoRootMessage);
        return _root.Find(KidsGOName);
    }

    /// <summary>Shows the objects that belong to a song, hides those of all other songs, and binds their tracks.</summary>
    public void ToggleChunkObjects(Guid chunkGuid)
    {
        foreach (var data in TrackData)
        {
            SceneObject? chosen = null;
            for (var i = 0; i < data.ChunkGuids.Count; i++)
            {
                var isUsed = data.ChunkGuids[i].Contains(chunkGuid);
                data.ChunkObjects[i].Active = isUsed;
                if (isUsed)
                    chosen = data.ChunkObjects[i];
            }

            if (chosen != null)
                Bind(data.Track, chosen);
        }
    }

    /// <summary>Reads <see cref="InteractionClipTime"/> from the timeline. It is 0 while the timeline is not playing.</summary>
    public void CacheInteractionClipTime() =>
        InteractionClipTime = _director.Timeline?.Tracks.OfType<SongFlowControlTrack>().FirstOrDefault()?.InteractionConditionTime ?? 0;

    private static SceneObject? FindRoot(Scene scene) => scene.Roots.FirstOrDefault(static root => root.Name == RootGOName);

    /// <summary>Steps a routine and its nested routines to their end. This works only for routines that start no asynchronous load.</summary>
    private static void RunToEnd(IEnumerator routine)
    {
        while (routine.MoveNext())
        {
            if (routine.Current is IEnumerator inner)
                RunToEnd(inner);
        }
    }

    private IEnumerator LoadAllContent()
    {
        yield return SongVocabItemMappings.LoadEngineAsync(Scope, Song);
        yield return SetUpHierarchy(loadAsync: true, songDirector: null);
        if (_root == null)
            yield break;
        CacheInteractionClipTime();
        SetDynamicItemsActive(0);
    }

    // The outputs of the root tracks come first. Those of tracks within groups keep their targets.
    private void Bind(TimelineTrack? track, SceneObject target) =>
        _director.Outputs.Take(_director.Timeline!.Tracks.Count).FirstOrDefault(output => output.Track == track)?.Target = target;
}
