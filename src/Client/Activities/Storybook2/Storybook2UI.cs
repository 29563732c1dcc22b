using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using System.Text;
using Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI;
using GameEngine;
using Tech.Engine;
using static Client.Activities.BookPageCurl;
using static Client.Activities.Storybook2.Storybook2ActivitySettings;

namespace Client.Activities.Storybook2;

/// <summary>The reading interface of level books: the open book with its texts and buttons.</summary>
public sealed partial class Storybook2UI : Physical
{
    /// <summary>The autoplay button appears a moment after the book.</summary>
    private const float AutoPlayButtonDelaySeconds = 0.1f;

    private readonly BookPageCurl _pageCurl;
    private Storybook2UILayout _layout = null!;

    /// <param name="pageCurl">The curl that lies over the book; null creates one.</param>
    public Storybook2UI(Scope scope, BookPageCurl? pageCurl = null) : base(scope) =>
        _pageCurl = pageCurl ?? new BookPageCurl(scope, canvasMainContainer: true);

    public event Action QuitButtonOnClick
    {
        add => _layout.QuitButton.OnClick += value;
        remove => _layout.QuitButton.OnClick -= value;
    }

    public event Action TitleAudioOnClick
    {
        add => _layout.TitleAudioButton.OnClick += value;
        remove => _layout.TitleAudioButton.OnClick -= value;
    }

    public event Action RightButtonOnClick
    {
        add => _layout.RightButton.OnClick += value;
        remove => _layout.RightButton.OnClick -= value;
    }

    public event Action LeftButtonOnClick
    {
        add => _layout.LeftButton.OnClick += value;
        remove => _layout.LeftButton.OnClick -= value;
    }

    public event Action PageOverviewOnClick
    {
        add => _layout.PageOverviewButton.OnClick += value;
        remove => _layout.PageOverviewButton.OnClick -= value;
    }

    public event Action EnterFullscreenOnClick
    {
        add => _layout.EnterFullscreenButton.OnClick += value;
        remove => _layout.EnterFullscreenButton.OnClick -= value;
    }

    public event Action ExitFullscreenOnClick
    {
        add => _layout.ExitFullscreenButton.OnClick += value;
        remove => _layout.ExitFullscreenButton.OnClick -= value;
    }

    public event Action AutoPlayOnClick
    {
        add => _layout.AutoPlayButton.OnClick += value;
        remove => _layout.AutoPlayButton.OnClick -= value;
    }

    /// <summary>Raised with the index of the tapped line of the left page.</summary>
    public event Action<int> TextLeftClickHandlerOnLinkClicked
    {
        add => _layout.TextLeftClickHandler.OnLinkClicked += value;
        remove => _layout.TextLeftClickHandler.OnLinkClicked -= value;
    }

    /// <summary>Raised with the index of the tapped line of the right page.</summary>
    public event Action<int> TextRightClickHandlerOnLinkClicked
    {
        add => _layout.TextRightClickHandler.OnLinkClicked += value;
        remove => _layout.TextRightClickHandler.OnLinkClicked -= value;
    }

    public override object PrefabKey => Assets.Activities.Storybook2.Physicals.Storybook2UI;

    public override bool CanvasObject => true;

    public SceneObject AutoPlayButton => _layout.AutoPlayButton.SceneObject;

    public TeacherDashboardText TextLeft => _layout.TextLeftTeacherDashboardText;

    public TeacherDashboardText TextRight => _layout.TextRightTeacherDashboardText;

    public UiImage TitlePageImage => _layout.TitlePage;

    public UiRect RenderTextureCanvasRectTransform => _layout.RenderTextureCanvasRectTransform;

    public UiRect FitterRectTransform => _layout.FitterRectTransform;

    public bool IsTitleEnabled => TitlePageImage.SceneObject.Active;

    /// <summary>Makes each line of a page a link, so that a tap tells which line was meant.</summary>
    /// <param name="linkText">The start of the links' identifiers; the index of the line follows.</param>
    /// <param name="greenLine">The line to show in green; -1 for none.</param>
    public static string TextWithLinks(List<string> lines, string linkText, int greenLine = -1)
    {
        var text = new StringBuilder();
        for (var i = 0; i < lines.Count; i++)
        {
            var link = $"<link=\"{linkText}{i}\">{lines[i]}</link>";
            text.Append(i == greenLine ? Green(link) : link).Append('\n');
        }

        return text.ToString();
    }

    public static string Green(string text) => $"<color=green>{text}</color>";

    public void SetTitlePage(Sprite? sprite) => TitlePageImage.Sprite = sprite;

    /// <summary>Shows either the title page or the open spread.</summary>
    public void SetTitleEnabled(bool value)
    {
        TitlePageImage.SceneObject.Active = value;
        TextLeft.SceneObject.Active = !value;
        TextRight.SceneObject.Active = !value;
        _layout.SpreadImage.SceneObject.Active = !value;
        _layout.BottomSceneObject.Active = !value;
    }

    public void SetSpreadSprite(Sprite? sprite) => _layout.SpreadImage.Sprite = sprite;

    /// <param name="pageSide">0 for the left page, 1 for the right page.</param>
    /// <param name="greenLine">The line to show in green; -1 for none.</param>
    public void SetPageText(int pageSide, List<string> lines, int greenLine = -1)
    {
        var (text, linkText) = pageSide == 0 ? (TextLeft, "LeftLink") : (TextRight, "RightLink");
        text.Text = TextWithLinks(lines, linkText, greenLine);
    }

    public void SetPageOverviewText(int currentPage, int totalPage) => _layout.PageOverviewText.Text = $"{currentPage} / {totalPage}";

    public void SetTitleAudioButtonEnabled(bool enabled) => _layout.TitleAudioButton.SceneObject.Active = enabled;

    public void SetRightButtonEnabled(bool enabled) => _layout.RightButton.SceneObject.Active = enabled;

    public void SetLeftButtonEnabled(bool enabled) => _layout.LeftButton.SceneObject.Active = enabled;

    /// <summary>Shows or hides the buttons around the book, which overlap it in full screen, for a picture of its pages.</summary>
    public void SetOuterButtonsVisible(bool visible) => _layout.QuitButton.Transform.Parent!.SceneObject.Get<UiGroup>()!.Alpha = visible ? 1 : 0;

    public void SetPlayPauseIcon(bool isPlaying)
    {
        _layout.PauseIcon.Active = isPlaying;
        _layout.PlayIcon.Active = !isPlaying;
    }

    public void DisableOverviewFeature() => _layout.PageOverviewButton.SceneObject.Destroy();

    /// <summary>A routine that flattens the curled corner of a page.</summary>
    public IEnumerator FakeCurlUnfold(PageTurnDirection direction) => ScaleCorner(direction, Vector3.Zero);

    /// <summary>A routine that curls the corner of a page up again.</summary>
    public IEnumerator FakeCurlRefold(PageTurnDirection direction) => ScaleCorner(direction, Vector3.One);

    /// <summary>Flattens both corners at once.</summary>
    public void ResetFakeCurlScale()
    {
        CornerOf(PageTurnDirection.Left).LocalScale = Vector3.Zero;
        CornerOf(PageTurnDirection.Right).LocalScale = Vector3.Zero;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new Storybook2UILayout(SceneObject);

        // The owner of a curl that was passed in has instantiated it already.
        if (_pageCurl.IsLoaded)
        {
            _pageCurl.Instantiate();
            _pageCurl.SetEnabled(false);
        }

        _bottomContainerSize = _layout.BottomContainerRectTransform.SizeDelta;
        AutoPlayButton.Active = false;
        NewScheduleOncef(AutoPlayButtonDelaySeconds, () => AutoPlayButton.Active = true);
        SetTitleEnabled(true);
        PlacePageButtons();
        ForceFullscreenIfWidescreen();
        GameCanvas.OnEnforceAspectRatio += PlacePageButtons;
        Deleted += _ => GameCanvas.OnEnforceAspectRatio -= PlacePageButtons;
    }

    private Transform CornerOf(PageTurnDirection direction) =>
        (direction == PageTurnDirection.Left ? _layout.FakeCurlLeftRectTransform : _layout.FakeCurlRightRectTransform).Transform;

    private IEnumerator ScaleCorner(PageTurnDirection direction, Vector3 scale)
    {
        yield return Glidex.ScaleTo(CornerOf(direction).SceneObject, scale, FakeCurlTime, Glidex.EaseType.linear);
    }
}
