using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Keys = Client.Assets.Activities.Common.UITutorial;

namespace Client.Activities.Common.UITutorial;

/// <summary>A tutorial that can darken the screen except for bright spots around the things that the child should look at.</summary>
public abstract class UITutorialSpots(Scope scope) : UITutorial(scope), IOverlayPainter
{
    private const float BaseSpotSize = 300;

    /// <summary>Makes spots whose size depends on the distance a little larger than the others.</summary>
    private const float ScaledSpotGrowth = 1.15f;

    private const float NoScaling = -1;
    private const float DarkeningSeconds = 0.25f;

    /// <summary>The distance that a spot can move before it is painted again, in units of the canvas. Its soft edge hides the difference.</summary>
    private const float SpotTolerance = 0.5f;

    /// <summary>The width of the border around the spots that is drawn with them, in units of the canvas.</summary>
    private static readonly Vector2 SpotMargin = new(16);

    // Fixed spots are points of the canvas, so they stay right when the window changes its size.
    private readonly List<Vector2> _fixedSpots = [];
    private readonly List<SceneObject> _spots2D = [];
    private readonly List<SceneObject> _spots3D = [];

    private List<Rect> _areas = [];
    private List<Rect> _paintedAreas = [];
    private Rect _paintedCanvas;
    private Material _highlightMaterial = null!;
    private Material _overlayMaterial = null!;
    private UiPicture _overlay = null!;
    private CommonUI.DisplayMode _displayMode;

    /// <summary>
    /// The camera's usual distance from <see cref="SpotSizeScalePosition"/>. Spots grow when the camera comes nearer, and shrink when it moves away. With -1
    /// the distance does not matter.
    /// </summary>
    public float SpotSizeScaleDistance { get; set; } = NoScaling;

    /// <summary>The point in the world whose distance from the camera determines the size of the spots.</summary>
    public Vector3 SpotSizeScalePosition { get; set; }

    private float SpotSize => SpotSizeScaleDistance == NoScaling
        ? BaseSpotSize
        : BaseSpotSize * ScaledSpotGrowth * SpotSizeScaleDistance / Vector3.Distance(GameCamera.GetMainCamera().Transform.Position, SpotSizeScalePosition);

    /// <summary>Adds a spot that stays at the present screen position of a point in the world.</summary>
    public void AddSpot(Vector3 target)
    {
        _fixedSpots.Add(GameCanvas.WorldToCanvas(target));
        DarkenForFirstSpot();
    }

    /// <summary>Adds a spot that follows an element of the canvas.</summary>
    public void AddSpot2D(SceneObject target)
    {
        _spots2D.Add(target);
        DarkenForFirstSpot();
    }

    /// <summary>Adds a spot that follows an object in the world.</summary>
    public void AddSpot3D(SceneObject target)
    {
        _spots3D.Add(target);
        DarkenForFirstSpot();
    }

    public void RemoveAllSpots()
    {
        _fixedSpots.Clear();
        _spots2D.Clear();
        _spots3D.Clear();
        DisableOverlay();
    }

    public int GetTotalSpotCount() => _fixedSpots.Count + _spots2D.Count + _spots3D.Count;

    /// <summary>Darkens the screen and hides the common interface.</summary>
    public void EnableOverlay()
    {
        if (_overlay.Enabled)
            return;
        _displayMode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        _overlay.Enabled = true;
        _overlay.FadeAlpha(0, 0);
        _overlay.FadeAlpha(1, DarkeningSeconds);
    }

    /// <summary>Undoes <see cref="EnableOverlay"/>.</summary>
    public void DisableOverlay()
    {
        if (!_overlay.Enabled)
            return;
        CommonUI.SetVisible(_displayMode);
        _overlay.Enabled = false;
    }

    /// <summary>The services that keep running while a step suspends the activity.</summary>
    public List<Service> GetAllDependantsToOmitFromSuspension() =>
        [.. GetDependantsRecursive().OfType<Service>(), this, .. Hand.GetAllDependantsToOmitFromSuspension()];

    /// <summary>Draws a bright spot around each target.</summary>
    void IOverlayPainter.DrawOverlay()
    {
        foreach (var area in _paintedAreas)
            Gpu.DrawTexture(area, _highlightMaterial.MainTexture!, _highlightMaterial);
    }

    protected override IEnumerator LoadInternal()
    {
        var highlight = LoadAsync<Material>(Keys.TutorialHighlight);
        var overlay = LoadAsync<Material>(Keys.TutorialOverlay);
        yield return highlight;
        yield return overlay;
        _highlightMaterial = highlight.Value;
        _overlayMaterial = overlay.Value;
    }

    protected override void Destroy()
    {
        base.Destroy();
        if (_overlay.Exists())
            _overlay.SceneObject.Destroy();
    }

    private protected override void PrepareForSteps()
    {
        var sheet = Scope.NewSceneObject("Tutorial Overlay - " + GetType().Name);
        sheet.Layer = SceneObject.Layer;
        var rect = sheet.Add<UiRect>();
        GameCanvas.ParentToCanvas(sheet.Transform, parentToMainContainer: true, worldPositionStays: false);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = Vector2.Zero;
        _overlay = sheet.Add<UiPicture>();
        _overlay.Material = _overlayMaterial;
        _overlay.TakesPointer = false;
        _overlay.Enabled = false;

        var camera = FinalCamera.Instance!;
        camera.PreRender += DrawSpots;
        Deleted += _ => camera.PreRender -= DrawSpots;
    }

    private static bool AreAlike(List<Rect> areas, List<Rect> others)
    {
        if (areas.Count != others.Count)
            return false;
        for (var i = 0; i < areas.Count; i++)
        {
            if (Vector2.Distance(areas[i].Centre, others[i].Centre) > SpotTolerance || Vector2.Distance(areas[i].Size, others[i].Size) > SpotTolerance)
                return false;
        }

        return true;
    }

    private void DarkenForFirstSpot()
    {
        if (GetTotalSpotCount() == 1)
            EnableOverlay();
    }

    /// <summary>Paints the spots into the texture of the overlay, whose material is dark wherever that texture is empty.</summary>
    /// <remarks>Repaints only if something has changed, because a software renderer must finish the whole world before it can show a new texture.</remarks>
    private void DrawSpots()
    {
        if (!_overlay.Exists() || !_overlay.Enabled)
            return;
        if (_overlay.Texture != GameCanvas.OverlayRenderTexture)
            _overlay.Texture = GameCanvas.OverlayRenderTexture;
        FindAreas();
        var canvas = GameCanvas.CanvasRectTransform.Rect;
        if (GameCanvas.HasOverlayOf(this) && canvas == _paintedCanvas && AreAlike(_areas, _paintedAreas))
            return;

        (_areas, _paintedAreas) = (_paintedAreas, _areas);
        _paintedCanvas = canvas;
        GameCanvas.PaintOverlay(this, canvas);
        _overlay.TexturedPart = PartWithSpots(canvas);
    }

    /// <summary>Returns the part of the canvas that contains all painted spots, as fractions of its size. The rest is evenly dark.</summary>
    private Rect PartWithSpots(Rect canvas)
    {
        var min = canvas.Position + canvas.Size;
        var max = canvas.Position;
        foreach (var area in _paintedAreas)
        {
            min = Vector2.Min(min, area.Position - SpotMargin);
            max = Vector2.Max(max, area.Position + area.Size + SpotMargin);
        }

        min = Vector2.Clamp((min - canvas.Position) / canvas.Size, Vector2.Zero, Vector2.One);
        max = Vector2.Clamp((max - canvas.Position) / canvas.Size, min, Vector2.One);
        return Rect.FromCorners(min, max);
    }

    private void FindAreas()
    {
        var size = new Vector2(SpotSize);
        _areas.Clear();
        foreach (var target in _spots3D)
        {
            if (target.Exists())
                Add(GameCanvas.WorldToCanvas(target.Transform.Position));
        }

        foreach (var target in _spots2D)
        {
            if (target.Exists())
                Add(GameCanvas.Canvas.Transform.PointToLocal(target.Transform.Position).AsVector2());
        }

        foreach (var spot in _fixedSpots)
            Add(spot);

        void Add(Vector2 centre) => _areas.Add(new Rect(centre - size / 2, size));
    }
}
