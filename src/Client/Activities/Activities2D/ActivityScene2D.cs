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

namespace Client.Activities.Activities2D;

/// <summary>The screen that loads the scene of a 2D activity and shows it in place of the world.</summary>
public class ActivityScene2D : Screen
{
    private Camera _camera = null!;
    private string? _customSceneName;
    private MainCameraSettings? _mainCameraBefore;

    public Scene Scene { get; private set; } = null!;

    public Cinecamera SceneCamera { get; private set; } = null!;

    public virtual string SceneName => "";

    /// <summary>The scene's sparks and confetti. Not every scene has them.</summary>
    public Cheer Cheer => field ??= GetAllObjectsOfTypeInScene<Cheer>().FirstOrDefault()
        ?? throw new InvalidOperationException($"The scene {Target} has no {nameof(Activities2D.Cheer)}");

    private static int Mask => 1 << Physical2D.InteractLayer;

    private string Target => _customSceneName ?? SceneName;

    public static void GetComponentsRecursive<T>(SceneObject go, List<T> list) where T : class => list.AddRange(go.GetBelow<T>(inactiveToo: true));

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

    /// <summary>The newest loaded scene with the given name. After a restart, the previous one may still be unloading.</summary>
    public Scene GetScene(string sceneName) => Scenes.Loaded.LastOrDefault(scene => scene.Name == sceneName)
        ?? throw new InvalidOperationException($"[ActivityScene2D - {GetType().FullName}]Could not locate the Scene: {sceneName}");

    /// <summary>Deletes the screen, and removes it from the stack if it is there.</summary>
    public void Close()
    {
        if (ScreenManager.Owns(this))
            ScreenManager.Remove(this);
        Delete();
    }

    /// <summary>Gives the main camera the view of the scene's camera, because pointer positions are calculated with the main camera.</summary>
    /// <remarks>The main camera draws nothing, because soft shadows would otherwise appear twice.</remarks>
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
        // In the world, the camera stack moves the main camera to the view of SceneCamera.
        if (GameCamera.CameraStack != null)
            return;
        main.Transform.Position = _camera.Transform.Position;
        main.Transform.Rotation = _camera.Transform.Rotation;
        main.Size = _camera.Size;
    }

    /// <summary>Gives the main camera back the settings that it had before the activity, except its position, rotation and size.</summary>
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

        // A scene without a name of its own gets one from its creator, through SetLoadScene.
        while (string.IsNullOrEmpty(Target))
            yield return null;

        var loading = Scenes.LoadAsync(Target);
        Deleted += _ => loading.Abandon();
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

    /// <summary>Shows the clouds of this scene, and restores those of the current area when the screen is deleted.</summary>
    private void ShowOwnClouds()
    {
        NewCoroutine(() => CloudController.SetupScenesCloudSettings(this, Target));
        Deleted += static _ =>
        {
            if (AreaManager.Instance?.Current is { } area)
                CloudController.OnEnteredArea_Handler(area);
        };
    }

    /// <summary>Copies the canvas camera's viewport, which changes with the window's size and with the teacher's toolbar.</summary>
    private void FollowView()
    {
        _camera.Target = GameCanvas.RenderTexture;
        _camera.Viewport = GameCanvas.CanvasCamera.Viewport;
    }

    private readonly record struct MainCameraSettings(CameraClear Clear, Color Background, int LayerMask, int EventMask, bool Orthographic);
}
