using System.Collections;
using Client.Activities.Storybook.Physicals;
using Client.Areas.Generated;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Layouts.Activities.Storybook.Misc.Buttons;
using Client.Physicals;
using Client.UIs;
using GameEngine;
using Tech.FMOD;
using Misc = Client.Assets.Activities.Storybook.Misc;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook;

/// <summary>Reads the picture book of a topic aloud. Some pages ask a question, and the child turns each leaf.</summary>
public sealed class StorybookActivity(ActivityData? data, ActivitySequence sequence)
    : ActivityMainLoop<StoryBookAssetLoader, TopicStorybookActivityData>(data, sequence)
{
    private StoryBookPage _masterPage = null!;
    private StoryBookPage _currentPage = null!;
    private StorybookHud _storybookHud = null!;
    private StorybookTutorial _storybookTutorial = null!;
    private PhysicalGeneric _buttonsPhysical = null!;
    private ButtonsLayout _buttons = null!;
    private FMODEvent _pageTurnSound = null!;
    private int _displayedPageIndex = StoryBookPage.TitlePage;
    private bool _pageClicked;

    public BookPageCurl PageCurl { get; private set; } = null!;

    public override bool DisplayGMSequenceOnExit => false;

    public override object? BackgroundMusicFMODKey => WorldAreaData.Global.SceneAudio_StorybookBgm.FMODEventKey;

    internal StoryBookPage CurrentPage => _currentPage;

    /// <summary>The button that turns to the next spread.</summary>
    internal UiButton TurnButton => _buttons.RightButton;

    /// <summary>Whether the tutorial hand asks the child to turn the page.</summary>
    internal bool IsPointingAtTurnButton => _storybookTutorial.SceneObject.Active;

    /// <summary>The debug menu's request to skip the reading of the open spread. It has no effect outside development builds.</summary>
    private static bool SkipPage
    {
        get => WrenfoldApp.BuildManifest.DevBuild && DebugMenuController.SkipStorybookAnims;
        set
        {
            if (WrenfoldApp.BuildManifest.DevBuild)
                DebugMenuController.SkipStorybookAnims = value;
        }
    }

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    protected override void CreatePhysicals()
    {
        _masterPage = new StoryBookPage(this, ActivityData.BookID ?? "");
        _storybookHud = new StorybookHud(this);
        _storybookTutorial = new StorybookTutorial(this);
        _buttonsPhysical = new PhysicalGeneric(this, Misc.Buttons);
        PageCurl = new BookPageCurl(this, canvasMainContainer: true);
        _pageTurnSound = new FMODEvent(Sounds.single_page_flip, this);
    }

    protected override void PostLoad()
    {
        _storybookHud.Instantiate();
        _currentPage = _masterPage.Spawn(_displayedPageIndex);
        PageCurl.Instantiate();
        PageCurl.SetEnabled(false);
        _buttonsPhysical.Instantiate();
        _buttonsPhysical.SetCanvasAsParent();
        _buttons = new ButtonsLayout(_buttonsPhysical.SceneObject);
        _buttons.RightButton.Interactable = false;
        _buttons.RightButton.Clicked += () => _pageClicked = true;
        _storybookTutorial.Instantiate();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        while (true)
        {
            yield return PlayCurrentPageAnimation();
            var endsSpread = _currentPage.RightPage;
            if (endsSpread)
                yield return WaitForUserInput();

            // One of the clips is that of the title.
            if (++_displayedPageIndex >= _masterPage.PageCount - 1)
                break;
            if (endsSpread)
                yield return FlipPage();
            else
                _currentPage.Initialize(_displayedPageIndex);
        }

        Completed = true;
    }

    private IEnumerator PlayCurrentPageAnimation()
    {
        var playback = _currentPage.Play(_buttons.InteractiveButtonsRectTransform);
        while (!playback.IsDeleted && !SkipPage)
            yield return null;
        if (playback.IsDeleted)
            yield break;
        playback.Delete();

        // After a left page the request stays set, so that the right page is skipped too.
        if (_currentPage.RightPage)
            SkipPage = false;
    }

    private IEnumerator WaitForUserInput()
    {
        _pageClicked = false;
        _buttons.RightButton.Interactable = true;
        _storybookTutorial.StartTimer();
        while (!_pageClicked)
            yield return null;
        _buttons.RightButton.Interactable = false;
        _storybookTutorial.StopTimer();
    }

    private IEnumerator FlipPage()
    {
        var old = _currentPage;
        old.ClearButtons();
        PageCurl.SetRectTransform(old.Rect);
        Capture(old, next: false);
        old.Delete();

        // The new spread needs a frame to take its first pose, and has it below the picture of the old one.
        _currentPage = _masterPage.Spawn(_displayedPageIndex);
        PageCurl.SetEnabled(true);
        yield return null;
        Capture(_currentPage, next: true);
        _pageTurnSound.Play(force: true);
        yield return PageCurl.TurnPage(BookPageCurl.PageTurnDirection.Right);
        PageCurl.SetEnabled(false);
        _buttonsPhysical.Transform.MoveToLast();
    }

    private void Capture(StoryBookPage page, bool next) =>
        PageCurl.SetAndApplyMaterialsToPages(PageCurl.CapturePageToRenderTexture(page.Rect, "storybook"), next);
}
