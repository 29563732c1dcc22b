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

/// <summary>The strip at the top of the classroom. It fills the screen for the welcome, and leaves it during a lesson.</summary>
public sealed class Banner : Physical
{
    private const float MoveSeconds = 0.3f;
    private const float FadeSeconds = 0.1f;
    private const float WelcomeLingers = 1;

    /// <summary>The length of the logo's animation "Exit", which outlasts the banner's move.</summary>
    private const float WelcomeExitSeconds = 0.45f;

    private readonly CultureSelector _cultureSelectorMaster;
    private readonly CultureDisplayButton _cultureDisplayButton;
    private BannerLayout _layout = null!;
    private Place _initial;
    private DisplayType _lastDisplay;
    private bool _blockingInput;
    private Timer? _welcomeExit;

    public Banner(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: false)
    {
        _cultureSelectorMaster = new CultureSelector(scope, LocalisationManager.ActiveLanguages);
        _cultureDisplayButton = new CultureDisplayButton(scope, isWhite: true);
    }

    public event Action? ProfileButtonClicked;

    public enum DisplayType
    {
        Hidden = 0,
        Banner = 1,
        FullScreen = 2,
    }

    public override object PrefabKey => Prefabs.Banner;

    /// <summary>While it lives, the banner stays as it is.</summary>
    public Transient? DisplayTypeLock { get; private set; }

    public Transient? BannerRunningCoro { get; private set; }

    /// <summary>What was asked for last; the banner may still be on its way there.</summary>
    public DisplayType CurrentDisplay { get; private set; }

    public bool IsIdle => IsNullOrDeleted(BannerRunningCoro);

    public bool IsClearToChange => IsIdle && IsNullOrDeleted(DisplayTypeLock);

    /// <summary>Whether the buttons ignore presses: when told so, and while a panel is open.</summary>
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
        _initial = Here();
    }

    /// <returns>What ends with the change; the lock, if one keeps the banner from changing.</returns>
    public Transient Display(DisplayType type, Transient? displayLock = null, bool isInstant = false)
    {
        if (type == CurrentDisplay)
            return DeletedTransient();
        if (DisplayTypeLock is { IsDeleted: false })
            return DisplayTypeLock;
        DisplayTypeLock = displayLock;
        displayLock?.Deleted += ended =>
        {
            BannerRunningCoro?.Delete();
            if (DisplayTypeLock == ended)
                DisplayTypeLock = null;
        };
        CurrentDisplay = type;
        SetUpButtons(type);
        // An older change that ended later would have the last word.
        BannerRunningCoro?.Delete();
        return BannerRunningCoro = NewCoroutine(() => Change(type, isInstant));
    }

    public void DeleteLock() => DisplayTypeLock?.Delete();

    public Transient WaitForDisplayType(DisplayType type) => SetDependant(new Sentry(() => CurrentDisplay == type));

    public void SelectCulture()
    {
        var selector = (CultureSelector)_cultureSelectorMaster.CloneInstantiate();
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
        _layout.ProfileButton.Interactable = _layout.MinimizeButton.Interactable = type == DisplayType.Banner;
        _layout.ProfileButton.SceneObject.Active = type != DisplayType.FullScreen;
        if (!_cultureDisplayButton.IsInstatiated)
            return;
        _cultureDisplayButton.Interactable = type == DisplayType.Banner;
        _cultureDisplayButton.SetActive(type != DisplayType.FullScreen);
    }

    private IEnumerator Change(DisplayType type, bool isInstant)
    {
        if (type == DisplayType.Banner && _lastDisplay == DisplayType.FullScreen)
            yield return WelcomeLingers;
        ShowWelcome(type == DisplayType.FullScreen);
        var from = Here();
        var to = PlaceOf(type);
        if (!isInstant)
            yield return AnimateFor(MoveSeconds, share => MoveTo(from, to, share * share * (3 - 2 * share)));
        MoveTo(from, to, 1);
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
            _layout.WelcomeAnimationSceneObject.Active = _layout.CoverRealElementsSceneObject.Active = true;
        }
        else
        {
            _welcomeExit = NewTimerf(WelcomeExitSeconds);
            _welcomeExit.Elapsed += () => _layout.WelcomeAnimationSceneObject.Active = false;
        }

        _layout.WelcomeLogoAnimator.SetTrigger(isShown ? WelcomeLogoAnimations.Parameters.Enter : WelcomeLogoAnimations.Parameters.Exit);
        _layout.CoverRealElementsImage.FadeAlpha(isShown ? 1 : 0, isShown ? 0 : FadeSeconds, unscaled: true);
    }

    private Place Here() => new(Rect.AnchoredPosition, Rect.SizeDelta, Dashboard.OffsetMax);

    private Place PlaceOf(DisplayType type) => type switch
    {
        DisplayType.FullScreen => _initial with { Size = _initial.Size with { Y = GameCanvas.CanvasResolution.Y } },
        DisplayType.Hidden => new Place(_initial.Position + _initial.Size with { X = 0 }, _initial.Size, _initial.DashboardOffset with { Y = 0 }),
        _ => _initial,
    };

    private void MoveTo(Place from, Place to, float share)
    {
        Rect.SizeDelta = Vector2.Lerp(from.Size, to.Size, share);
        Rect.AnchoredPosition = Vector2.Lerp(from.Position, to.Position, share);
        Dashboard.OffsetMax = Vector2.Lerp(from.DashboardOffset, to.DashboardOffset, share);
    }

    private readonly record struct Place(Vector2 Position, Vector2 Size, Vector2 DashboardOffset);
}
