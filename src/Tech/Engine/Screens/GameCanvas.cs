using System;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>The cameras and the canvas of the whole program, and the part of the screen that they fill.</summary>
/// <remarks>
/// These cameras render into <see cref="RenderTexture"/>, which <see cref="FinalCamera"/> presents. The view keeps the reference aspect ratio or, in
/// full-screen mode, follows the screen's between 4:3 and 16:9. The rest of the screen is black.
/// </remarks>
public static partial class GameCanvas
{
    private const float WidestScreen = 16 / 9f;
    private const float NarrowestScreen = 4 / 3f;

    // Weak, so that an effect does not have to report that it no longer needs the overlay.
    private static readonly WeakReference OverlayPainter = new(null);

    private static Camera? _mainCamera;
    private static Camera _backgroundCamera = null!;
    private static Camera? _platformCamera;
    private static FinalCamera? _finalCamComponent;
    private static UiRect _mainContainer = null!;
    private static UiRect _commonUIContainer = null!;
    private static ImageEffectBehaviour _imageEffectBehaviour = null!;

    /// <summary>Raised after the view has been fitted to the screen.</summary>
    public static event Action? OnEnforceAspectRatio;

    /// <summary>The part of the screen between the black bars, in pixels.</summary>
    public static Rect PixelViewingArea { get; private set; }

    /// <summary>The camera that renders the canvas. It is always disabled, and renders on request.</summary>
    public static Camera CanvasCamera { get; private set; } = null!;

    public static UiCanvas Canvas { get; private set; } = null!;

    /// <summary>Whether the view uses the screen's aspect ratio instead of the reference one.</summary>
    public static bool IsFullScreen { get; set; }

    /// <summary>Whether the view is full-screen but has black bars, because the screen is too wide or too narrow.</summary>
    public static bool ScreenSizeLimited { get; private set; }

    /// <summary>The number of view pixels per unit of the reference size.</summary>
    public static float RenderScale { get; private set; }

    /// <summary>The aspect ratio of the screen, which full-screen mode limits to the range from 4:3 to 16:9.</summary>
    public static float AspectRatio { get; private set; }

    /// <summary>The part of the screen that the cameras fill, each side from 0 to 1.</summary>
    public static Rect FullViewPort { get; private set; } = new(0, 0, 1, 1);

    public static RenderTexture RenderTexture { get; private set; } = null!;

    /// <summary>A screen-sized texture that all overlay effects share. Only <see cref="PaintOverlay"/> may change it.</summary>
    public static RenderTexture OverlayRenderTexture { get; private set; } = null!;

    /// <summary>An additional camera that fills the same view, or null.</summary>
    public static Camera? PlatformCamera
    {
        get => _platformCamera;
        set
        {
            _platformCamera = value;
            EnforceAspectRatio();
            if (value != null)
                value.Target = RenderTexture;
        }
    }

    /// <summary>In full-screen mode, the size of the view in pixels; otherwise the reference size.</summary>
    public static Vector2 CanvasResolution
    {
        get
        {
            if (ScreenSizeLimited)
                return PixelViewingArea.Size;
            return IsFullScreen ? new Vector2(ScreenWidth, ScreenHeight) : ReferenceResolution;
        }
    }

    public static Vector2 ReferenceResolution => new(Window.DesignWidth, Window.DesignHeight);

    public static UiRect CanvasRectTransform => Canvas.UiRect;

    public static UiRayCaster GraphicRayCaster => Canvas.Get<UiRayCaster>()!;

    public static float ScreenWidth => Window.Width;

    public static float ScreenHeight => Window.Height;

    public static float CanvasWidth => CanvasRectTransform.Rect.Width;

    public static float CanvasHeight => CanvasRectTransform.Rect.Height;

    /// <summary>Creates the cameras and the canvas. The first scene must contain a "MainCamera" and a "CanvasCamera".</summary>
    public static void Initialize(bool isFullScreen)
    {
        IsFullScreen = isFullScreen;
        _backgroundCamera = AddCamera("BackgroundCam", depth: int.MinValue, CameraClear.Color);
        _mainCamera = FindCamera("MainCamera");
        CanvasCamera = FindCamera("CanvasCamera");
        _imageEffectBehaviour = _mainCamera.SceneObject.Add<ImageEffectBehaviour>();
        _imageEffectBehaviour.Enabled = false;
        CanvasCamera.Enabled = false;

        var finalCamera = AddCamera("FinalCamera", depth: 100, CameraClear.Nothing);
        _finalCamComponent = finalCamera.SceneObject.Add<FinalCamera>();
        _finalCamComponent.Camera = finalCamera;
        FinalCamera.Instance = _finalCamComponent;

        AddCanvas();
        _mainContainer = AddContainer("Main Container");
        _commonUIContainer = AddContainer("Common UI Container");
        EnforceAspectRatio();
    }

    /// <summary>Fits the view to the size of the screen.</summary>
    public static void EnforceAspectRatio()
    {
        if (_mainCamera == null)
            return;
        FullViewPort = FitView();
        var screenSize = new Vector2(ScreenWidth, ScreenHeight);
        PixelViewingArea = new Rect(FullViewPort.Position * screenSize, FullViewPort.Size * screenSize);
        if (_platformCamera != null)
            _platformCamera.Viewport = FullViewPort;
        _mainCamera.Viewport = FullViewPort;
        CanvasCamera.Viewport = FullViewPort;
        if (RenderTexture == null || RenderTexture.Width != Window.Width || RenderTexture.Height != Window.Height)
            CreateRenderTexture();

        RenderScale = FullViewPort.Height / ReferenceResolution.Y * ScreenHeight;
        OnEnforceAspectRatio?.Invoke();
    }

    /// <summary>Parents an object to the canvas, either in the main container or in front of it.</summary>
    public static void ParentToCanvas(Transform transform, bool parentToMainContainer, bool worldPositionStays) =>
        transform.SetParent((parentToMainContainer ? _mainContainer : _commonUIContainer).Transform, worldPositionStays);

    /// <summary>Creates another canvas with the main canvas's settings, owned by the scope. Not used at present.</summary>
    public static UiCanvas CreateCanvas(Scope scope, Scene? targetScene = null)
    {
        var sceneObject = new SceneObject("Canvas");
        scope.AddSceneObject(sceneObject);
        if (targetScene != null)
            Scenes.Move(sceneObject, targetScene);

        var canvas = sceneObject.Add<UiCanvas>();
        var scaler = sceneObject.Add<UiScaler>();
        sceneObject.Add<UiRayCaster>();
        canvas.Camera = Canvas.Camera;
        canvas.Mode = Canvas.Mode;
        canvas.PixelPerfect = Canvas.PixelPerfect;
        canvas.ExtraChannels = Canvas.ExtraChannels;
        canvas.ScaleFactor = Canvas.ScaleFactor;

        var original = Canvas.Get<UiScaler>()!;
        scaler.ReferenceSize = original.ReferenceSize;
        scaler.MatchMode = original.MatchMode;
        scaler.MatchValue = original.MatchValue;
        scaler.ReferencePixelsPerUnit = original.ReferencePixelsPerUnit;
        scaler.ScaleMode = original.ScaleMode;
        UiCanvas.UpdateNow();
        return canvas;
    }

    /// <summary>Changes a camera's viewport until the returned transient ends.</summary>
    public static Transient SetCameraRect(Camera camera, Rect rect, Scope scope)
    {
        var before = camera.Viewport;
        camera.Viewport = rect;
        var change = scope.NewTransient("Camera Rect Changer");
        change.Deleted += _ => camera.Viewport = before;
        return change;
    }

    public static Transient SetMainCameraRect(Rect rect, Scope scope) => SetCameraRect(_mainCamera!, rect, scope);

    public static Transient SetCanvasCameraRect(Rect rect, Scope scope) => SetCameraRect(CanvasCamera, rect, scope);

    /// <summary>Lets an effect paint the cleared <see cref="OverlayRenderTexture"/>, and then restores the render target and the matrices.</summary>
    /// <param name="view">The area that the whole texture shows, in the units in which the effect draws.</param>
    public static void PaintOverlay(IOverlayPainter painter, Rect view)
    {
        OverlayPainter.Target = painter;
        var target = Gpu.Target;
        Gpu.PushMatrices();
        try
        {
            Gpu.Target = OverlayRenderTexture;
            Gpu.Clear(Color.Clear);
            Gpu.SetPixelMatrix(view.X, view.Right, view.Y, view.Top);
            painter.DrawOverlay();
        }
        finally
        {
            Gpu.PopMatrices();
            Gpu.Target = target;
        }
    }

    /// <summary>Whether <see cref="OverlayRenderTexture"/> still holds what an effect has painted.</summary>
    public static bool HasOverlayOf(IOverlayPainter painter) => OverlayPainter.Target == painter;

    /// <summary>Replaces the step that presents each frame; null restores the default. Not used at present.</summary>
    public static void SetCustomRenderMethod(Action? render)
    {
        if (_finalCamComponent.Exists())
            _finalCamComponent.Render = render;
    }

    /// <summary>Sets a post-processing material for the world; null for none.</summary>
    public static void SetCustomRenderMaterial(Material? material)
    {
        _imageEffectBehaviour.Mat = material;
        _imageEffectBehaviour.Enabled = material != null;
    }

    private static Camera AddCamera(string name, float depth, CameraClear clear)
    {
        var camera = new SceneObject(name).Add<Camera>();
        camera.Depth = depth;
        camera.Clear = clear;
        camera.LayerMask = 0;
        return camera;
    }

    private static Camera FindCamera(string name) => SceneObject.FindActive(name)?.Get<Camera>()
        ?? throw new InvalidOperationException($"The first scene has no camera on an object {name}");

    private static void AddCanvas()
    {
        var sceneObject = new SceneObject("Canvas") { Layer = Math.Max(0, Layers.Number("UI")) };
        Canvas = sceneObject.Add<UiCanvas>();
        Canvas.Camera = CanvasCamera;
        Canvas.Mode = UiCanvasMode.Camera;
        var scaler = sceneObject.Add<CameraCanvasScaler>();
        scaler.ScaleMode = UiScaleMode.WithScreenSize;
        scaler.ReferenceSize = ReferenceResolution;
        scaler.MatchValue = 1;
        sceneObject.Add<UiRayCaster>();
    }

    private static UiRect AddContainer(string name)
    {
        var rect = new SceneObject(name).Add<UiRect>();
        rect.Transform.SetParent(Canvas.Transform, keepWorld: false);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.AnchoredPosition = Vector2.Zero;
        rect.SizeDelta = Vector2.Zero;
        return rect;
    }

    /// <summary>Returns the largest centred part of the screen that has the target aspect ratio, and updates the properties that describe that ratio.</summary>
    private static Rect FitView()
    {
        ScreenSizeLimited = false;
        var screenRatio = ScreenWidth / ScreenHeight;
        var viewRatio = IsFullScreen ? screenRatio : ReferenceResolution.X / ReferenceResolution.Y;
        AspectRatio = screenRatio;
        if (IsFullScreen && screenRatio is > WidestScreen or < NarrowestScreen)
        {
            viewRatio = Math.Clamp(screenRatio, NarrowestScreen, WidestScreen);
            AspectRatio = viewRatio;
            ScreenSizeLimited = true;
        }

        var size = screenRatio < viewRatio ? new Vector2(1, screenRatio / viewRatio) : new Vector2(viewRatio / screenRatio, 1);
        return new Rect((Vector2.One - size) / 2, size);
    }

    private static void CreateRenderTexture()
    {
        RenderTexture?.Destroy();
        OverlayRenderTexture?.Destroy();
        RenderTexture = new RenderTexture(Window.Width, Window.Height, name: "GameCanvas.RenderTexture") { MayAliasWindow = true };
        OverlayRenderTexture = new RenderTexture(Window.Width, Window.Height, name: "Overlay RT");
        OverlayPainter.Target = null;
        _backgroundCamera.Target = RenderTexture;
        CanvasCamera.Target = RenderTexture;
        _mainCamera!.Target = RenderTexture;
        if (_platformCamera != null)
            _platformCamera.Target = RenderTexture;
    }
}
