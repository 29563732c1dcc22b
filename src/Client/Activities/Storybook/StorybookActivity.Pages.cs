using System.Collections;
using System.Numerics;
using Client.Enums;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;

namespace Client.Activities.Storybook;

// The page loop: prepares each page, plays it, and turns over when the child presses the button.
public sealed partial class StorybookActivity
{
    private const float TutorialScale = 0.9f;

    /// <summary>The distance by which a page moves out of sight for the frame in which it takes its first pose.</summary>
    private const float OutOfSight = 1000;

    private StoryBookPage? _currentPage;
    private StoryBookPage _nextPage = null!;
    private int _displayedPageIndex = StoryBookPage.TitlePage;
    private bool _pageClicked;

    /// <summary>Hides the book until the camera is above it, and then shows it open. Otherwise it would be seen moving behind the pages.</summary>
    private static void ShowBookAfter(Transient cameraMove, Physicals.Storybook storybook)
    {
        storybook.SetActive(false);
        cameraMove.Deleted += _ =>
        {
            if (!storybook.IsDeleted)
                storybook.ShowOpened();
        };
    }

    private static IEnumerator ResetPage(StoryBookPage page)
    {
        var place = page.Position;
        page.Position += new Vector3(0, OutOfSight, 0);
        page.SetToFirstFrame();
        yield return null;
        page.SetActive(false);
        page.Position = place;
    }

    private IEnumerator RunStorybook()
    {
        if (_masterPage.PageCount == 0)
            yield break;
        _storybookTutorial = _masterPageCurlTutorial.Clone();
        _storybookTutorial.SetCanvasAsParent();
        _storybookTutorial.LocalScale = new Vector3(TutorialScale);
        FitPageCurl();
        yield return CreateNextPage();

        while (true)
        {
            var page = SwapPages();
            if (page.IsOnTitlePage)
                yield return OpenStorybook(page);
            yield return PlayCurrentPageAnimation(page);

            // A left page's spread becomes the right page as soon as the next page is created.
            var isRightPage = page.RightPage;
            if (isRightPage)
                yield return WaitForUserInput(page);

            _displayedPageIndex++;
            // The count includes the title page's animation.
            if (_displayedPageIndex >= _masterPage.PageCount - 1)
                yield break;
            yield return CreateNextPage();
            if (isRightPage)
                yield return FlipPage(page);
            CleanupPage(page);
        }
    }

    /// <summary>Places the page curl over the pages, with the first spread as its picture.</summary>
    private void FitPageCurl()
    {
        var page = _masterPage.Spawn(0);
        PageCurl.SetRectTransform(page.Rect);
        PageCurl.SetAndApplyMaterialsToPages(Capture(page, "storybook"), doApplyToNextPages: false);
        page.SetActive(false);
        page.Delete();
    }

    private StoryBookPage SwapPages()
    {
        if (_currentPage != _nextPage)
            _currentPage?.SetActive(false);
        _nextPage.SetActive(true);
        // Hiding a spread resets its animator, which would show the title for a moment.
        if (_nextPage.LeftPage)
            _nextPage.SetToFirstFrame();
        _currentPage = _nextPage;
        return _currentPage;
    }

    private void CleanupPage(StoryBookPage page)
    {
        // A right page is on the same spread as the left page before it.
        if (page.SceneObject != _nextPage.SceneObject)
            page.ClearButtons();
        InteractiveButtonsParent.SceneObject.Active = true;
    }

    private IEnumerator CreateNextPage()
    {
        if (_currentPage != null)
            PageCurl.SetAndApplyMaterialsToPages(Capture(_currentPage, "storybook_currpages"), doApplyToNextPages: false);

        var page = _masterPage.Spawn(_displayedPageIndex);
        _nextPage = page;
        if (page.IsOnTitlePage || page.LeftPage)
        {
            var place = page.Position;
            page.Position += new Vector3(0, OutOfSight, 0);
            yield return null;
            page.Position = place;

            var showsButtons = _buttonsPhysical!.IsActive;
            _buttonsPhysical.SetActive(false);
            PageCurl.SetAndApplyMaterialsToPages(Capture(page, "storybook_nextpages"), doApplyToNextPages: true);
            _buttonsPhysical.SetActive(showsButtons);
            page.SetActive(false);
        }

        page.Transform.MoveToLast();
        _buttonsPhysical!.Transform.MoveToLast();
    }

    private IEnumerator OpenStorybook(StoryBookPage titlePage)
    {
        var storybook = _storybook!;
        var cameraMove = ActivityCamera!.SetCamera(
            _platformBeat.GetStorybookCamera(storybook.Transform, CamPosOffsetFromBook, CamRotOffsetFromBook),
            LerpMode.Smooth,
            positionEasing: Easings.Functions.Linear,
            rotationEasing: Easings.Functions.QuadraticEaseIn);
        storybook.SetTitlePageEnabled(true);
        storybook.SetMaterial(PageCurl.GetPageMaterial(BookPageCurl.PageType.RightNext));
        storybook.SetPages(PageCurl.GetPageMaterial(BookPageCurl.PageType.LeftNext), null);
        titlePage.SetActive(false);
        if (_platformBeat.ShouldDoOpenBookAnimation)
            yield return storybook.OpenBook(OpenBookTime);
        else
            ShowBookAfter(cameraMove, storybook);

        TitlePageIsTurning = false;
        titlePage.SetActive(true);
        storybook.SetTitlePageEnabled(false);
        _platformBeat.SetCullingMask();
        storybook.SetMaterial(null);
        storybook.SetPages(null, null);
    }

    private IEnumerator PlayCurrentPageAnimation(StoryBookPage page)
    {
        var playing = page.Play(_storybookTutorial!);
        while (!playing.IsDeleted)
        {
            if (SkipPage)
            {
                playing.Delete();

                // After a left page the request stays set, so that the right page is skipped too.
                if (page.RightPage)
                    SkipPage = false;
            }

            yield return null;
        }
    }

    private IEnumerator WaitForUserInput(StoryBookPage page)
    {
        var tutorial = _storybookTutorial!;
        tutorial.Position = page.Position;
        tutorial.Transform.MoveToLast();
        tutorial.StartTimer(StorybookTutorial.TutorialAnim.PageTurn);
        _pageClicked = false;
        _buttons.RightButton.Interactable = true;
        while (!_pageClicked)
            yield return null;
        _buttons.RightButton.Interactable = false;
        tutorial.StopTimer();
    }

    private IEnumerator FlipPage(StoryBookPage page)
    {
        PageCurl.Transform.MoveToLast();
        _buttonsPhysical!.Transform.MoveToLast();

        // The answers are in the picture of the page that turns.
        InteractiveButtonsParent.SceneObject.Active = false;
        NewCoroutine(() => ResetPage(page));
        PageCurl.SetEnabled(true, false);
        _pageTurnSound.Play(force: true);
        _storybookTutorial!.HandlePageTurn();
        yield return PageCurl.TurnPage(BookPageCurl.PageTurnDirection.Right);

        NewCoroutine(HidePageCurl);
        page.Transform.MoveToLast();
        _buttonsPhysical!.Transform.MoveToLast();
        _storybookTutorial.OnPageTurned(turned: true);
        page.ResetPageState();
    }

    /// <summary>Hides the page curl a frame later, when the next page is there.</summary>
    private IEnumerator HidePageCurl()
    {
        yield return null;
        PageCurl.SetEnabled(false, false);
    }
}
