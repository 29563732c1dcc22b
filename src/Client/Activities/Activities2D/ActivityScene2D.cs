using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Areas;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Activities2D;

/// <summary>The screen that holds the scene of a flat activity, and shows it in place of the world.</summary>
public class ActivityScene2D : Screen
{
    private Camera _camera = null!;
    private string? _customSceneName;
    private MainCameraSettings? _mainCameraBefore;

    public Scene Scene { get; private set; } = null!;

    public Cinecamera SceneCamera { get; private set; } = null!;

    public virtual string SceneName => "";

    /// <summary>Sparks and confetti; only for scenes that hold them.</summary>
    public Cheer Cheer => field ??= GetAllObjectsOfTypeInScene<Cheer>()[0];

    private static int Mask => 1 << Physical2D.InteractLayer;

    private string Target => _customSceneName ?? SceneName;

    public static void GetComponentsRecursive<T>(SceneObject go, List<T> list) where T : class
    {
        if (go.Get<T>() is { } component)
            list.Add(component);
        foreach (var child in go.Transform.Children)
            GetComponentsRecursive(child.SceneObject, list);
    }

    public void SetLoadScene(string s) => _customSceneName = s;

    public void BringSceneObjectToScene(SceneObject go) => Scenes.Move(go, Scene);

    public void SetAllObjectLayers()
    {
        foreach (var root in Scene.Roots)
            root.SetLayerRecursively(Physical2D.InteractLayer);
    }

    public List<T> GetAllObjectsOfTypeInScene<T>() where T : class
    {
        var found = new List<T>();
        foreach (var root in Scene.Roots)
            GetComponentsRecursive(root, found);
        return found;
    }

    /// <summary>The newest scene of that name: after a restart the one before may still be on its way out.</summary>
    public Scene GetScene(string sceneName) => Scenes.Loaded.LastOrDefault(scene => scene.Name == sceneName)
        ?? throw new InvalidOperationException($"[ActivityScene2D - {GetType().FullName}]Could not locate the Scene: {sceneName}");

    /// <summary>Ends the screen, whether it has reached the stack or not.</summary>
    public void Close()
    {
        if (ScreenManager.Owns(this))
            ScreenManager.Remove(this);
        Delete();
    }

    /// <summary>Gives the main camera the scene's view, for the sake of the pointer. It draws nothing, or soft shadows would appear twice.</summary>
    public void SetupActivityCamera()
    {
        var main = GameCamera.GetMainCamera();
        _mainCameraBefore ??= new MainCameraSettings(main.Clear, main.Background, main.LayerMask, main.EventMask, main.Orthographic);
        main.Clear = CameraClear.Nothing;
        main.Background = Color.White;
        main.LayerMask = 0;
        main.EventMask = Mask;
        main.Orthographic = true;

        SceneCamera = new Cinecamera(this, "2D Activity Camera", _camera, LerpMode.Snap)
        {
            Orthographic = _camera.Orthographic,
            OrthographicSize = _camera.Size,
        };
        if (GameCamera.CameraStack != null)
            return;
        main.Transform.Position = _camera.Transform.Position;
        main.Transform.Rotation = _camera.Transform.Rotation;
        main.Size = _camera.Size;
    }

    /// <summary>Gives the main camera back the settings that it had before the activity.</summary>
    public void RestoreCamera()
    {
        if (_mainCameraBefore is not { } before)
            return;
        _mainCameraBefore = null;
        var main = GameCamera.GetMainCamera();
        main.Clear = before.Clear;
        main.Background = before.Background;
        main.LayerMask = before.LayerMask;
        main.EventMask = before.EventMask;
        main.Orthographic = before.Orthographic;
    }

    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        ScreenManager.Overlay(this);
        yield return base.LoadAllContent();
        while (string.IsNullOrEmpty(Target))
            yield return null;

        var loading = Scenes.LoadAsync(Target);
        Deleted += _ => new Coroutine(() => Unload(loading));
        while (!loading.IsDone)
            yield return null;
        Scene = loading.Scene ?? GetScene(Target);
        _camera = Scene.Roots.Select(static root => root.Get<Camera>()).First(static camera => camera != null)!;
        SetAllObjectLayers();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _camera.LayerMask = Mask;
        FollowView();
        NewService().Tick += FollowView;
        SetupActivityCamera();
        Deleted += _ => RestoreCamera();
        ShowOwnClouds();
    }

    private static IEnumerator Unload(SceneOperation loading)
    {
        while (!loading.IsDone)
            yield return null;
        if (loading.Scene is { IsLoaded: true } scene)
            Scenes.UnloadAsync(scene);
    }

    /// <summary>Afterwards the sky is that of the area again, which may be a room.</summary>
    private void ShowOwnClouds()
    {
        NewCoroutine(() => CloudController.SetupScenesCloudSettings(this, Target));
        Deleted += static _ =>
        {
            if (AreaManager.Instance?.Current is { } area)
                CloudController.OnEnteredArea_Handler(area);
        };
    }

    /// <summary>The view changes with the window, and with the bar of a lesson.</summary>
    private void FollowView()
    {
        _camera.Target = GameCanvas.RenderTexture;
        _camera.Viewport = GameCanvas.CanvasCamera.Viewport;
    }

    private readonly record struct MainCameraSettings(CameraClear Clear, Color Background, int LayerMask, int EventMask, bool Orthographic);
}
