using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using static Client.Activities.BookPageCurl;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

/// <summary>The open book with its buttons. It can fill the screen, and does so for good on a wide one.</summary>
public sealed class Storybook2UI(Scope scope) : Physical(scope)
{
    private const float Widescreen = 1.775f;

    private Transient? _zooming;

    public override object PrefabKey => Assets.Activities.Storybook2.Physicals.Storybook2UI;

    public override bool CanvasObject => true;

    public Storybook2UILayout Layout { get; private set; } = null!;

    public bool IsFullscreen { get; private set; }

    private Transform Book => Layout.RenderTextureCanvasRectTransform.Transform;

    public static string Green(string text) => $"<color=green>{text}</color>";

    public void SetTitlePage(Sprite? sprite, bool hasAudio)
    {
        Layout.TitlePage.Sprite = sprite;
        SetTitleEnabled(true);
        Layout.TitleAudioButton.SceneObject.Active = hasAudio;
        SetPageButtonsEnabled(true, canGoBack: false);
    }

    public void ShowSpread(Storybook2Data spread)
    {
        SetTitleEnabled(false);
        Layout.SpreadImage.Sprite = spread.Bg;
        ShowLines(0, spread.LeftPage.Text);
        ShowLines(1, spread.RightPage.Text);
        CornerOf(PageTurnDirection.Left).LocalScale = CornerOf(PageTurnDirection.Right).LocalScale = Vector3.Zero;
    }

    /// <summary>Each line is a link, so that a tap tells which it is.</summary>
    public void ShowLines(int side, List<string> lines, int green = -1)
    {
        if (IsDeleted)
            return;
        var (text, name) = side == 0 ? (Layout.TextLeftTeacherDashboardText, "LeftLink") : (Layout.TextRightTeacherDashboardText, "RightLink");
        text.Text = string.Join('\n', lines.Select((line, index) => $"<link=\"{name}{index}\">{(index == green ? Green(line) : line)}</link>"));
    }

    public void SetPageOverviewText(int currentPage, int totalPage) => Layout.PageOverviewText.Text = $"{currentPage} / {totalPage}";

    public void SetPageButtonsEnabled(bool enabled, bool canGoBack = false)
    {
        Layout.LeftButton.SceneObject.Active = enabled && canGoBack;
        Layout.RightButton.SceneObject.Active = enabled;
    }

    public void SetPlayPauseIcon(bool isPlaying)
    {
        Layout.PauseIcon.Active = isPlaying;
        Layout.PlayIcon.Active = !isPlaying;
    }

    public void SetFullscreen(bool isFullscreen)
    {
        IsFullscreen = isFullscreen;
        var from = Book.LocalScale;
        var to = new Vector3(isFullscreen ? FullscreenScale : DefaultScale);
        _zooming?.Delete();
        _zooming = this.NewGlide(FullscreenTransitionTime, share => Book.LocalScale = Vector3.Lerp(from, to, MathF.Sin(share * MathF.PI / 2)));
        foreach (var button in (ReadOnlySpan<Component>)[Layout.QuitButton, Layout.PageOverviewButton, Layout.EnterFullscreenButton, Layout.AutoPlayButton])
            button.SceneObject.Active = !isFullscreen;
        Layout.ExitFullscreenButton.SceneObject.Active = isFullscreen;
    }

    /// <summary>Smooths the dog-ear of a page.</summary>
    public Transient FakeCurlUnfold(PageTurnDirection direction) => ScaleCorner(direction, 0);

    public Transient FakeCurlRefold(PageTurnDirection direction) => ScaleCorner(direction, 1);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new Storybook2UILayout(SceneObject);
        Layout.EnterFullscreenButton.OnClick += () => SetFullscreen(true);
        Layout.ExitFullscreenButton.OnClick += () => SetFullscreen(false);
        IsFullscreen = GameCanvas.AspectRatio >= Widescreen;
        Book.LocalScale = new Vector3(IsFullscreen ? FullscreenScale : DefaultScale);
        Layout.EnterFullscreenButton.SceneObject.Active = !IsFullscreen;
        Layout.ExitFullscreenButton.SceneObject.Active = false;
    }

    private void SetTitleEnabled(bool value)
    {
        Layout.TitlePage.SceneObject.Active = Layout.TitleAudioButton.SceneObject.Active = value;
        Layout.SpreadImage.SceneObject.Active = Layout.BottomContainerRectTransform.SceneObject.Active = !value;
    }

    private Transform CornerOf(PageTurnDirection direction) =>
        (direction == PageTurnDirection.Left ? Layout.FakeCurlLeftRectTransform : Layout.FakeCurlRightRectTransform).Transform;

    private Transient ScaleCorner(PageTurnDirection direction, float size)
    {
        var corner = CornerOf(direction);
        var from = corner.LocalScale;
        return this.NewGlide(FakeCurlTime, share => corner.LocalScale = Vector3.Lerp(from, new Vector3(size), share));
    }
}
