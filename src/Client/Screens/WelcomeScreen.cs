using System.Collections;
using Client.Layouts.Screens.ParentDashboard.WelcomeScreen;
using Client.Localisation;
using Client.ParentDashboard;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Banks = Client.FMOD.Banks;

namespace Client.Screens;

/// <summary>Where the child enters the world, and parents their dashboard.</summary>
/// <remarks>There is no learning journey to offer, so the world is open to every account.</remarks>
public sealed class WelcomeScreen(Scope scope) : Physical(scope), IPremiumFlow
{
    private const float UVScrollSpeed = 0.1f;

    private WelcomeScreenLayout _layout = null!;
    private FMODEvent _ambienceBlocker = null!;

    public override object PrefabKey => Assets.Screens.ParentDashboard.WelcomeScreen;

    public override bool CanvasObject => true;

    public PremiumWorldFlow NextPremiumFlow { get; set; }

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        SetButtonsEnabled(active);
    }

    public void SetButtonsEnabled(bool enabled) => _layout.ParentDashButton.Enabled = _layout.EnterGWUnlockedButton.Enabled = enabled;

    public void EnterGameWorld()
    {
        SetButtonsEnabled(false);
        FMODEvent.PlayOneShot(RuntimeInstance.Runtime, Banks.UI.sfx.Utility.sfx_ModeConfirm);
        NextPremiumFlow = PremiumWorldFlow.World;
        GameManager.SetMode(GameMode.FreePlay);
        Close();
    }

    public IEnumerator TransitToParentDashboard()
    {
        SetButtonsEnabled(false);
        FMODEvent.PlayOneShot(Scope, Banks.UI.sfx.Utility.sfx_ModeSelect);
        var dashboard = new GenericScreen<ParentDashboardScreen>(shouldShowLoadingIcon: false, doManagerCheck: false);
        LoadingIcon.Show(dashboard.Loading);
        yield return dashboard.Loading;
        SetActive(false);
        ScreenManager.Overlay(dashboard);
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
        // The world has loaded behind this screen, and would be heard.
        _ambienceBlocker = new FMODEvent(Banks.Master_Bank.sfx.Utility.sfxCullWorld, Scope, fadeOutOnStop: true);
        yield return _ambienceBlocker.Loading;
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
        _ambienceBlocker.Play();
    }

    protected override void Destroy()
    {
        _ambienceBlocker.StopEvent();
        base.Destroy();
    }
}
