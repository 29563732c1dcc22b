using System.Collections;
using System.Numerics;
using Client.Activities.Storybook.Physicals;
using Client.Areas.Generated;
using Client.Assets;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Layouts.Activities.Storybook.Misc.Buttons;
using Client.Physicals;
using Client.Screens.Common;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Misc = Client.Assets.Activities.Storybook.Misc;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook;

/// <summary>Reads the picture book of a topic aloud. Some pages ask a question, and the child turns the pages.</summary>
/// <remarks>A 3D book lies in front of the world's camera, and its pages are drawn exactly over it on the canvas.</remarks>
public sealed partial class StorybookActivity : ActivityMainLoop<StoryBookAssetLoader, TopicStorybookActivityData>
{
    /// <summary>The reading camera's height above the book, in metres.</summary>
    public const float CamPosOffsetFromBook = 2.2376416f;

    /// <summary>The time in which the book opens, in seconds.</summary>
    public const float OpenBookTime = 2;

    /// <summary>The time in which the book closes, in seconds.</summary>
    public const float CloseBookTime = 1.5f;

    /// <summary>Not used at present.</summary>
    public const bool EnableLeftPageTurnDefault = false;

    private readonly StorybookPlatformBeat _platformBeat;
    private Physicals.Storybook? _storybook;
    private StoryBookPage _masterPage = null!;
    private StorybookTutorial _masterPageCurlTutorial = null!;
    private StorybookTutorial? _storybookTutorial;
    private StorybookHud _masterStorybookHud = null!;
    private StorybookHud _storybookHud = null!;
    private PhysicalGeneric _masterButtons = null!;
    private PhysicalGeneric? _buttonsPhysical;
    private ButtonsLayout _buttons = null!;
    private FMODEvent _pageTurnSound = null!;
    private bool _isCanvasInPerspective;

    /// <param name="data">The book.</param>
    /// <param name="sequence">The sequence that runs the activity.</param>
    /// <param name="bookObject">The book in the world from which the activity was started, if any.</param>
    public StorybookActivity(TopicStorybookActivityData? data, ActivitySequence sequence, SceneObject? bookObject) : base(data, sequence)
    {
        _platformBeat = bookObject != null ? new StorybookGameworldBeat(this, bookObject) : new StorybookClassroomBeat(this);
        SetCanvasPerspective(true);
        Deleted += _ => SetCanvasPerspective(false);
    }

    /// <summary>The rotation, relative to the book, of a camera that looks down on it from the reader's side.</summary>
    public static Quaternion CamRotOffsetFromBook { get; } = new(7.218578e-9f, 0.7071067f, -0.7071069f, 8.3619156e-8f);

    /// <summary>Not used at present.</summary>
    public static bool EnableLeftPageTurn => EnableLeftPageTurnDefault;

    /// <summary>The debug menu's request to skip the reading of the open spread. It has no effect outside development builds.</summary>
    public static bool SkipPage
    {
        get => WrenfoldApp.BuildManifest.DevBuild && DebugMenuController.SkipStorybookAnims;
        set
        {
            if (WrenfoldApp.BuildManifest.DevBuild)
                DebugMenuController.SkipStorybookAnims = value;
        }
    }

    /// <summary>The parent of the buttons that answer a page's question.</summary>
    public UiRect InteractiveButtonsParent { get; private set; } = null!;

    public BookPageCurl PageCurl { get; private set; } = null!;

    /// <summary>Whether the activity is running and the book has not yet opened at its title page.</summary>
    public bool TitlePageIsTurning { get; private set; }

    public bool IsTurning => PageCurl.IsTurning || TitlePageIsTurning;

    public override bool DisplayGMSequenceOnExit => false;

    public override object? BackgroundMusicFMODKey => WorldAreaData.Global.SceneAudio_StorybookBgm.FMODEventKey;

    internal StoryBookPage? CurrentPage => _currentPage;

    /// <summary>The button that turns to the next spread.</summary>
    internal UiButton TurnButton => _buttons.RightButton;

    public override RuntimeObjectCamera GetStartCameraData() => ActivityCamera!.GetAsRuntimeCamera();

    public override LerpMode GetStartLerpMode() => LerpMode.Snap;

    public override LerpMode GetEndLerpMode() => LerpMode.Smooth;

    /// <param name="turnRight">A turn to the left does nothing.</param>
    public void OnPageClick(bool turnRight)
    {
        if (turnRight)
            _pageClicked = true;
    }

    /// <summary>Not used at present.</summary>
    public void SetTutorialActive(bool active) => _storybookTutorial?.SetActive(active);

    public override IEnumerator Cleanup()
    {
        SetCanvasPerspective(false);
        _storybookTutorial?.StopTimer();
        _buttonsPhysical?.SetActive(false);
        if (_currentPage != null)
            PutLastPagesIntoBook(_currentPage);
        _currentPage = null;

        var cameraMove = _platformBeat.CameraCleanup();
        _platformBeat.RestoreCullingMask();
        if (_storybook is { IsInstatiated: true })
        {
            yield return _storybook.CloseBook(CloseBookTime, ActivitySequence);
            _storybook.CleanUp();
        }

        _platformBeat.PreBaseCleanup();
        yield return base.Cleanup();
        yield return _platformBeat.PostBaseCleanup();
        CommonUI.Instance?.SetInGameMenuButtonInteractable(true);
        yield return cameraMove;
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _masterPage = new StoryBookPage(this, ActivityData.BookID ?? "");
        _masterPageCurlTutorial = new StorybookTutorial(this);
        _masterStorybookHud = new StorybookHud(this, _platformBeat.ShouldShowBackground);
        _masterButtons = new PhysicalGeneric(this, Misc.Buttons);
        PageCurl = new BookPageCurl(this, canvasMainContainer: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return _platformBeat.PreLoadAllContent();
        var storybook = _platformBeat.CreateStorybookPhysical();
        yield return storybook;
        _storybook = storybook.Value;
        _pageTurnSound = new FMODEvent(Sounds.single_page_flip, this);
        yield return _pageTurnSound.Loading;
        yield return base.LoadAllContent();
        yield return _platformBeat.PostLoadAllContent();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _buttonsPhysical = _masterButtons.Clone();
        _buttonsPhysical.SetCanvasAsParent();
        _buttons = new ButtonsLayout(_buttonsPhysical.SceneObject);
        _buttons.LeftButton.Clicked += () => OnPageClick(turnRight: false);
        _buttons.RightButton.Clicked += () => OnPageClick(turnRight: true);
        _buttons.RightButton.Interactable = false;
        InteractiveButtonsParent = _buttons.InteractiveButtonsRectTransform;
        _masterPage.SetInteractiveButtonsParent(InteractiveButtonsParent.SceneObject);

        _storybookHud = _masterStorybookHud.Clone();
        _storybookHud.SetBackgroundActive(true);
        PageCurl.Instantiate();
        PageCurl.SetEnabled(false, false);
    }

    protected override IEnumerator RunActivityInternal()
    {
        TitlePageIsTurning = true;
        yield return _platformBeat.TransitionToZoomedStorybookCamera();
        yield return base.RunActivityInternal();
        yield return RunStorybook();
        Completed = true;
    }

    /// <summary>Switches the projection of the canvas. Positions on the pages are measured in world units of the perspective canvas.</summary>
    private void SetCanvasPerspective(bool isPerspective)
    {
        if (_isCanvasInPerspective == isPerspective || !GameCanvas.CanvasCamera.Exists())
            return;
        _isCanvasInPerspective = isPerspective;
        GameCanvas.CanvasCamera.Orthographic = !isPerspective;
        UiCanvas.UpdateNow();
    }

    /// <summary>Puts pictures of the open pages into the 3D book, which then closes with them.</summary>
    private void PutLastPagesIntoBook(StoryBookPage page)
    {
        page.ClearButtons();
        if (_storybook is { IsInstatiated: true })
        {
            var pages = PageCurl.IsTurning ? PagesThatTurn() : Capture(page, "storybook_lastpages");
            _storybook.SetActive(true);
            _storybook.SetMaterial(pages.A);
            _storybook.SetPages(pages.A, pages.B);
        }

        // If the book is quit during a turn, nothing else hides the half-turned page.
        PageCurl.SetEnabled(false);
        page.SetActive(false);
    }

    /// <summary>Returns the pictures of the pages that are being turned. The pages themselves are hidden during the turn.</summary>
    private Pair<Material, Material> PagesThatTurn() =>
        new(PageCurl.GetPageMaterial(BookPageCurl.PageType.Left)!, PageCurl.GetPageMaterial(BookPageCurl.PageType.Right)!);

    private Pair<Material, Material> Capture(StoryBookPage page, string name) =>
        PageCurl.CapturePageToRenderTexture(page.Rect, name, ShaderManager.Get(Shaders.SpriteShaderCorrectAlpha));
}
