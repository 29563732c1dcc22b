using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Activities.Common.UI.BookPageCurl;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Motions;
using Tech.General;

namespace Client.Activities;

/// <summary>Shows pictures of the two pages of an open book, and turns one page over to the pictures of the next two.</summary>
/// <remarks>
/// The page clip covers the spine's side of the fold and moves from the page's lower corner to the spine. It shows the front of the lifted page
/// and, above that, its back, which swings over on a curve of its own.
/// </remarks>
public sealed class BookPageCurl(Scope scope, bool canvasMainContainer) : Physical(scope)
{
    /// <summary>The progress of a turn per second.</summary>
    public const float TurnSpeedMultiplier = 1.5f;

    /// <summary>The size of the corner that is lifted at the start of a turn, as a share of the page's width.</summary>
    private const float CornerShare = 0.15f;

    /// <summary>The progress from which the shadows fade.</summary>
    private const float FadeStart = 0.5f;

    // The distances of the shadow on the turning page and of the one below it from the fold, as shares of the shadow's width.
    private const float ShadowShift = 0.05f;
    private const float ShadowUnderShift = 0.85f;

    /// <summary>The middle control point of the curve on which the lifted corner of a right page swings over to the left page's outer corner.</summary>
    /// <remarks>It is measured from that outer corner, as a share of the open book's size.</remarks>
    private static readonly Vector2 CurveMiddle = new(0.48f, 0.58f);

    private readonly List<ManagedRenderTexture> _managedRenderTextures = [];
    private BookPageCurlLayout _layout = null!;
    private Dictionary<PageType, UiImage> _pageImages = [];
    private Dictionary<PageType, Material?> _pageMaterials = [];
    private Dictionary<PageTurnDirection, TurnPageVariables> _turnPageVariables = [];

    // The template's values. A turn fades its shadows, and narrows the one on the page below, so each turn begins by restoring them.
    private float _shadowLeftAlpha;
    private float _shadowRightAlpha;
    private float _shadowLeftUnderAlpha;
    private float _shadowRightUnderAlpha;
    private float _shadowLeftUnderWidth;
    private float _shadowRightUnderWidth;

    public enum PageType
    {
        Left = 0,
        Right = 1,
        LeftNext = 2,
        RightNext = 3,
    }

    /// <summary>The page that is lifted.</summary>
    public enum PageTurnDirection
    {
        Left = 0,
        Right = 1,
    }

    public override object PrefabKey => Assets.Activities.Common.UI.BookPageCurl;

    public override bool CanvasObject => true;

    public override bool CanvasMainContainer => canvasMainContainer;

    public bool IsTurning { get; private set; }

    /// <summary>Whether the pages come to the front each time they are shown.</summary>
    public bool AlwaysLastSibling { get; set; } = true;

    private UiRect Book => SceneObject.Get<UiRect>()!;

    /// <summary>Returns the alpha or width of a fading shadow: full at half of the turn, and nothing at its end.</summary>
    public static float CalcAlpha(float progress, float maxAlpha) => maxAlpha * (1 - progress) / (1 - FadeStart);

    /// <summary>Gives the book the position, size and scale of an element.</summary>
    public void SetRectTransform(UiRect rectToCopy)
    {
        Position = rectToCopy.Transform.PointToWorld(new Vector3(rectToCopy.Rect.Centre, 0));
        LocalScale = rectToCopy.Transform.LocalScale;
        Book.SizeDelta = rectToCopy.Size;
        foreach (var image in _pageImages.Values)
            image.UiRect.SizeDelta = rectToCopy.Size * new Vector2(0.5f, 1);
    }

    public void SetEnabled(bool enabled, bool nextPage = false)
    {
        SetActive(enabled);
        if (enabled && AlwaysLastSibling)
            Transform.MoveToLast();
        _layout.LeftSceneObject.Active = _layout.RightSceneObject.Active = enabled;
        _layout.LeftNextSceneObject.Active = _layout.RightNextSceneObject.Active = enabled && nextPage;
    }

    /// <summary>Captures the part of the canvas within an element, without this widget and the common UI.</summary>
    /// <param name="name">The name of the captured texture, from which the names of the materials are derived.</param>
    /// <param name="shader">
    /// Draws all layers with this shader. Without one, only the layer <see cref="Layers.RenderTexture"/> is drawn, so the pages must be on it.
    /// </param>
    /// <returns>The left and the right half.</returns>
    public Pair<Material, Material> CapturePageToRenderTexture(UiRect rectTransform, string name, Shader? shader = null)
    {
        var wasActive = IsActive;
        SetActive(false);
        const int NoLayers = -1;
        var layerMask = shader == null ? Layers.RenderTexture.ToMask() : NoLayers;
        var capture = GameCanvas.CaptureToRenderTexture(Scope, name, captureCommonUI: false, shader, layerMask);
        SetActive(wasActive);
        _managedRenderTextures.Add(capture);
        capture.Deleted += _ => _managedRenderTextures.Remove(capture);

        var corners = rectTransform.WorldCorners;
        var lowerLeft = WorldToCapture(corners[0]);
        var halfSize = (WorldToCapture(corners[2]) - lowerLeft) * new Vector2(0.5f, 1);
        var middle = lowerLeft + new Vector2(halfSize.X, 0);
        return new Pair<Material, Material>(Half("_left", lowerLeft), Half("_right", middle));

        Material Half(string side, Vector2 offset) => new(ShaderManager.Get(Assets.Shaders.SpriteShader))
        {
            Name = name + side,
            MainTexture = capture.RenderTexture,
            MainTextureScale = halfSize,
            MainTextureOffset = offset,
        };
    }

    /// <summary>Shows the two halves of a capture, and releases what was shown before.</summary>
    public void SetAndApplyMaterialsToPages(Pair<Material, Material> materials, bool doApplyToNextPages)
    {
        var left = doApplyToNextPages ? PageType.LeftNext : PageType.Left;
        var right = doApplyToNextPages ? PageType.RightNext : PageType.Right;
        ReleasePageRenderTexture(_pageMaterials[left], _pageMaterials[right]);
        Show(left, materials.A);
        Show(right, materials.B);
    }

    public Material? GetPageMaterial(PageType type) => _pageMaterials[type];

    /// <summary>Destroys the two halves of a picture, and frees the texture that they share.</summary>
    public void ReleasePageRenderTexture(Material? pageToReleaseA, Material? pageToReleaseB)
    {
        var texture = pageToReleaseA?.MainTexture ?? pageToReleaseB?.MainTexture;
        foreach (var material in (ReadOnlySpan<Material?>)[pageToReleaseA, pageToReleaseB])
        {
            material?.MainTexture = null;
            material?.Destroy();
        }

        if (texture is not RenderTexture picture)
            texture?.Destroy();
        else if (_managedRenderTextures.Find(capture => capture.RenderTexture == picture) is { } capture)
            capture.Delete();
        else
            RenderTexture.ReleaseTemporary(picture);
    }

    /// <summary>Turns a page, after which the book shows the next pages.</summary>
    public IEnumerator TurnPage(PageTurnDirection pageTurnDirection)
    {
        SetEnabled(true, nextPage: true);
        var turn = _turnPageVariables[pageTurnDirection];
        var clip = _layout.PageClipRectTransform;
        clip.Pivot = turn.PageClipPivot;

        var corner = CornerShare * turn.PageRectTransform.Rect.Width;
        var curve = turn.MakePageCurvePoints(Book.Size, corner);
        ResetShadows(pageTurnDirection);
        turn.PageNextStay.Transform.MoveToFirst();
        clip.Transform.MoveToLast();

        IsTurning = true;
        var progress = 0f;
        do
        {
            progress = MathF.Min(progress + DeltaTimeSeconds * TurnSpeedMultiplier, 1);
            PlacePages(turn, curve, progress);
            yield return null;
        }
        while (progress < 1);

        IsTurning = false;
        turn.PageStay.Transform.SetParent(Transform);
        turn.PageNextFlip.Transform.SetParent(Transform);
        turn.PageNextStay.Transform.MoveToLast();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BookPageCurlLayout(SceneObject);
        _pageImages = new Dictionary<PageType, UiImage>
        {
            [PageType.Left] = _layout.LeftImage,
            [PageType.Right] = _layout.RightImage,
            [PageType.LeftNext] = _layout.LeftNextImage,
            [PageType.RightNext] = _layout.RightNextImage,
        };
        _pageMaterials = new Dictionary<PageType, Material?>
        {
            [PageType.Left] = null,
            [PageType.Right] = null,
            [PageType.LeftNext] = null,
            [PageType.RightNext] = null,
        };
        _turnPageVariables = new Dictionary<PageTurnDirection, TurnPageVariables>
        {
            [PageTurnDirection.Left] = TurnLeft(),
            [PageTurnDirection.Right] = TurnRight(),
        };

        _shadowLeftAlpha = _layout.ShadowLeftImage.Color.A;
        _shadowRightAlpha = _layout.ShadowRightImage.Color.A;
        _shadowLeftUnderAlpha = _layout.ShadowLeftUnderImage.Color.A;
        _shadowRightUnderAlpha = _layout.ShadowRightUnderImage.Color.A;
        _shadowLeftUnderWidth = _layout.ShadowLeftUnderRectTransform.SizeDelta.X;
        _shadowRightUnderWidth = _layout.ShadowRightUnderRectTransform.SizeDelta.X;
    }

    private static Vector2 WorldToCapture(Vector3 point)
    {
        var camera = GameCanvas.CanvasCamera;
        return camera.Viewport.Position + camera.WorldToViewport(point).AsVector2() * camera.Viewport.Size;
    }

    private static void SetWidth(UiRect element, float width) => element.SizeDelta = element.SizeDelta with { X = width };

    private static void SetAlpha(UiImage image, float alpha) => image.Color = image.Color.WithAlpha(alpha);

    /// <summary>Places the lifted page and its shadows for a moment of the turn.</summary>
    /// <remarks>
    /// The clip cuts off its children at the fold, but would also move them. So the pages leave it until it has been placed. The shadows are placed
    /// in it, and then join the pages on which they fall.
    /// </remarks>
    private void PlacePages(TurnPageVariables turn, Vector3[] curve, float progress)
    {
        var clip = _layout.PageClipRectTransform;
        turn.PageStay.Transform.SetParent(Transform);
        turn.PageNextFlip.Transform.SetParent(Transform);
        PlaceShadows(turn, progress);
        turn.PageNextFlipRectTransform.AnchoredPosition = BezierCurveTo.MakeBezierCurve(curve, progress).AsVector2();
        PlaceFold(clip, turn);

        turn.Shadow.Transform.SetParent(turn.PageNextFlip.Transform);
        turn.ShadowUnder.Transform.SetParent(turn.PageNextStay.Transform);
        turn.PageStay.Transform.SetParent(clip.Transform);
        turn.PageNextFlip.Transform.SetParent(clip.Transform);
    }

    /// <summary>Places the clip along the fold, and turns the page's back to match.</summary>
    /// <remarks>Paper folds half-way between the lifted corner and the place where it lay flat, whatever the book's proportions are.</remarks>
    private void PlaceFold(UiRect clip, TurnPageVariables turn)
    {
        var flatCorner = turn.MakePageClipInitPos(Book.Size, 0).AsVector2();
        var back = turn.PageNextFlip.Transform;
        var liftedCorner = back.LocalPosition.AsVector2();
        var lift = liftedCorner - flatCorner;
        var foldAngle = float.RadiansToDegrees(MathF.Atan2(lift.Y, MathF.Abs(lift.X)));
        clip.Transform.LocalRotation = Rotations.FromEuler(0, 0, foldAngle * MathF.Sign(turn.PageClipInitRot.Z));
        back.LocalRotation = Rotations.FromEuler(0, 0, 2 * foldAngle * MathF.Sign(turn.PageCurveInitRot.Z));
        clip.AnchoredPosition = (flatCorner + liftedCorner) / 2;
    }

    private void Show(PageType page, Material? material)
    {
        _pageMaterials[page] = material;
        _pageImages[page].Material = material;
    }

    private void ResetShadows(PageTurnDirection direction)
    {
        var isRight = direction == PageTurnDirection.Right;
        _layout.ShadowLeftSceneObject.Active = _layout.ShadowLeftUnderSceneObject.Active = isRight;
        _layout.ShadowRightSceneObject.Active = _layout.ShadowRightUnderSceneObject.Active = !isRight;
        SetAlpha(_layout.ShadowLeftImage, _shadowLeftAlpha);
        SetAlpha(_layout.ShadowRightImage, _shadowRightAlpha);
        SetAlpha(_layout.ShadowLeftUnderImage, _shadowLeftUnderAlpha);
        SetAlpha(_layout.ShadowRightUnderImage, _shadowRightUnderAlpha);
        SetWidth(_layout.ShadowLeftUnderRectTransform, _shadowLeftUnderWidth);
        SetWidth(_layout.ShadowRightUnderRectTransform, _shadowRightUnderWidth);
    }

    private void PlaceShadows(TurnPageVariables turn, float progress)
    {
        LayAlongFold(turn.ShadowRectTransform, turn.ShadowShiftRatio);
        LayAlongFold(turn.ShadowUnderRectTransform, turn.ShadowUnderShiftRatio);
        if (progress <= FadeStart)
            return;

        // Both directions fade from the left shadows' values.
        SetAlpha(turn.ShadowImage, CalcAlpha(progress, _shadowLeftAlpha));
        SetAlpha(turn.ShadowUnderImage, CalcAlpha(progress, _shadowLeftUnderAlpha));
        SetWidth(turn.ShadowUnderRectTransform, CalcAlpha(progress, _shadowLeftUnderWidth));
    }

    private void LayAlongFold(UiRect shadow, float shiftRatio)
    {
        shadow.Transform.SetParent(_layout.PageClipRectTransform.Transform, keepWorld: false);
        shadow.AnchoredPosition = new Vector2(shadow.Rect.Width * shiftRatio, 0);
        shadow.OffsetMin = shadow.OffsetMin with { Y = 0 };
        shadow.OffsetMax = shadow.OffsetMax with { Y = 0 };
        shadow.Transform.LocalRotation = Quaternion.Identity;
    }

    private TurnPageVariables TurnLeft() => new()
    {
        PageClipPivot = new Vector2(0, 0.5f),
        PageRectTransform = _layout.LeftRectTransform,
        MakePageClipInitPos = static (book, corner) => new Vector3(corner - 0.5f * book.X, -0.5f * book.Y, 0),
        PageClipInitRot = new Vector3(0, 0, 45),
        MakePageCurvePoints = static (book, corner) =>
            [new Vector3(corner - book.X, corner, 0), new Vector3(-CurveMiddle.X * book.X, CurveMiddle.Y * book.Y, 0), Vector3.Zero],
        PageCurveInitRot = new Vector3(0, 0, 90),
        PageNextStay = _layout.LeftNextSceneObject,
        PageStay = _layout.LeftSceneObject,
        PageNextFlip = _layout.RightNextSceneObject,
        PageNextFlipRectTransform = _layout.RightNextRectTransform,
        Shadow = _layout.ShadowRightSceneObject,
        ShadowRectTransform = _layout.ShadowRightRectTransform,
        ShadowImage = _layout.ShadowRightImage,
        ShadowShiftRatio = -ShadowShift,
        ShadowUnder = _layout.ShadowRightUnderSceneObject,
        ShadowUnderRectTransform = _layout.ShadowRightUnderRectTransform,
        ShadowUnderImage = _layout.ShadowRightUnderImage,
        ShadowUnderShiftRatio = -ShadowUnderShift,
    };

    private TurnPageVariables TurnRight() => new()
    {
        PageClipPivot = new Vector2(1, 0.5f),
        PageRectTransform = _layout.RightRectTransform,
        MakePageClipInitPos = static (book, corner) => new Vector3(0.5f * book.X - corner, -0.5f * book.Y, 0),
        PageClipInitRot = new Vector3(0, 0, -45),
        MakePageCurvePoints = static (book, corner) =>
            [new Vector3(book.X - corner, corner, 0), new Vector3(CurveMiddle.X * book.X, CurveMiddle.Y * book.Y, 0), Vector3.Zero],
        PageCurveInitRot = new Vector3(0, 0, -90),
        PageNextStay = _layout.RightNextSceneObject,
        PageStay = _layout.RightSceneObject,
        PageNextFlip = _layout.LeftNextSceneObject,
        PageNextFlipRectTransform = _layout.LeftNextRectTransform,
        Shadow = _layout.ShadowLeftSceneObject,
        ShadowRectTransform = _layout.ShadowLeftRectTransform,
        ShadowImage = _layout.ShadowLeftImage,
        ShadowShiftRatio = ShadowShift,
        ShadowUnder = _layout.ShadowLeftUnderSceneObject,
        ShadowUnderRectTransform = _layout.ShadowLeftUnderRectTransform,
        ShadowUnderImage = _layout.ShadowLeftUnderImage,
        ShadowUnderShiftRatio = ShadowUnderShift,
    };
}
