using System;
using System.Numerics;
using Client.ParentDashboard;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

// The full-screen mode, in which the book is as large as the screen allows. Wide screens always use it.
public sealed partial class Storybook2UI
{
    // The size of the buttons that turn the pages, and the space that they need beside the book, in canvas units.
    private const float PageButtonSize = 84;
    private const float PageButtonRoom = 110;

    /// <summary>The width of the binding around the book, in units of the book.</summary>
    private const float BindingWidth = 32;

    private static readonly Vector3 NormalScale = new(DefaultScale, DefaultScale, 1);
    private static readonly Vector2 MiddlePivot = new(0.5f);
    private static readonly Vector2 TopPivot = new(0.5f, FullscreenScale);
    private static readonly float WidescreenRatio = Rounded(16 / 9f);

    /// <summary>The place of the page buttons in a corner of the text area, in canvas units from the lower corners of the book.</summary>
    private static readonly Vector2 PageButtonCorner = new(46, 46);

    private Vector2 _bottomContainerSize;

    public bool IsFullscreen { get; private set; }

    /// <summary>The area of the open book, which reaches the lower edge of the screen if the text below the picture does.</summary>
    public UiRect BookRectTransform => IsFullscreen && FillsScreenBelow ? RenderTextureCanvasRectTransform : FitterRectTransform;

    private static bool IsWidescreen => Rounded(GameCanvas.AspectRatio) >= WidescreenRatio;

    /// <summary>Whether the text below the picture may fill the rest of a screen that is higher than the book. Only the parent dashboard allows it.</summary>
    private bool FillsScreenBelow =>
        ParentDashboardModel.IsInDashboard && FitterRectTransform.Size.Y < RenderTextureCanvasRectTransform.Size.Y;

    public void DisableFullscreenFeature()
    {
        _layout.EnterFullscreenButton.SceneObject.Destroy();
        _layout.ExitFullscreenButton.SceneObject.Destroy();
    }

    /// <summary>Enables the button that enters full screen, which does not work on the title page.</summary>
    public void EnableFullscreenButton()
    {
        if (!EnableFullscreen || IsWidescreen)
            return;
        _layout.EnterFullscreenButton.SetButtonColour(FontColour.White);
        _layout.EnterFullscreenButton.Interactable = true;
    }

    /// <summary>Opens the book in full screen on a wide screen, for good. In the Teacher Platform it also resets the scale of the autoplay button.</summary>
    public void ForceFullscreenIfWidescreen()
    {
        if (IsWidescreen)
        {
            SetFullscreen(isFullscreen: true, doButtons: false, doTweening: false);
            DisableFullscreenFeature();
        }

        if (!WrenfoldApp.IsWorld)
            AutoPlayButton.Transform.LocalScale = Vector3.One;
    }

    /// <param name="doButtons">
    /// Whether entering hides all buttons except those for turning pages and leaving full screen. Leaving always shows them again.
    /// </param>
    /// <param name="doTweening">Whether the book changes its size gradually.</param>
    public void SetFullscreen(bool isFullscreen, bool doButtons, bool doTweening)
    {
        if (isFullscreen)
            EnterFullscreen(doButtons, doTweening);
        else
            LeaveFullscreen(doTweening);
        IsFullscreen = isFullscreen;
        PlacePageButtons();
    }

    private static float Rounded(float ratio) => MathF.Round(ratio, 2);

    private static void MovePageButton(Component button, Vector2 anchor, Vector2 place, Vector2 size)
    {
        var rect = button.SceneObject.Get<UiRect>()!;
        rect.AnchorMin = anchor;
        rect.AnchorMax = anchor;
        rect.AnchoredPosition = place;
        rect.SizeDelta = size;
    }

    private static void Show(Component button, bool isShown)
    {
        // There is no overview button if the setting EnablePageOverview is off.
        if (button.Exists())
            button.SceneObject.Active = isShown;
    }

    private void EnterFullscreen(bool doButtons, bool doTweening)
    {
        var isInDashboard = ParentDashboardModel.IsInDashboard;
        var heightToScreenEdge = MeasureBottomContainer();
        if (doTweening)
        {
            ScaleTo(FullscreenLocalScale);
            if (isInDashboard)
                MovePivotTo(FullscreenScale);
        }
        else
        {
            Place(FullscreenLocalScale, isInDashboard ? TopPivot : MiddlePivot);
        }

        if (isInDashboard)
        {
            var container = _layout.BottomContainerRectTransform;
            container.Size = container.Size with { Y = heightToScreenEdge };
        }

        _pageCurl.LocalScale = FullscreenLocalScale;
        if (doButtons)
            ShowButtonsFor(isFullscreen: true);
    }

    private void LeaveFullscreen(bool doTweening)
    {
        if (doTweening)
        {
            ScaleTo(NormalScale);
            MovePivotTo(MiddlePivot.Y);
        }
        else
        {
            Place(NormalScale, MiddlePivot);
        }

        _pageCurl.LocalScale = NormalScale;
        ShowButtonsFor(isFullscreen: false);
        _layout.BottomContainerRectTransform.SizeDelta = _bottomContainerSize;
    }

    /// <summary>Returns the height from the lower edge of the screen to the top of the text area in full screen.</summary>
    /// <remarks>It is measured in place, and then the book returns to its normal place.</remarks>
    private float MeasureBottomContainer()
    {
        Place(FullscreenLocalScale, TopPivot);
        var top = GameCanvas.CanvasCamera.WorldToScreen(_layout.BottomContainerRectTransform.Transform.Position).Y;
        Place(NormalScale, MiddlePivot);
        return top * GameCanvas.ReferenceResolution.Y / GameCanvas.ScreenHeight;
    }

    /// <summary>Puts the buttons that turn the pages beside the book or, if there is no room, below its picture.</summary>
    private void PlacePageButtons()
    {
        UiCanvas.UpdateNow();
        var bookScale = IsFullscreen ? FullscreenLocalScale.X : DefaultScale;
        var space = (RenderTextureCanvasRectTransform.Size.X - FitterRectTransform.Size.X * bookScale) / 2;
        var isBeside = space >= PageButtonRoom;
        var distance = BindingWidth * bookScale + PageButtonSize / 2;
        var place = (isBeside ? new Vector2(-distance, 0) : PageButtonCorner) / bookScale;
        var size = new Vector2(PageButtonSize / bookScale);
        var height = isBeside ? 0.5f : 0;
        MovePageButton(_layout.LeftButton, new Vector2(0, height), place, size);
        MovePageButton(_layout.RightButton, new Vector2(1, height), place with { X = -place.X }, size);
    }

    private void Place(Vector3 scale, Vector2 pivot)
    {
        RenderTextureCanvasRectTransform.Transform.LocalScale = scale;
        FitterRectTransform.Pivot = pivot;
    }

    private void ScaleTo(Vector3 scale) =>
        Glidex.ScaleTo(RenderTextureCanvasRectTransform.SceneObject, scale, FullscreenTransitionTime, Glidex.EaseType.easeOutSine);

    private void MovePivotTo(float height) => Glidex.ValueTo(FitterRectTransform.SceneObject, Glidex.Hash(
        "from", FitterRectTransform.Pivot.Y,
        "to", height,
        "time", FullscreenTransitionTime,
        "onupdate", (Action<object?>)(value => FitterRectTransform.Pivot = new Vector2(MiddlePivot.X, (float)value!))));

    private void ShowButtonsFor(bool isFullscreen)
    {
        Show(_layout.QuitButton, !isFullscreen);
        Show(_layout.PageOverviewButton, !isFullscreen);
        Show(_layout.EnterFullscreenButton, !isFullscreen);
        Show(_layout.AutoPlayButton, !isFullscreen);
        Show(_layout.ExitFullscreenButton, isFullscreen);
    }
}
