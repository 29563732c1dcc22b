/*
 * Loads the classroom scene, opens its first page behind a full-screen welcome, and removes its
 * global hooks when it is deleted. The constructor publishes Instance at once, but Layout,
 * SlidingPanelManager and Navigation stay null until LoadAllContent has set them, in that order.
 * PostLoad then fills in the scene and starts OpenFirstPage, which waits for the sections, shows
 * the welcome and navigates to the courses. The platform's camera is disabled and draws through
 * Render, which moves from before to after the game's canvas once the loading screen is gone.
 * Close leaves the scene's unloading in a static field, for which the next instance waits.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Layouts.TeacherPlatform.TeacherPlatform;
using Client.Localisation;
using Client.Screens.LoadingIcons;
using Client.Screens.LoadingScreen;
using Client.TeacherPlatform.CourseData;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Tech.Flow;
using Popups = Client.Assets.Screens.Popups;

namespace Client.TeacherPlatform;

/// <summary>The classroom on the big screen: its scene with the banner, the sections, the panels and the popups.</summary>
/// <remarks>Its own camera renders after the game's canvas, so that a running activity is visible wherever the platform draws nothing.</remarks>
public sealed partial class TeacherPlatform : Scope
{
    public const string SceneName = "TeacherPlatform";

    private const float WelcomeSeconds = 2;

    /// <summary>
    /// Static, because it outlives the instance that set it: Close starts the unloading, and
    /// LoadAllContent of the next instance waits for it.
    /// </summary>
    private static SceneOperation? _unloadingOldTeacherPlatformScene;

    /// <summary>The loading icon with a text, for content that takes long to load. At present all pages use the spinner.</summary>
    private readonly LoadingIconDashboard _purpleLoadingIcon = new();
    /// <summary>
    /// Both templates start loading in LoadAllContent, whose barrier waits for them, so that
    /// PostLoad can copy them without waiting.
    /// </summary>
    private Future<ObjectTemplate> _loadingIconTemplate = null!;
    private Future<ObjectTemplate> _spinnerTemplate = null!;
    /// <summary>
    /// Kept so that Close can tell a loaded scene, which it unloads, from a load that is still
    /// running, which it abandons.
    /// </summary>
    private SceneOperation? _sceneLoad;
    /// <summary>
    /// Empty until OpenFirstPage has waited for the sections, so a request built from it earlier
    /// offers no courses.
    /// </summary>
    private List<CurriculumCourse> _courses = [];
    private ProfilePanel? _profilePanel;
    /// <summary>
    /// Set by OpenSupportPage and cleared by AppChangedFocus when the window has focus again.
    /// </summary>
    private bool _shouldRestoreFullScreen;

    public TeacherPlatform() : base(keepScreenActive: false)
    {
        AssetBundleManager.LogMessage("Create TeacherPlatform instance");
        Instance = this;
        EngineMessagesProxy.Instance.ApplicationFocusChanged += AppChangedFocus;
        LoadingBlocker = NewTransient("Teacher Platform Loading Blocker");
        Deleted += Close;
    }

    /// <summary>The open classroom, or null.</summary>
    public static TeacherPlatform? Instance { get; private set; }

    public static bool IsRunning => Instance != null;

    /// <summary>
    /// Instance is set before the scene is loaded, so Navigation can still be null here although
    /// its type does not say so.
    /// </summary>
    public static bool IsRunningLessonPlay => Instance?.Navigation?.PlayLessons.IsShowing == true;

    public static bool AllowOverviewForThisAccount => CurriculumBranding.HasLessonOverview;

    /// <summary>The address of the support page; null if the deployment has none.</summary>
    public static string? SupportUrl => TeacherPages.Support;

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Ends when the first lesson begins. Not used at present, because nothing waits for it.</summary>
    public Transient LoadingBlocker { get; }

    public LoadingIconSimpleSpinner SpinnerLoadingIcon { get; } = new();

    public TeacherPlatformSection? ActiveSection { get; set; }

    public bool AlwaysAllowOverviewForSelectedCourse { get; set; }

    /// <summary>Whether the teacher may read lesson plans.</summary>
    public bool AllowOverview => AlwaysAllowOverviewForSelectedCourse || AllowOverviewForThisAccount;

    public CurriculumChoice CurriculumChoice { get; private set; }

    public LessonScheduler LessonScheduler { get; } = new();

    public SlidingPanelManager SlidingPanelManager { get; private set; } = null!;

    public TeacherPlatformLayout Layout { get; private set; } = null!;

    public TeacherPlatformNavigation Navigation { get; private set; } = null!;

    public UiCanvas Canvas => Layout.Canvas;

    /// <summary>Not used at present.</summary>
    public float CanvasScale => Canvas.ScaleFactor;

    /// <summary>
    /// Each read builds a new request with the list that _courses holds at that moment. Read it
    /// when navigating instead of keeping an early copy, because OpenFirstPage replaces the list.
    /// </summary>
    public NavigationPackage CurriculumNavigationPackage => new()
    {
        Section = Section.LevelSelect,
        LevelsSectionDisplayMode = LevelsSectionDisplayMode.CourseSelection,
        Courses = _courses,
        OverrideBreadCrumbsName = Strings.Curriculum.Courses,
        AnalyticsName = "Courses",
    };

    /// <summary>The page on which the platform opens, and to which it returns.</summary>
    public NavigationPackage DefaultNavigationPackage => CurriculumNavigationPackage;

    /// <summary>Sets the teacher's curriculum preference, unless the current one is forced.</summary>
    public void SetCurriculumChoice(CurriculumChoice choice)
    {
        // Once the current choice carries the Forced flag, later calls change nothing, including
        // the one in the constructor of TeacherPlatformNavigation that asks for Blended.
        if (!CurriculumChoice.HasFlag(CurriculumChoice.Forced))
            CurriculumChoice = choice;
    }

    public void OpenDefaultSection(bool shouldClearBreadCrumbs) => Navigation.NavigateTo(DefaultNavigationPackage, shouldClearBreadCrumbs);

    /// <summary>Hides the sections and the side bar, so that an activity can be seen, or shows them again.</summary>
    public void DisplayGameCamera(bool display)
    {
        Layout.MainPanel.Active = !display;
        Layout.SideBar.Active = !display && CurriculumBranding.HasSidebar;
        if (CurriculumBranding.HasSidebar)
            return;
        // Without a side bar, the main panel's left offset becomes 0 so that the panel takes up
        // that space. The vertical offset is kept, and repeating this changes nothing.
        var panel = Layout.MainPanel.Get<UiRect>()!;
        panel.OffsetMin = panel.OffsetMin with { X = 0 };
    }

    /// <summary>Opens the support page, and leaves full-screen mode until the teacher returns from the browser.</summary>
    public void OpenSupportPage()
    {
        // Read before the next line changes the mode. The |= keeps an earlier true: on a second
        // click before the focus returns, the window is no longer full-screen, and a plain
        // assignment would forget to restore it.
        _shouldRestoreFullScreen |= Window.FullScreen;
        Window.FullScreen = false;
        TeacherPages.Open(SupportUrl);
    }

    public void ProfileButtonClicked()
    {
        // The panel is created on the first click and kept for later ones. A click while it is
        // visible does nothing.
        _profilePanel ??= SlidingPanelManager.Create<ProfilePanel>(this, PanelSide.Top, autoShow: false);
        if (!_profilePanel.IsVisible)
            _profilePanel.Show(PanelSide.Top);
    }

    public void EnforceAspectRatio()
    {
        var scaler = Canvas.Get<UiScaler>()!;
        scaler.ScaleMode = UiScaleMode.ConstantPixels;
        // The factor is the width of the viewport on the screen divided by the canvas's design
        // width. With a screen width of 1600, a viewport width of 0.75 and a canvas resolution of
        // 1200, it is 1600 * 0.75 / 1200 = 1.
        scaler.ScaleFactor = GameCanvas.ScreenWidth * GameCanvas.FullViewPort.Width / GameCanvas.CanvasResolution.X;
    }

    /// <summary>
    /// Runs as a handler of FinalCamera's PreRender or PostRender, because the disabled camera does
    /// not draw by itself. The check covers a frame in which the camera is already gone but the
    /// handler is still attached.
    /// </summary>
    public void Render()
    {
        if (Layout.Camera.Exists())
            Layout.Camera.Draw();
    }

    /// <summary>
    /// Nothing to create here, because the objects come with the scene that LoadAllContent loads.
    /// </summary>
    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        AssetBundleManager.LogMessage("TeacherPlatform - Begin LoadAllContent");
        yield return Placeholder.Initialize(this);
        // The old scene has the same name, and BindScene looks its scene up by name, so the old
        // one must be gone before the new one loads.
        while (_unloadingOldTeacherPlatformScene is { IsDone: false })
            yield return null;
        _sceneLoad = Scenes.LoadAsync(SceneName);
        while (!_sceneLoad.IsDone)
            yield return null;

        // Must come before the panels and the navigation are built, since both take their objects
        // from Layout.
        BindScene();
        _loadingIconTemplate = Asset.LoadAsync<ObjectTemplate>(Popups.LoadingIconDashboard, this);
        _spinnerTemplate = Asset.LoadAsync<ObjectTemplate>(Popups.LoadingSpinner, this);
        SlidingPanelManager = SetDependant(new SlidingPanelManager(
            Layout.LeftOfScreenRect, Layout.RightOfScreenRect, Layout.TopOfScreenRect, Layout.BottomOfScreenRect, Layout.TPInputBlockerButton));
        // All of these load side by side, and the barrier ends when the last one has finished.
        yield return NewBarrier(
            Notification.Initialize(this), TPConfirmationPopup.Initialize(this), AccountManagementPopup.Initialize(this),
            _loadingIconTemplate, _spinnerTemplate, SlidingPanelManager.Loading);

        // Its Loading covers the banner alone. The sections go on loading, and OpenFirstPage waits
        // for them.
        Navigation = new TeacherPlatformNavigation(this);
        yield return Navigation.Loading;
        AssetBundleManager.LogMessage("TeacherPlatform - End LoadAllContent");
    }

    protected override void PostLoad()
    {
        AssetBundleManager.LogMessage("TeacherPlatform - Begin PostLoad");
        Layout.SideBarTabGroup.DisableAllControls();
        // Nothing is highlighted yet, so this just switches the dark overlay off.
        HighlightObject(null);
        ClassIcon = Layout.ClassIcon.Sprite;
        Layout.TeacherName.Text = RichText.Escape(Pellora.ClassroomService!.Account?.Name ?? "");
        Branding.BrandingInitialized += ShowBranding;
        DisplayGameCamera(false);
        _purpleLoadingIcon.Initialize(Copy(_loadingIconTemplate, "Teacher Platform Purple"), isParentDashboard: false, isTeacherPlatform: true);
        Deleted += _ => _purpleLoadingIcon.Delete();
        SpinnerLoadingIcon.Initialise(Copy(_spinnerTemplate, "Teacher Platform"), isTeacherPlatform: true, HighlightOverlay);
        // Runs as a coroutine, so PostLoad returns while the sections may still be loading.
        NewCoroutine(OpenFirstPage);
        AssetBundleManager.LogMessage("TeacherPlatform - End PostLoad");
    }

    /// <summary>
    /// The template's future must have completed before it is passed here. A copy named
    /// "Spinner(Clone)" becomes "Spinner(Teacher Platform)"; a name without "Clone" stays as it is.
    /// </summary>
    private static SceneObject Copy(ObjectTemplate template, string name)
    {
        var copy = template.Instantiate();
        copy.Name = copy.Name.Replace("Clone", name);
        return copy;
    }

    private void ShowBranding()
    {
        Layout.CurriculumImage.Sprite = Branding.IconWhiteBg;
        // The label reads rich text, so the brand name is escaped to keep characters such as <
        // from being taken for tags.
        Layout.CurriculumSideBarText.Text = $"{RichText.Escape(Branding.BrandName)}\n{Strings.Curriculum.CurriculumText}";
    }

    private void BindScene()
    {
        Layout = new TeacherPlatformLayout(Scenes.Find(SceneName)!);
        // Switched off so that the camera draws just when Render asks for it, which decides
        // whether the platform lies below or above the game's canvas.
        Layout.Camera.Enabled = false;
        Layout.Camera.Viewport = GameCanvas.FullViewPort;
        EnforceAspectRatio();
        GameCanvas.OnEnforceAspectRatio += EnforceAspectRatio;
    }

    private IEnumerator OpenFirstPage()
    {
        var sections = NewBarrier([.. TeacherPlatformSection.AllSections.Select(static section => section.Loading)]);
        sections.Name = "loading teacher platform sections";
        yield return sections;
        Welcome();
        // Must precede OpenDefaultSection, whose request takes the list as it is at that moment.
        _courses = [.. UserCourseData.GetAllUserCourses()];
        OpenDefaultSection(true);
        ChooseFirstClass();
        NewCoroutine(EndWelcomeWhenFirstPageIsVisible);
    }

    private void Welcome()
    {
        Navigation.Banner.Display(Banner.DisplayType.FullScreen, NewTransient(), isInstant: true);
        GameCanvas.PlatformCamera = Layout.Camera;
        FinalCamera.Instance!.PreRender += Render;
        var welcome = NewTimerf(WelcomeSeconds);
        // The timer ends by running out, by a click or with the platform, and each way leads here.
        // EndWelcome itself checks whether there is still something to do.
        welcome.Deleted += _ => EndWelcome();
        // Without a loading screen this is skipped: no click can shorten the welcome, and
        // EndWelcomeWhenFirstPageIsVisible moves the drawing above the canvas.
        ScreenManager.GetScreen<LoadingScreen>()?.Deleted += _ =>
        {
            DrawAboveCanvas();
            // Only now, because an earlier click was meant for the loading screen.
            welcome.Tick += () =>
            {
                if (Pointer.WentDown(0))
                    welcome.Delete();
            };
        };
    }

    /// <summary>Renders the platform above the game's canvas from now on. Until then it is rendered below, so that the loading screen covers it.</summary>
    private void DrawAboveCanvas()
    {
        // The loading screen may outlast the platform. Close has then removed the handlers, and
        // adding one again would keep a closed platform attached.
        if (IsDeleted)
            return;
        FinalCamera.Instance!.PreRender -= Render;
        // This method runs both when the loading screen ends and when the first page is visible.
        // Removing the handler before adding it keeps the platform from being drawn twice per
        // frame.
        FinalCamera.Instance.PostRender -= Render;
        FinalCamera.Instance.PostRender += Render;
    }

    private IEnumerator EndWelcomeWhenFirstPageIsVisible()
    {
        // The request is null until a navigation has succeeded, so a first page that fails to open
        // leaves the end of the welcome to the timer.
        while (Navigation.CurrentNavigationPackage == null || ScreenManager.Owns<LoadingScreen>())
            yield return null;
        DrawAboveCanvas();
        EndWelcome();
    }

    private void EndWelcome()
    {
        // The first caller wins. If the page is visible after 0.8 seconds, the banner shrinks
        // then, and the timer's call at 2 seconds finds another display and returns.
        if (IsDeleted || Navigation.Banner.CurrentDisplay != Banner.DisplayType.FullScreen)
            return;
        Navigation.Banner.DeleteLock();
        Navigation.Banner.Display(Banner.DisplayType.Banner);
    }

    private void AppChangedFocus(bool hasFocus)
    {
        if (!hasFocus || !_shouldRestoreFullScreen)
            return;
        _shouldRestoreFullScreen = false;
        Window.FullScreen = true;
    }

    /// <summary>
    /// Subscribed in the constructor, so it also runs if the platform ends before its scene has
    /// loaded. Removing a handler that was never added does no harm, but the camera and the scene
    /// load need their null checks.
    /// </summary>
    private void Close(Transient platform)
    {
        Instance = null;
        EngineMessagesProxy.Instance.ApplicationFocusChanged -= AppChangedFocus;
        Branding.BrandingInitialized -= ShowBranding;
        GameCanvas.OnEnforceAspectRatio -= EnforceAspectRatio;
        GameCanvas.PlatformCamera = null;
        if (FinalCamera.Instance is { } camera)
        {
            // Render is attached to one of these events, depending on whether DrawAboveCanvas has
            // run, so both are cleared.
            camera.PreRender -= Render;
            camera.PostRender -= Render;
        }

        if (_sceneLoad?.Scene is { IsLoaded: true } scene)
            _unloadingOldTeacherPlatformScene = Scenes.UnloadAsync(scene);
        else
            _sceneLoad?.Abandon();
    }
}
