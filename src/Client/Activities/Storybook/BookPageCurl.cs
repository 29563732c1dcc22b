using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Activities.Common.UI.BookPageCurl;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities;

/// <summary>Shows pictures of the two pages of a book, and turns one over to the pictures of the next two.</summary>
/// <remarks>
/// The leaf folds along a straight line, which moves from its lower corner to the spine and stands up on the way. The clip covers the
/// spine's side of that line: in it lie the old page and, mirrored about the line, the back of the leaf.
/// </remarks>
public sealed class BookPageCurl(Scope scope, bool canvasMainContainer) : Physical(scope)
{
    /// <summary>Turns a second.</summary>
    public const float TurnSpeedMultiplier = 1.5f;

    private const float FirstLean = 45;

    private readonly List<ManagedRenderTexture> _captures = [];
    private BookPageCurlLayout _layout = null!;
    private UiImage[] _pages = [];

    public enum PageType
    {
        Left,
        Right,
        LeftNext,
        RightNext,
    }

    /// <summary>Which page is lifted.</summary>
    public enum PageTurnDirection
    {
        Left,
        Right,
    }

    public override object PrefabKey => Assets.Activities.Common.UI.BookPageCurl;

    public override bool CanvasObject => true;

    public override bool CanvasMainContainer => canvasMainContainer;

    public bool IsTurning { get; private set; }

    /// <summary>Whether the pages come to the front each time they are shown.</summary>
    public bool AlwaysLastSibling { get; set; } = true;

    private UiRect Book => SceneObject.Get<UiRect>()!;

    /// <summary>Full until half of the turn is done, and nothing at its end.</summary>
    public static float CalcAlpha(float progress, float maxAlpha) => maxAlpha * Math.Min(1, 2 - 2 * progress);

    /// <summary>Lays the book over an element.</summary>
    public void SetRectTransform(UiRect rectToCopy)
    {
        Position = rectToCopy.Transform.PointToWorld(new Vector3(rectToCopy.Rect.Centre, 0));
        LocalScale = rectToCopy.Transform.LocalScale;
        Book.SizeDelta = rectToCopy.Size;
        foreach (var page in _pages)
            page.Get<UiRect>()!.SizeDelta = rectToCopy.Size * new Vector2(0.5f, 1);
    }

    public void SetEnabled(bool enabled, bool nextPage = false)
    {
        SetActive(enabled);
        if (enabled && AlwaysLastSibling)
            Transform.MoveToLast();
        foreach (var next in (ReadOnlySpan<SceneObject>)[_layout.LeftNextSceneObject, _layout.RightNextSceneObject])
        {
            next.Active = enabled && nextPage;
            next.Transform.MoveToFirst();
        }
    }

    /// <summary>Takes a picture of what the canvas shows within an element, but for these pages and the controls in front.</summary>
    /// <returns>Its left and its right half.</returns>
    public Pair<Material, Material> CapturePageToRenderTexture(UiRect rectTransform, string name, Shader? shader = null)
    {
        var wasActive = IsActive;
        SetActive(false);
        var layerMask = shader == null ? GameCanvas.CanvasCamera.LayerMask & int.MaxValue : -1;
        var capture = GameCanvas.CaptureToRenderTexture(Scope, name, captureCommonUI: false, shader, layerMask);
        SetActive(wasActive);
        _captures.Add(capture);
        capture.Deleted += _ => _captures.Remove(capture);

        var corners = rectTransform.WorldCorners;
        var from = PlaceInCapture(corners[0]);
        var half = (PlaceInCapture(corners[2]) - from) * new Vector2(0.5f, 1);
        return new Pair<Material, Material>(Half("_left", from), Half("_right", from + half with { Y = 0 }));

        Material Half(string side, Vector2 offset) => new(ShaderManager.Get(Assets.Shaders.SpriteShader))
        {
            Name = name + side,
            MainTexture = capture.RenderTexture,
            MainTextureScale = half,
            MainTextureOffset = offset,
        };
    }

    /// <summary>Shows two materials, and lets go of those that were there.</summary>
    public void SetAndApplyMaterialsToPages(Pair<Material, Material> materials, bool doApplyToNextPages)
    {
        var (left, right) = doApplyToNextPages ? (_layout.LeftNextImage, _layout.RightNextImage) : (_layout.LeftImage, _layout.RightImage);
        ReleasePageRenderTexture(left.Material, right.Material);
        left.Material = materials.A;
        right.Material = materials.B;
    }

    public Material? GetPageMaterial(PageType type) => _pages[(int)type].Material;

    /// <summary>Frees the two halves of a capture, and the capture with them.</summary>
    public void ReleasePageRenderTexture(Material? pageToReleaseA, Material? pageToReleaseB)
    {
        var texture = pageToReleaseA?.MainTexture ?? pageToReleaseB?.MainTexture;
        foreach (var material in (ReadOnlySpan<Material?>)[pageToReleaseA, pageToReleaseB])
        {
            material?.MainTexture = null;
            material?.Destroy();
        }

        _captures.Find(capture => capture.RenderTexture == texture)?.Delete();
    }

    /// <summary>A routine after which the next pages are seen.</summary>
    public IEnumerator TurnPage(PageTurnDirection pageTurnDirection)
    {
        SetEnabled(true, nextPage: true);
        IsTurning = true;
        var leaf = pageTurnDirection == PageTurnDirection.Right
            ? new Leaf(
                1,
                _layout.RightRectTransform,
                _layout.LeftNextRectTransform,
                _layout.RightNextRectTransform,
                _layout.ShadowLeftImage,
                _layout.ShadowLeftUnderImage)
            : new Leaf(
                -1,
                _layout.LeftRectTransform,
                _layout.RightNextRectTransform,
                _layout.LeftNextRectTransform,
                _layout.ShadowRightImage,
                _layout.ShadowRightUnderImage);
        Lift(leaf);
        yield return this.NewGlide(1 / TurnSpeedMultiplier, progress => Fold(leaf, progress));
        LayDown(leaf);
        IsTurning = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new BookPageCurlLayout(SceneObject);
        _pages = [_layout.LeftImage, _layout.RightImage, _layout.LeftNextImage, _layout.RightNextImage];
    }

    private static Vector2 PlaceInCapture(Vector3 point)
    {
        var camera = GameCanvas.CanvasCamera;
        return camera.Viewport.Position + camera.WorldToViewport(point).AsVector2() * camera.Viewport.Size;
    }

    private void Lift(Leaf leaf)
    {
        var clip = _layout.PageClipRectTransform;
        clip.Pivot = new Vector2(leaf.Side > 0 ? 1 : 0, 0.5f);
        clip.SizeDelta = new Vector2(Book.Size.Length() * 2);
        clip.Transform.MoveToLast();
        leaf.Front.Transform.SetParent(clip.Transform);
        leaf.Back.Transform.SetParent(clip.Transform);
        leaf.Back.Transform.MoveToLast();
        leaf.Shade.Transform.SetParent(leaf.Back.Transform);
        leaf.Shadow.Transform.SetParent(leaf.Below.Transform);
        leaf.Shade.SceneObject.Active = leaf.Shadow.SceneObject.Active = true;
    }

    private void Fold(Leaf leaf, float progress)
    {
        var left = 1 - progress * progress * (3 - 2 * progress);
        var foot = new Vector2(leaf.Side * left, -1) * Book.Size / 2;
        var lean = -leaf.Side * FirstLean * left;
        var across = Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(float.DegreesToRadians(lean)));
        Put(_layout.PageClipRectTransform.Transform, foot, lean);
        Put(leaf.Front.Transform, Vector2.Zero, 0);
        Put(leaf.Back.Transform, 2 * Vector2.Dot(foot, across) * across, 2 * lean);
        foreach (var shadow in (ReadOnlySpan<UiImage>)[leaf.Shade, leaf.Shadow])
        {
            Put(shadow.Transform, foot, lean);
            shadow.Color = shadow.Color.WithAlpha(CalcAlpha(progress, 1));
        }
    }

    private void LayDown(Leaf leaf)
    {
        leaf.Shade.SceneObject.Active = leaf.Shadow.SceneObject.Active = false;
        foreach (var page in (ReadOnlySpan<UiRect>)[leaf.Front, leaf.Back, leaf.Below])
        {
            page.Transform.ResetLocalTransform(Transform);
            page.Transform.MoveToLast();
        }
    }

    /// <summary>Places something in the plane of the book, whatever its parent is.</summary>
    private void Put(Transform thing, Vector2 place, float degrees)
    {
        thing.Position = Transform.PointToWorld(new Vector3(place, 0));
        thing.Rotation = Rotation * Rotations.FromEuler(0, 0, degrees);
    }

    /// <param name="Side">1 for the right leaf, -1 for the left one.</param>
    /// <param name="Below">The page that comes to light.</param>
    /// <param name="Shade">Lies on the back of the leaf, where it bends.</param>
    /// <param name="Shadow">Falls on the page below.</param>
    private sealed record Leaf(int Side, UiRect Front, UiRect Back, UiRect Below, UiImage Shade, UiImage Shadow);
}
