using System;
using System.Collections;
using System.Numerics;
using Client.Animations.Screens.TeacherPlatform.Common.WelcomeLogo;
using Client.EntrySequence;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Banner;
using Client.Localisation;
using Client.Screens.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Build;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform;

/// <summary>The bar at the top of the classroom. It fills the screen during the welcome animation, and is hidden during a lesson.</summary>
public sealed class Banner : Physical
{
    private const float MoveSeconds = 0.3f;
    private const float FadeSeconds = 0.1f;
    private const float PauseAfterWelcomeSeconds = 1;

    /// <summary>The length of the logo's animation "Exit", which outlasts the banner's move.</summary>
    private const float WelcomeExitSeconds = 0.45f;

    private readonly CultureSelector _cultureSelectorMaster;
    private readonly CultureDisplayButton _cultureDisplayButton;
    private BannerLayout _layout = null!;
    private Placement _initial;
    private DisplayType _lastDisplay;
    private bool _blockingInput;
    private Timer? _movement;
    private Timer? _welcomeExit;

    public Banner(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: false)
    {
        _cultureSelectorMaster = new CultureSelector(scope, LocalisationManager.ActiveLanguages);
        _cultureDisplayButton = new CultureDisplayButton(scope, isWhite: true);
    }

    public event Action? ProfileButtonClicked;

    /// <summary>How much of the screen the banner covers.</summary>
    public enum DisplayType
    {
        Hidden = 0,
        Banner = 1,
        FullScreen = 2,
    }

    public override object PrefabKey => Prefabs.Banner;

    /// <summary>A transient that keeps the banner from changing until it ends.</summary>
    public Transient? DisplayTypeLock { get; private set; }

    public Transient? BannerRunningCoro { get; private set; }

    /// <summary>The display type that was requested last. The banner may still be moving there.</summary>
    public DisplayType CurrentDisplay { get; private set; }

    public bool IsIdle => IsNullOrDeleted(BannerRunningCoro);

    /// <summary>Not used at present.</summary>
    public bool IsClearToChange => IsIdle && IsNullOrDeleted(DisplayTypeLock);

    /// <summary>Whether the profile button ignores clicks. Always true while a sliding panel is open.</summary>
    public bool BlockingInput
    {
        get => _blockingInput || SlidingPanelManager.AnyPanelsVisible();
        set => _blockingInput = value;
    }

    private static UiRect Dashboard => TeacherPlatform.Instance!.Layout.TPRectTransform;

    private UiRect Rect => SceneObject.Get<UiRect>()!;

    public static void MinimiseApp() => WindowsHelper.MinimiseWindow();

    public void Initialize()
    {
        _layout = new BannerLayout(SceneObject);
        Branding.BrandingInitialized += ShowLogos;
        Deleted += _ => Branding.BrandingInitialized -= ShowLogos;
        _layout.MinimizeButton.SceneObject.Active = WrenfoldApp.BuildManifest.Platform is BuildPlatform.Windows or BuildPlatform.Windows64;
        _layout.MinimizeButton.Clicked += MinimiseApp;
        _layout.LanguageHolderSceneObject.Active = LocalisationManager.ShouldAllowLanguageChange;
        if (LocalisationManager.ShouldAllowLanguageChange)
        {
            _cultureDisplayButton.Instantiate();
            _cultureDisplayButton.SetParentAndReset(_layout.LanguageButtonHolderSceneObject);
            _cultureDisplayButton.Click += SelectCulture;
        }

        _layout.ProfileButton.OnClick += () =>
        {
            if (!BlockingInput)
                ProfileButtonClicked?.Invoke();
        };
        _initial = CurrentPlacement();
    }

    /// <summary>Changes the display type, unless a lock prevents it.</summary>
    /// <param name="displayLock">Prevents further changes until it ends. Its end also stops this change if it is still running.</param>
    /// <returns>
    /// A transient that ends when the change is complete, or the lock that prevents the change. It has already ended if this type was requested last.
    /// </returns>
    public Transient Display(DisplayType type, Transient? displayLock = null, bool isInstant = false)
    {
        if (type == CurrentDisplay)
            return DeletedTransient();
        if (DisplayTypeLock is { IsDeleted: false })
            return DisplayTypeLock;
        DisplayTypeLock = displayLock;
        displayLock?.Deleted += ended =>
        {
            StopChange();
            if (DisplayTypeLock == ended)
                DisplayTypeLock = null;
        };
        CurrentDisplay = type;
        SetUpButtons(type);
        // A change that is still running would overwrite the result of this one.
        StopChange();
        BannerRunningCoro = NewCoroutine(() => Change(type, isInstant));
        return BannerRunningCoro;
    }

    public void DeleteLock() => DisplayTypeLock?.Delete();

    /// <summary>Not used at present.</summary>
    public Transient WaitForDisplayType(DisplayType type) => SetDependant(new Sentry(() => CurrentDisplay == type));

    public void SelectCulture()
    {
        var selector = _cultureSelectorMaster.Clone();
        selector.SetParentAndReset(TeacherPlatform.Instance!.HighlightsContainer!.Transform);
        selector.TeacherCultureSelected += static culture =>
            LocalisationManager.SetTeachingCulture(culture, refresh: true, setByUser: true, setDevicePrefs: true);
        selector.CultureSelected += ConfirmLanguage;
    }

    protected override IEnumerator LoadInternal()
    {
        yield return NewBarrier(_cultureSelectorMaster.Load(), _cultureDisplayButton.Load());
        Initialize();
    }

    private static void ConfirmLanguage(Language language)
    {
        if (language == LocalisationManager.Language)
            return;
        TPConfirmationPopup.ShowConfirmation("", Strings.Options.ChangeLanguage.ConfirmBlurb, Strings.Options.ChangeLanguageText, null, isConfirmed =>
        {
            if (!isConfirmed)
                return;
            LocalisationManager.SetLanguage(language, setByUser: true);
            new RestartApplication().Perform(logout: false);
        });
    }

    private void ShowLogos()
    {
        _layout.WelcomeLogoImage.Sprite = Branding.VerticalBlackBg;
        _layout.LogoImage.Sprite = Branding.StandardBlackBg;
    }

    private void SetUpButtons(DisplayType type)
    {
        var isInteractable = type == DisplayType.Banner;
        var isVisible = type != DisplayType.FullScreen;
        _layout.ProfileButton.Interactable = isInteractable;
        _layout.MinimizeButton.Interactable = isInteractable;
        _layout.ProfileButton.SceneObject.Active = isVisible;
        if (!_cultureDisplayButton.IsInstatiated)
            return;
        _cultureDisplayButton.Interactable = isInteractable;
        _cultureDisplayButton.SetActive(isVisible);
    }

    private void StopChange()
    {
        BannerRunningCoro?.Delete();
        _movement?.Delete();
    }

    private IEnumerator Change(DisplayType type, bool isInstant)
    {
        if (type == DisplayType.Banner && _lastDisplay == DisplayType.FullScreen)
            yield return PauseAfterWelcomeSeconds;
        ShowWelcome(type == DisplayType.FullScreen);
        var from = CurrentPlacement();
        var to = PlacementFor(type);
        if (!isInstant)
        {
            _movement = AnimateFor(MoveSeconds, progress => Interpolate(from, to, Smoothing.EaseInOut(progress)));
            yield return _movement;
        }

        Interpolate(from, to, 1);
        _layout.CoverRealElementsSceneObject.Active = type == DisplayType.FullScreen;
        _lastDisplay = type;
    }

    private void ShowWelcome(bool isShown)
    {
        _welcomeExit?.Delete();
        _welcomeExit = null;
        if (isShown)
        {
            _layout.WelcomeLogoAnimator.Rebind();
            _layout.WelcomeAnimationSceneObject.Active = true;
            _layout.CoverRealElementsSceneObject.Active = true;
        }
        else
        {
            _welcomeExit = NewScheduleOncef(WelcomeExitSeconds, () => _layout.WelcomeAnimationSceneObject.Active = false);
        }

        _layout.WelcomeLogoAnimator.SetTrigger(isShown ? WelcomeLogoAnimations.Parameters.Enter : WelcomeLogoAnimations.Parameters.Exit);
        var alpha = isShown ? 1 : 0;
        var fadeSeconds = isShown ? 0 : FadeSeconds;
        _layout.CoverRealElementsImage.FadeAlpha(alpha, fadeSeconds, unscaled: true);
        // Fade the big logo together with the cover, which hides the banner's own logo. Otherwise both logos would be seen.
        _layout.WelcomeLogoImage.FadeAlpha(alpha, fadeSeconds, unscaled: true);
    }

    private Placement CurrentPlacement() => new(Rect.AnchoredPosition, Rect.SizeDelta, Dashboard.OffsetMax);

    private Placement PlacementFor(DisplayType type) => type switch
    {
        DisplayType.FullScreen => _initial with { Size = _initial.Size with { Y = GameCanvas.CanvasResolution.Y } },
        DisplayType.Hidden => new Placement(_initial.Position + _initial.Size with { X = 0 }, _initial.Size, _initial.DashboardOffset with { Y = 0 }),
        _ => _initial,
    };

    private void Interpolate(Placement from, Placement to, float progress)
    {
        Rect.SizeDelta = Vector2.Lerp(from.Size, to.Size, progress);
        Rect.AnchoredPosition = Vector2.Lerp(from.Position, to.Position, progress);
        Dashboard.OffsetMax = Vector2.Lerp(from.DashboardOffset, to.DashboardOffset, progress);
    }

    /// <summary>The banner's rectangle, and the top edge of the sections below it.</summary>
    private readonly record struct Placement(Vector2 Position, Vector2 Size, Vector2 DashboardOffset);
}
