using System;
using System.Numerics;
using Client.ParentDashboard;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

// The full-screen mode, in which the book fills the height of the screen. Wide screens always use it.
public sealed partial class Storybook2UI
{
    private static readonly Vector3 NormalScale = new(DefaultScale, DefaultScale, 1);
    private static readonly Vector2 MiddlePivot = new(0.5f);
    private static readonly Vector2 TopPivot = new(0.5f, FullscreenScale);
    private static readonly float WidescreenRatio = Rounded(16 / 9f);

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

    /// <summary>Lets the reader enter full screen, which the title page does not offer.</summary>
    public void EnableFullscreenButton()
    {
        if (!EnableFullscreen || IsWidescreen)
            return;
        _layout.EnterFullscreenButton.SetButtonColour(FontColour.White);
        _layout.EnterFullscreenButton.Interactable = true;
    }

    public void ForceFullscreenIfWidescreen()
    {
        if (IsWidescreen)
        {
            SetFullscreen(isFullscreen: true, doButtons: false, doTweening: false);
            DisableFullscreenFeature();
        }

        if (WrenfoldApp.BuildManifest.Product == BuildProduct.WrenfoldTeacherPlatform)
            AutoPlayButton.Transform.LocalScale = Vector3.One;
    }

    /// <param name="doButtons">Whether entering hides the buttons around the book. Leaving always shows them.</param>
    /// <param name="doTweening">Whether the book changes its size gradually.</param>
    public void SetFullscreen(bool isFullscreen, bool doButtons, bool doTweening)
    {
        if (isFullscreen)
            EnterFullscreen(doButtons, doTweening);
        else
            LeaveFullscreen(doTweening);
        IsFullscreen = isFullscreen;
    }

    private static float Rounded(float ratio) => MathF.Round(ratio, 2);

    private void EnterFullscreen(bool doButtons, bool doTweening)
    {
        var isInDashboard = ParentDashboardModel.IsInDashboard;
        var heightToScreenEdge = MeasureBottomContainer();
        Place(NormalScale, MiddlePivot);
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
    private float MeasureBottomContainer()
    {
        Place(FullscreenLocalScale, TopPivot);
        var container = _layout.BottomContainerRectTransform;
        if (!IsFullscreen)
            _bottomContainerSize = container.SizeDelta;
        return GameCanvas.CanvasCamera.WorldToScreen(container.Transform.Position).Y * GameCanvas.ReferenceResolution.Y / GameCanvas.ScreenHeight;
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

    // The overview and the full-screen buttons may have been removed.
    private static void Show(Component button, bool isShown)
    {
        if (button.Exists())
            button.SceneObject.Active = isShown;
    }
}
