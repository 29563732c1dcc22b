using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Songs.Timelines;
using Client.Activities.Songs.Timelines.Stage;
using Client.EntrySequence;
using Client.GameData.Common;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Activities.Songs.Authoring;

/// <summary>Previews a timeline song whose baked scene was opened on its own: starts the services that a song needs, and shows a debug panel.</summary>
/// <remarks>In a running program it only stops the timeline, and clears the controllers of the animators that the song player will drive.</remarks>
public sealed class SongsEditorController : ScriptComponent
{
    /// <summary>The preference that holds the id of the song to preview.</summary>
    public const string PreviewChunkPrefKey = "SongTool/PreviewChunk";

    private const string MusicRoomPath = "Assets/Resources/Areas/MusicRoom.engine";
    private const string StaticCurtainsPath = "MusicRoomEnvironment/Curtains";

    /// <summary>The position of the canvas camera, which is far away from the stage so that the main camera never sees the canvas.</summary>
    private static readonly Vector3 CanvasCameraPosition = new(0, -5000, 0);

    private bool _isLoaded;
    private EditorSongScope? _scope;
    private SongPlayer_DebugInformation? _songPlayer;
    private Scene _songScene = null!;
    private List<SongVariantData> _songsOfScene = [];

    /// <summary>The name of the baked scene, which the scene itself sets.</summary>
    private string _variantName = "";

    public static BuildManifest? BuildManifest { get; private set; }

    /// <summary>The song type that the scene was baked for.</summary>
    public SongType Song { get; set; }

    /// <summary>Reads the build manifest and passes it to the program and the asset bundles.</summary>
    public static void LoadBuildInfo()
    {
        BuildManifest = BaseGame.LoadBuildManifest(Server.Live);
        AssetBundleManager.SetAssetBundleVersions([.. BuildManifest.AssetBundleVersions]);
        AssetBundleManager.CustomAssetBundleAssets = BuildManifest.CustomAssetBundleAssets;
        EngineLog.Info(BuildManifest.ToString());
        WrenfoldApp.BuildManifest = BuildManifest;
    }

    /// <summary>Not used at present.</summary>
    public void SetVariantName(string name) => _variantName = name;

    /// <summary>A routine that starts the services that a scene opened on its own needs, as the program's start-up would.</summary>
    public static IEnumerator StartServices()
    {
        LoadBuildInfo();
        SetupApplicationSequence.HookIntoFrames();

        // Otherwise losing the focus would stop the sound while everything else goes on.
        Application.RunInBackground = true;
        AssetMappings.Initialize();
        AssetBundleManager.AllBundlesDownloaded = true;
        if (!FMODController.IsInitialised)
            yield return SetupApplicationSequence.StartSound();
    }

    /// <summary>A routine that starts the program's services, loads the music room and plays the song.</summary>
    public IEnumerator Load()
    {
        yield return StartServices();
        yield return ShaderManager.Load();
        CreateBootstrapScene();
        yield return OutfitData.Initialize();
        ActorOutfit.Initialize();
        yield return LoadMusicRoom();
        yield return PlayPreview();
    }

    /// <summary>Stores a song as the one to preview and plays it in a fresh copy of the scene.</summary>
    internal void Preview(SongVariantData song)
    {
        Preferences.SetString(PreviewChunkPrefKey, song.ChunkGuid.ToString());
        _isLoaded = false;
        _ = new Coroutine(ReloadAndPlay);
    }

    protected override void Wake()
    {
        _songScene = SceneObject.Scene;
        var director = SongActivitySceneManager.FindDirector(_songScene)!;
        director.Stop();
        SongActivitySceneManager.StripRuntimeAnimatorControllersFromBoundAnimators(director);
    }

    protected override void Begin()
    {
        if (!EngineMessagesProxy.Instance.Exists())
            _ = new Coroutine(Load);
    }

    protected override void PaintGui()
    {
        if (!_isLoaded || _songPlayer == null)
            return;
        var info = _songPlayer.Info;
        var data = _songPlayer.RuntimeSongData;
        Gui.Box($"{info.SongName}: {_songPlayer.SongVariantData.Name}, {info.NumVerses} verses, level {info.LearningLevel}");
        Gui.Box($"Time {data.SongTime:0.00} s, verse {data.CurrentVerse}, marker {data.LastHitMarker}");
        Gui.Box($"Chosen {data.HasChosenFMODParameter}, over {data.IsOverFMODParamter}");
        foreach (var (name, value) in data.FMODParameterData ?? [])
            Gui.Box($"{name} = {value}");
        foreach (var song in _songsOfScene)
        {
            if (Gui.Button("Play " + song.Name))
                Preview(song);
        }

        foreach (var (kid, message) in data.KidAnimationDebugMessages ?? [])
            Gui.Box($"{kid}: {message}");
    }

    private static IEnumerator LoadMusicRoom()
    {
        var load = Scenes.LoadAsync(MusicRoomPath);
        yield return new AsyncOperationWrapper(load);
        if (load.Scene is not { IsLoaded: true })
            Log.Error("Failed to set music room scene active");

        // The preview has the room's scene but no area that could hide the curtain.
        SceneObject.FindActive(StaticCurtainsPath)?.Active = false;
    }

    private void CreateBootstrapScene()
    {
        // This object moves to the new scene, so that it survives when the song's scene is reloaded.
        Scenes.Active = Scenes.Create("Bootstrap");
        Scenes.Move(SceneObject, Scenes.Active);
        new SceneObject("EventSystem").Add<UiDispatcher>();

        var mainCamera = new SceneObject("MainCamera") { Tag = "MainCamera" };
        mainCamera.Add<Camera>();
        mainCamera.Add<CameraRig>();

        var canvasCamera = new SceneObject("CanvasCamera").Add<Camera>();
        canvasCamera.Transform.Position = CanvasCameraPosition;
        canvasCamera.Clear = CameraClear.Depth;
        canvasCamera.Orthographic = true;
        canvasCamera.LayerMask = Layers.UI.ToMask();
        GameCanvas.Initialize(isFullScreen: false);

        // From now on, new objects that no scope owns belong to the song's scene again.
        Scenes.Active = _songScene;
    }

    private IEnumerator ReloadAndPlay()
    {
        _scope?.Delete();
        yield return new AsyncOperationWrapper(Scenes.UnloadAsync(_songScene));
        var load = Scenes.LoadAsync(string.Format(NewSongActivityBeat.UnformattedBakedScenePath, Song, _variantName));
        yield return new AsyncOperationWrapper(load);
        _songScene = load.Scene!;
        Scenes.Active = _songScene;
        yield return PlayPreview();
    }

    private IEnumerator PlayPreview()
    {
        var sheets = SongVariantData.LoadDataAsync(scope: null);
        yield return sheets;
        _songsOfScene = sheets.Value.AllSongVariants.FindAll(song => song.Song == Song && song.Variant == _variantName);
        var preferredId = Guid.TryParse(Preferences.GetString(PreviewChunkPrefKey), out var id) ? id : Guid.Empty;
        var variant = _songsOfScene.Find(song => song.ChunkGuid == preferredId) ?? _songsOfScene[0];

        _scope = new EditorSongScope(variant, sheets.Value);
        yield return _scope.Loading;
        var director = SongActivitySceneManager.FindDirector(_songScene)!;
        _songPlayer = new SongPlayer_DebugInformation(
            _scope.SelectionUIMaster, sheets.Value.FMODParameterInfo, director, _songScene, variant, _scope, runOnFinishLoad: true);
        yield return _songPlayer.Loading;
        _isLoaded = true;
    }
}
