using System.Collections;
using Client.Account;
using Client.Layouts.Screens.ParentDashboard.WelcomeScreen;
using Client.Localisation;
using Client.ParentDashboard;
using Client.Screens.Common;
using Client.Screens.LearningJourney;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Velmont.Wrenfold.Shared.World;
using Banks = Client.FMOD.Banks;

namespace Client.Screens;

/// <summary>The start menu, which leads to the world, the learning journey and the parents' dashboard.</summary>
public sealed class WelcomeScreen(Scope scope) : Physical(scope), IPremiumFlow
{
    /// <summary>The speed of the decorations along the upper and lower edge, in texture widths per second.</summary>
    private const float UVScrollSpeed = 0.1f;

    private WelcomeScreenLayout _layout = null!;
    private FMODEvent _ambienceBlocker = null!;

    /// <summary>Whether the next welcome screen opens the parents' dashboard immediately, because a parent has asked for it in the world.</summary>
    public static bool IsDashboardRequested { get; set; }

    public override object PrefabKey => Assets.Screens.ParentDashboard.WelcomeScreen;

    public override bool CanvasObject => true;

    public PremiumWorldFlow NextPremiumFlow { get; set; }

    private static bool BelongsToSchool =>
        Pellora.WorldService!.Account?.FeatureLevel is WorldFeatureLevel.Managed or WorldFeatureLevel.ManagedExpired or WorldFeatureLevel.Deleted;

    /// <summary>Whether the child may enter the world. A school can require the learning journey to be completed first.</summary>
    public static bool ShouldUnlockGameWorld()
    {
        if (!CurriculumBranding.HasLearningJourneyRoadblock || !BelongsToSchool)
            return true;
        var isJourneyEmpty = Pellora.WorldService!.Account!.LearningJourney?.ActivityDataSources is [];
        return isJourneyEmpty || LearningJourneyProgressionSave.Instance is { IsCorrectUser: true, Completed: true };
    }

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        SetMustDoLearningJourney(ShouldUnlockGameWorld());
        SetButtonsEnabled(active);
    }

    /// <summary>Enables or disables all buttons except the quit button. Disabled buttons keep their look.</summary>
    public void SetButtonsEnabled(bool enabled)
    {
        TeacherDashboardButton[] buttons =
            [_layout.LearningJourneyButton, _layout.ParentDashButton, _layout.EnterGWLockedButton, _layout.EnterGWUnlockedButton];
        foreach (var button in buttons)
            button.Enabled = enabled;
    }

    /// <summary>Shows the way into the world as open, or as locked until the learning journey has been completed.</summary>
    public void SetMustDoLearningJourney(bool learningJourneyCompleted)
    {
        _layout.EnterGWUnlocked.Active = learningJourneyCompleted;
        _layout.EnterGWLocked.Active = !learningJourneyCompleted;
    }

    public void EnterGameWorld()
    {
        SetButtonsEnabled(false);
        FMODEvent.PlayOneShot(RuntimeInstance.Runtime, Banks.UI.sfx.Utility.sfx_ModeConfirm);
        NextPremiumFlow = PremiumWorldFlow.World;
        GameManager.SetMode(GameMode.FreePlay);
        Close();
    }

    /// <summary>A routine that runs the learning journey, and then shows this screen again or enters the world.</summary>
    public IEnumerator EnterLearningJourney()
    {
        SetButtonsEnabled(false);
        FMODEvent.PlayOneShot(Scope, Banks.UI.sfx.Utility.sfx_ModeConfirm);
        GameManager.SetMode(GameMode.LearningJourney);
        var journey = new LearningJourneyScreen();
        yield return journey.Loading;
        ScreenManager.Overlay(journey);
        SetActive(false);
        yield return journey;
        SetActive(true);
        if (journey.NextPremiumFlow == PremiumWorldFlow.World)
            EnterGameWorld();
    }

    /// <summary>A routine that shows the dashboard until it is closed, and then goes where the parent has chosen to.</summary>
    public IEnumerator TransitToParentDashboard()
    {
        SetButtonsEnabled(false);
        FMODEvent.PlayOneShot(Scope, Banks.UI.sfx.Utility.sfx_ModeSelect);
        var dashboard = new GenericScreen<ParentDashboardScreen>(shouldShowLoadingIcon: false, doManagerCheck: false);
        LoadingIcon.Show(dashboard.Loading);
        yield return dashboard.Loading;
        SetActive(false);
        ScreenManager.Overlay(dashboard);
        // Otherwise a book from the library would start as an activity of the world, which has not been entered.
        ParentDashboardModel.Instance.SetInDashboard();
        while (!dashboard.IsDeleted && dashboard.Physical.NextPremiumFlow == PremiumWorldFlow.None)
            yield return null;
        SetActive(true);
        NextPremiumFlow = dashboard.Physical.NextPremiumFlow;
    }

    public void ShowQuitConfirmation()
    {
        _layout.Blackout.Active = true;
        GenericPopup.Confirm(
            Strings.MainMenu.QuitGame, Strings.WelcomeScreen.QuitApp, Strings.Options.LogoutConfirmation.Yes, Strings.Common.Cancel, QuitConfirmation);
    }

    public void QuitConfirmation(bool confirmed)
    {
        if (confirmed)
            Application.Quit();
        _layout.Blackout.Active = false;
    }

    public void Close() => ScreenManager.Back((Screen)Scope);

    protected override IEnumerator LoadInternal()
    {
        // The world has already loaded behind this screen, and its ambience would be heard.
        _ambienceBlocker = new FMODEvent(Banks.Master_Bank.sfx.Utility.sfxCullWorld, Scope, fadeOutOnStop: true);
        yield return _ambienceBlocker.Loading;
        yield return TPConfirmationPopup.Initialize(Scope);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new WelcomeScreenLayout(SceneObject);
        _layout.TopBarImageScroller.XScrollSpeed = -UVScrollSpeed;
        _layout.BottomBarImageScroller.XScrollSpeed = UVScrollSpeed;
        _layout.QuitButton.SceneObject.Active = WrenfoldApp.Platform.AllowQuit;
        _layout.QuitButton.OnClick += ShowQuitConfirmation;
        _layout.EnterGWUnlockedButton.OnClick += EnterGameWorld;
        _layout.ParentDashButton.OnClick += () => NewCoroutine(TransitToParentDashboard);
        _layout.LearningJourneyButton.OnClick += () => NewCoroutine(EnterLearningJourney);
        _layout.LearningJourneyButtonGO.Active = BelongsToSchool;
        if (!BelongsToSchool)
            AlignWithParentsButton(_layout.EnterGWUnlocked.Get<UiRect>()!);
        SetActive(true);
        _ambienceBlocker.Play();
        if (IsDashboardRequested)
            NewCoroutine(OpenRequestedDashboard);
    }

    protected override void Destroy()
    {
        _ambienceBlocker.StopEvent();
        base.Destroy();
    }

    private IEnumerator OpenRequestedDashboard()
    {
        IsDashboardRequested = false;
        while (ScreenManager.Current != Scope)
            yield return null;
        yield return TransitToParentDashboard();
    }

    private void AlignWithParentsButton(UiRect button)
    {
        var parents = _layout.ParentDashButtonRect;
        button.SizeDelta = button.SizeDelta with { X = parents.SizeDelta.X };
        button.AnchoredPosition = button.AnchoredPosition with { X = parents.AnchoredPosition.X };
    }
}
